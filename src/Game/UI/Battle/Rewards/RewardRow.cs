/*
 * Keeps a set of slots that only grows: SetCount makes the missing ones from the template and
 * hides the surplus, and Reveal then plays the counted ones in turn, in real time.
 */
namespace Drellix.Game.UI.Battle;

/// <summary>As many reward slots as there are rewards.</summary>
public sealed class RewardRow : Component
{
    [Setting] SceneObject _template;
    [Setting("Holds the slots.")] UIRect _slots;
    [Setting("Seconds between two slots that pop up.")] float _gap = 0.06f;

    readonly List<RewardItem> _items = [];
    int _count;

    public RewardItem this[int index] => _items[index];

    public void SetCount(int count)
    {
        while (_items.Count < count) _items.Add(World.Content.Make(_template, _slots).Get<RewardItem>()!);
        // With five slots made and a count of 3, slots 0 to 2 are on while 3 and 4 stay hidden for
        // a later, larger count.
        for (int i = 0; i < _items.Count; i++) _items[i].Object.SetActive(i < count);
        _count = count;
    }

    /// <summary>One more slot, after the others.</summary>
    public RewardItem Add()
    {
        SetCount(_count + 1);
        return _items[_count - 1];
    }

    /// <summary>One after the other.</summary>
    public Routine Reveal()
    {
        // Without this a second call would run two reveals over the same slots.
        StopRoutines();
        return StartRoutine(RevealAll());
    }

    IEnumerator<Wait> RevealAll()
    {
        for (int i = 0; i < _count; i++)
        {
            _items[i].FirstShowVisual();
            yield return Wait.RealSeconds(_gap);
        }
    }
}
