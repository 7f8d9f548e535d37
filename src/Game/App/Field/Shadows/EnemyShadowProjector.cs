namespace Drellix.Game.App.Field.Shadows;

/// <summary>An enemy's shadow, which goes with its last health.</summary>
public sealed class EnemyShadowProjector : ShadowProjector
{
    [Setting("Goes when the enemy dies.")] bool _disappearWhenDie = true;

    [Inject] readonly SignalBus _signal;

    readonly List<Visual> _looks = [];

    protected override void OnCreated()
    {
        base.OnCreated();
        Object.GetAllBelow(_looks, withInactive: true);
        _signal.Subscribe<EnemyHealthChangeSignal>(OnHealthChanged);
    }

    // The enemy may come from a pool and have died before.
    protected override void OnEnabled() => SetShown(true);

    void OnHealthChanged(EnemyHealthChangeSignal signal)
    {
        if (_disappearWhenDie && signal.currentHealth <= 0) SetShown(false);
    }

    /// <summary>The object itself stays active: it could not hear when the enemy comes back.</summary>
    void SetShown(bool isShown)
    {
        foreach (var look in _looks) look.Enabled = isShown;
    }
}
