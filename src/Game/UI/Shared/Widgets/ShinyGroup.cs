namespace Drellix.Game.UI.Shared;

/// <summary>Shines that run at once or one after the other.</summary>
public sealed class ShinyGroup : Component
{
    [Setting("Left out, all below it.")] Shine[] _shinyFX = [];

    Shine[] Shines => _shinyFX.Length > 0 ? _shinyFX : _shinyFX = [.. Object.GetAllBelow<Shine>(withInactive: true)];

    /// <summary>Lays a shine over a star.</summary>
    public void Place(int index, Transform star)
    {
        if (index < Shines.Length) Shines[index].Transform.SetParent(star, keepWorld: false);
    }

    public void Play(int amount)
    {
        for (int i = 0; i < Math.Min(amount, Shines.Length); i++) Shines[i].Restart();
    }

    /// <param name="duration">Seconds from one to the next.</param>
    /// <param name="intStar">The last one.</param>
    public void PlaySequence(float duration, int intStar)
    {
        StopRoutines();
        StartRoutine(PlayInTurn(duration, intStar));
    }

    IEnumerator<Wait> PlayInTurn(float duration, int last)
    {
        for (int i = 0; i <= last && i < Shines.Length; i++)
        {
            Shines[i].Restart();
            yield return Wait.RealSeconds(duration);
        }
    }
}
