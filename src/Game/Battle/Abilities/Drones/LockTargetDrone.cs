/*
 * Holds on to a target and shares that choice over the signal bus. FindTarget does nothing while
 * the target is good; otherwise it releases it, searches and announces the new one. Lock signals
 * fill _avoidTarget and release signals empty it, so each lock has to be followed by a release or
 * the target stays avoided.
 */
namespace Drellix.Game.Battle.Abilities;

/// <summary>Stays with one target until that is gone or out of reach. Drones of this kind leave each other's targets alone.</summary>
public sealed class LockTargetDrone : BaseDrone
{
    readonly HashSet<Transform> _avoidTarget = [];
    readonly DroneLockTargetSignal _droneLockTargetSignal = new();
    readonly DroneReleaseTargetSignal _droneReleaseTargetSignal = new();
    [Inject] readonly SignalBus _signalBus;

    ICombat? _victim;

    /// <summary>
    /// Reach is measured from the squad, not the drone, and to the target's edge: 10.5 away with
    /// size 1 is still within a range of 10. A target without ICombat counts as lost.
    /// </summary>
    bool IsLost => Target is not { } target || _victim is not { } victim || victim.IsDestroyed() || !target.Object.IsActive
        || Vector2.Distance(target.Position.Flat(), _playerTransform.Squad.Position.Flat()) - TargetSize > _staticConfigs.PlayerShootingRange;

    /// <summary>Others may take it, and this one looks for a new one.</summary>
    public void ReleaseTarget()
    {
        if (!_hasTarget) return;
        // Only the flag is cleared, as _target is still needed for the signal. The flag also keeps
        // a second call from announcing the release twice.
        _hasTarget = false;
        _droneReleaseTargetSignal.target = _target!;
        _signalBus.Fire(_droneReleaseTargetSignal);
    }

    protected override void OnEnabled()
    {
        base.OnEnabled();
        // Signals are not heard while switched off, so what was noted before may be out of date.
        _avoidTarget.Clear();
        ListenWhileOn<DroneLockTargetSignal>(OnDroneLockTarget);
        ListenWhileOn<DroneReleaseTargetSignal>(OnDroneReleaseTarget);
    }

    protected override void OnDisabled()
    {
        // A drone that is switched off would otherwise keep its target blocked for the others.
        ReleaseTarget();
        base.OnDisabled();
    }

    protected override void FindTarget()
    {
        if (_hasTarget && !IsLost) return;
        ReleaseTarget();
        FindAndLockTarget();
    }

    void FindAndLockTarget()
    {
        var choice = LookAround() with { Avoided = _avoidTarget };
        choice.LookAtAll(LevelManager.Instance);
        // If all that is in reach is taken, sharing a target is better than having none, so the
        // search runs again without the list.
        if (choice.Target is null && _avoidTarget.Count > 0)
        {
            choice = LookAround();
            choice.LookAtAll(LevelManager.Instance);
        }
        Take(choice);
        if (!_hasTarget) return;
        // Kept for IsLost, which asks it at each search whether the target is destroyed.
        _victim = _target!.Object.GetAbove<ICombat>();
        _droneLockTargetSignal.target = _target;
        _signalBus.Fire(_droneLockTargetSignal);
    }

    void OnDroneLockTarget(DroneLockTargetSignal signal) => _avoidTarget.Add((Transform)signal.target);

    void OnDroneReleaseTarget(DroneReleaseTargetSignal signal) => _avoidTarget.Remove((Transform)signal.target);
}
