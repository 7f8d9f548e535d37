/*
 * Keeps a growing pool of icons, in which a hidden object is a free one. SpawnFlyResource takes
 * the free ones and makes more when they run out, so a reward never waits for the icons made
 * ahead.
 */
namespace Drellix.Game.UI.Shared;

/// <summary>Keeps the flying icons. One that has arrived is free for the next reward.</summary>
public sealed class ResourceFlyManager : Component
{
    /// <summary>Made ahead, one in a frame.</summary>
    const int FirstIcons = 10;

    [Setting("One icon for so much of a reward.")] int _gemSpawnEvery = 1;
    [Setting("Most icons for one reward.")] int _gemMaxSpawned = 5;
    [Setting("What flies.", Names = "Template")] string _icon = "FlyingIcon";

    readonly List<FlyToMeter> _actualList = [];

    /// <param name="startPos">On the canvas.</param>
    public void SpawnFlyResource(int amount, Vector3 startPos, UIRect endPos, string? sprite)
    {
        // Rounds up and caps: 12 at one icon per 5 gives 2.4, so 3 icons; 7 at one per 1 gives 7,
        // cut to 5. An amount of 0 or less gives none, and a step below 1 is caught before the
        // division.
        int count = _gemSpawnEvery < 1 ? 0 : Math.Clamp((int)MathF.Ceiling((float)amount / _gemSpawnEvery), 0, _gemMaxSpawned);
        int started = 0;
        for (int i = 0; started < count; i++)
        {
            var icon = i < _actualList.Count ? _actualList[i] : Add();
            // Still flying for another reward. Past the end of the list Add returns a hidden icon,
            // so the loop always comes to its end.
            if (icon.Object.IsActive) continue;
            icon.Show(sprite, place: started++);
            icon.SetStartPos(startPos);
            icon.SetTarget(endPos);
            icon.StartTween();
        }
    }

    protected override void OnStarted() => StartRoutine(MakeFirstIcons());

    IEnumerator<Wait> MakeFirstIcons()
    {
        // Counts the whole list, so icons that a reward made in the meantime are not made again.
        while (_actualList.Count < FirstIcons)
        {
            Add();
            yield return Wait.NextFrame;
        }
    }

    FlyToMeter Add()
    {
        var icon = World.Content.Make(_icon, Transform)!.Get<FlyToMeter>()!;
        icon.Object.Hide();
        _actualList.Add(icon);
        return icon;
    }
}
