namespace Drellix.Game.Battle.Units;

/// <summary>A dead body stops neither shots nor wheels, and hides no vehicle that drives over it.</summary>
public sealed class PassableOnDeath : Component
{
    [Setting] Collider _collider;
    [Setting] BaseEnemy _unit;

    /// <summary>Its looks have opened with its death; in the area of a boss they always do.</summary>
    bool _hasOpened;

    protected override void OnCreated() => ListenWhileOn<EnemyHealthChangeSignal>(OnHealthChange);

    protected override void OnEnabled()
    {
        _collider.Enabled = true;
        if (_hasOpened) Open(false);
    }

    void OnHealthChange(EnemyHealthChangeSignal signal)
    {
        if (signal.currentHealth > 0) return;
        _collider.Enabled = false;
        if (_unit.Looks is [{ Opens: false }, ..]) Open(true);
    }

    void Open(bool isOpen)
    {
        _hasOpened = isOpen;
        foreach (var look in _unit.Looks) look.Opens = isOpen;
    }
}
