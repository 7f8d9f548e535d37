namespace Drellix.Game.Battle.Level;

/// <summary>Shows the end of the unit or building on which it stands.</summary>
public sealed class DeathAction : Component
{
    [Setting("What its end does.")] Calls _onDestroyAction = new();
    [Inject] readonly SignalBus _signalBus;

    bool _isDie;

    protected override void OnStarted() => _signalBus.Subscribe<EnemyHealthChangeSignal>(OnHealthChange);

    protected override void OnEnabled() => _isDie = false;

    void OnHealthChange(EnemyHealthChangeSignal signal)
    {
        if (_isDie || signal.currentHealth > 0) return;
        _isDie = true;
        _onDestroyAction.Run();
    }
}
