/*
 * Hands ChangePhase to its condition as the callback, and so moves the script to the set phase
 * when that triggers. The phase is switched before the shots are ended, the signal is fired and
 * the set calls run.
 */
namespace Drellix.Game.Battle.Units;

/// <summary>Takes a script to another phase when something happens, once.</summary>
public sealed class ActsPhaseChanger : Component
{
    [Setting] APhaseChangeCondition _condition;
    [Setting] ActsControl _actsControl;
    [Setting("The phase, counted from 0.")] int _phaseIndex = 1;
    [Setting("Nobody can aim at the unit in that phase.")] bool _untargetablePhase;
    [Setting("As it begins.")] Calls _onChange = new();
    [Setting] BaseEnemy _enemy;
    [Inject] readonly SignalBus _signalBus;

    protected override void OnStarted() => _condition.Init(_signalBus, ChangePhase);

    void ChangePhase()
    {
        // If the script has not begun, this only chooses the phase, which then runs later.
        _actsControl.ChangeLoopingPhase(_phaseIndex);
        Object.Get<EnemyShotEnder>()?.EndShots();
        if (_untargetablePhase) _signalBus.Fire(new EnemyUntargetableSignal { baseEnemy = _enemy, targetable = false });
        _onChange.Run();
    }
}
