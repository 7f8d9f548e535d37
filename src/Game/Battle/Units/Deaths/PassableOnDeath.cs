namespace Drellix.Game.Battle.Units;

/// <summary>A dead body stops neither shots nor wheels.</summary>
public sealed class PassableOnDeath : Component
{
    [Setting] Collider _collider;

    protected override void OnCreated() => ListenWhileOn<EnemyHealthChangeSignal>(OnHealthChange);

    protected override void OnEnabled() => _collider.Enabled = true;

    void OnHealthChange(EnemyHealthChangeSignal signal)
    {
        if (signal.currentHealth <= 0) _collider.Enabled = false;
    }
}
