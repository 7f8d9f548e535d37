/*
 * Takes turns between drawing, tracking with a laser and firing through a shoot strategy. Step
 * waits for the delay and for the laser to be idle, then for the trigger and the animator's cue,
 * before Track starts a line. Track hands _fire to the laser as its callback, and Fire shoots at
 * the laser's Goal. OnStopped clears the counters and puts out laser, effect and strategy.
 */
namespace Drellix.Game.Battle.Strategies;

/// <summary>Lays a line on its target, and fires along it when it has stood still for a while.</summary>
public class EnemyLaserTrackingShot : AConditionalAction
{
    [Setting] TrackingLaser _trackingLaser;
    [Setting] AEnemyShootStrategy _shootStrategy;
    [Setting("The muzzle.")] Transform _barrel;
    [Setting] AEnemyAnimator aEnemyAnimator;
    [Setting("Turns after the target as long as the line does.")] Transform? _rotationRig;
    [Setting("Followed instead of the squad.")] Transform? _trackingTarget;
    [Setting("Shown from the start of the line to the shot.")] SceneObject? _chargingEffect;
    [Setting("Seconds from one line to the next, which waits for the shot of the one before.")] float _delayBetween = 1;
    [Setting("Lines of a run; below 1 for no limit.")] int _shootTimes;
    [Setting("Ends with the shot of the last line.")] bool _endActionAfterShootTimes;
    [Inject] readonly PlayerTransform playerTransform;

    readonly Action _fire;
    float _counter;
    int _shotTimes;
    bool _isDrawn;

    public EnemyLaserTrackingShot() => _fire = Fire;

    public override void Init(long id, SignalBus signalBus)
    {
        base.Init(id, signalBus);
        OnPlayerTransChange();
    }

    protected override void OnPlayerTransChange()
    {
        _shootStrategy.Init(_barrel, Target);
        _trackingLaser.ChangeTarget(Target);
    }

    protected override void Step()
    {
        if (IsStopped)
        {
            End();
            return;
        }
        _counter -= GameTime.StepLength;
        // The delay runs from the start of a line, so a line that outlasts it holds back the next
        // one through IsTracking.
        if (_counter > 0 || IsSpent || _trackingLaser.IsTracking) return;
        if (!_isDrawn)
        {
            // Only the draw needs the trigger; once _isDrawn is set, the line comes even if the
            // trigger lets go.
            if (!IsTriggered) return;
            aEnemyAnimator.TriggerShoot();
            _isDrawn = true;
        }
        if (aEnemyAnimator.TriggeredShot) Track();
    }

    protected override void OnStopped()
    {
        _counter = 0;
        _shotTimes = 0;
        _isDrawn = false;
        _trackingLaser.StopTracking();
        _chargingEffect?.Hide();
        _shootStrategy.StopShoot();
    }

    Transform? Target => _trackingTarget ?? playerTransform.Value;

    /// <summary>Seconds from one line to the next.</summary>
    protected virtual float Delay => _delayBetween;

    /// <summary>
    /// Already true while the last line is tracking, because Track counts it at its start; so the
    /// end of the run is left to Fire.
    /// </summary>
    bool IsSpent => _shootTimes > 0 && _shotTimes >= _shootTimes;

    void Track()
    {
        _isDrawn = false;
        _shotTimes++;
        _counter = Delay;
        _chargingEffect?.Show();
        _trackingLaser.StartTracking(_barrel, Target, _fire, _rotationRig);
    }

    /// <summary>At the line, not at who has left it.</summary>
    void Fire()
    {
        _chargingEffect?.Hide();
        // Must come before Shoot, which takes its aim from it.
        _shootStrategy.SetTarget(_trackingLaser.Goal);
        _shootStrategy.Shoot();
        if (_endActionAfterShootTimes && IsSpent) End();
    }
}
