/*
 * Swaps the unit's own actions for a looping action while PlayerImmortalSignal reports
 * immortality, and swaps them back when that ends. The last reported state outlives a disable, so
 * the swap is undone in OnDisabled and made again in OnEnabled; _started pairs each start of the
 * loop with one Dispose.
 */
namespace Drellix.Game.Battle.Units;

/// <summary>Makes a unit run away for as long as nothing can hurt the player.</summary>
public sealed class ImmortalListener : Component
{
    [Setting] BaseEnemy _base;
    [Setting("What it does meanwhile.")] MasterAction _loopingAction;
    [Inject] readonly SignalBus _signalBus;

    bool _runAway, _started;

    protected override void OnStarted()
    {
        _loopingAction.Init(_signalBus);
        _signalBus.Subscribe<EnemyHealthChangeSignal>(OnHealthChange);
        _signalBus.Subscribe<PlayerImmortalSignal>(OnImmortal);
    }

    protected override void OnEnabled()
    {
        if (_runAway) RunAway();
    }

    protected override void OnDisabled() => GoBack();

    void OnImmortal(PlayerImmortalSignal signal)
    {
        _runAway = signal.immortal;
        if (!_runAway) GoBack();
        else if (IsOn) RunAway();
    }

    void OnHealthChange(EnemyHealthChangeSignal signal)
    {
        if (signal.currentHealth > 0) return;
        // Death ends the loop without ForceStartActions, so the dead unit's own actions are not
        // started again, and a later GoBack finds nothing to undo.
        if (_started) _loopingAction.Dispose();
        _started = false;
    }

    void RunAway()
    {
        if (_started || _base.IsDestroyed()) return;
        _started = true;
        _base.ForceStopActions();
        _loopingAction.SubscribeEvents();
        _loopingAction.Execute();
    }

    void GoBack()
    {
        if (!_started) return;
        _started = false;
        _loopingAction.Dispose();
        _base.ForceStartActions();
    }
}
