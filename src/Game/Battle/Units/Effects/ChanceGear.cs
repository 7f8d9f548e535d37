namespace Drellix.Game.Battle.Units;

/// <summary>Lets a unit wear one of several things, or none, each time it comes, so that those of one group do not look alike.</summary>
public sealed class ChanceGear : Component
{
    [Setting("One of these is shown.", Required = true)] SceneObject[] _gear = [];

    bool _isDressed;

    protected override void OnEnabled()
    {
        if (_isDressed) return;
        _isDressed = true;
        int worn = World.LooksRandom.Range(0, _gear.Length + 1);
        for (int i = 0; i < _gear.Length; i++) _gear[i].SetActive(i == worn);
    }

    /// <summary>Who only falls asleep keeps it on.</summary>
    protected override void OnDisabled() => _isDressed = Object.GetAbove<BaseEnemy>(withInactive: true)?.IsDestroyed() == false;
}
