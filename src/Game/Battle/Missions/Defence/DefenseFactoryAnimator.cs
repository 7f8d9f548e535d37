/*
 * Waits for the level state to become Victory or Defeat, ignoring other states, then stops the
 * gun, turns the camera and runs the calls set for that result.
 */
namespace Drellix.Game.Battle.Missions.Defence;

/// <summary>At the end of the mission the gun rests and the camera looks at the factory.</summary>
public sealed class DefenseFactoryAnimator : Component
{
    [Setting] DefenseGun _rdGun;
    [Setting("What a victory does.")] Calls _onWinEvent = new();
    [Setting("What a defeat does.")] Calls _onLooseEvent = new();
    [Inject] readonly SignalBus _signalBus;

    protected override void OnCreated() => _signalBus.Subscribe<LevelStateChangedSignal>(OnLevelState);

    void OnLevelState(LevelStateChangedSignal signal)
    {
        if (signal.State is not (LevelState.Victory or LevelState.Defeat)) return;
        // Cancelling stops a charge under way and empties the bar; disabling then keeps OnStep
        // from starting another.
        _rdGun.CancelShooting();
        _rdGun.Enabled = false;
        _signalBus.Fire(new ChangeCameraTargetSignal { newTarget = Transform });
        (signal.State == LevelState.Victory ? _onWinEvent : _onLooseEvent).Run();
    }
}
