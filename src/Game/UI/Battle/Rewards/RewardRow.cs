namespace Drellix.Game.UI.Battle;

/// <summary>As many reward slots as there are rewards.</summary>
public sealed class RewardRow : Component
{
    /// <summary>Seconds between two slots that pop up.</summary>
    const float Gap = 0.06f;

    [Setting(Required = true)] SceneObject _template;

    readonly List<RewardItem> _items = [];
    int _count;

    public RewardItem this[int index] => _items[index];

    public void SetCount(int count)
    {
        while (_items.Count < count) _items.Add(World.Content.Make(_template, Transform).Get<RewardItem>()!);
        for (int i = 0; i < _items.Count; i++) _items[i].Object.SetActive(i < count);
        _count = count;
    }

    public void Reveal()
    {
        StopRoutines();
        StartRoutine(RevealAll());
    }

    IEnumerator<Wait> RevealAll()
    {
        for (int i = 0; i < _count; i++)
        {
            _items[i].FirstShowVisual();
            yield return Wait.RealSeconds(Gap);
        }
    }
}
