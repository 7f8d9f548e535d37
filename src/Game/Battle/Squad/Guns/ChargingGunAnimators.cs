/*
 * Times the gap between a shot being due and leaving, for three kinds of gun. GunProcessor calls
 * TriggerShoot; the class then decides when TriggeredShoot follows, whose base version runs the
 * registered callbacks that fire. The first two wait in a routine that gets shorter as
 * SetShootClipSpeed raises the speed. The third fires at once and uses its routine only to bring
 * the aiming rays back. Where CancelAiming is overridden it stops the pending routine, so a lost
 * target also ends what was still to come.
 */
namespace Drellix.Game.Battle.Squad;

/// <summary>Charges before each shot.</summary>
public sealed class WMChargeThenShootStrategy : WmShootOnAnimationAnimator
{
    [Setting] Particles[] _warningEffect = [];
    [Setting] Particles[] _chargeEffect = [];
    [Setting("Seconds of the charge.")] float _waitChargeTime = 0.5f;

    float _speed = 1;

    public override void TriggerShoot()
    {
        base.TriggerShoot();
        StartRoutine(Charge());
    }

    public override void SetShootClipSpeed(float speed)
    {
        base.SetShootClipSpeed(speed);
        _speed = speed;
        foreach (var effect in _warningEffect) effect.Pace = speed;
        foreach (var effect in _chargeEffect) effect.Pace = speed;
    }

    IEnumerator<Wait> Charge()
    {
        foreach (var effect in _chargeEffect) effect.Play();
        foreach (var effect in _warningEffect) effect.Play();
        // Divided by the same speed as the clip and the particles, so all three stay in step: 0.5
        // seconds at speed 2 become 0.25.
        yield return Wait.Seconds(_waitChargeTime / _speed);
        TriggeredShoot();
    }
}

/// <summary>Warns while the shot builds up. It is lost with its target.</summary>
public sealed class WMRailGunAnimator : AGunAnimator
{
    static readonly int _shootHash = Animator.IdOf("Shoot"), _speedHash = Animator.IdOf("ShootSpeed");

    [Setting] Animator _animator;
    [Setting("Seconds from the order to the shot.")] float _delayShootTriggered = 0.4f;
    [Setting] Particles? _warningEffect;
    [Setting("Of the gun at rest.")] Particles? _decorIdleEffect;
    [Setting("The ray.")] Particles? _simulateRay;
    [Setting("As the shot is ordered.")] Calls _onTriggerShoot = new();
    [Setting("As the shot leaves.")] Calls _onTriggeredShoot = new();

    Routine? _running;
    float _speed = 1;

    public override void TriggerShoot()
    {
        _onTriggerShoot.Run();
        _decorIdleEffect?.Stop();
        _warningEffect?.Play();
        // At most one build-up is pending; a new order replaces the old one instead of adding a
        // second shot.
        _running?.Stop();
        _running = StartRoutine(BuildUp());
    }

    public override void TriggeredShoot()
    {
        // Forgotten before anything else runs, because the routine that led here is at its end and
        // a later CancelAiming has nothing left to stop.
        _running = null;
        _onTriggeredShoot.Run();
        _animator.SetTrigger(_shootHash);
        World.Shakes.Short3D(0.2f, 20, 1);
        base.TriggeredShoot();
    }

    public override void SetShootClipSpeed(float speed)
    {
        _speed = speed;
        _animator.SetNumber(_speedHash, speed);
        _simulateRay?.Pace = speed;
    }

    public override void CancelAiming()
    {
        // Stopping the routine drops the shot. GunProcessor took its time off the count when it
        // gave the order, so the shot is not made up for.
        _running?.Stop();
        _running = null;
        Rest();
    }

    IEnumerator<Wait> BuildUp()
    {
        // One physics step is taken off the scaled delay: 0.4 at speed 2 waits 0.2 seconds less a
        // step.
        yield return Wait.StepSeconds(_delayShootTriggered / _speed - GameTime.StepLength);
        Rest();
        TriggeredShoot();
    }

    void Rest()
    {
        _warningEffect?.Stop();
        _decorIdleEffect?.Play();
    }
}

/// <summary>Shows where its shots will go while it aims.</summary>
public sealed class WMSoulSplitterChargeThenShootStrategy : AGunAnimator
{
    /// <summary>World units.</summary>
    const float LongestRay = 70;

    [Setting("World units.")] float _radiusCast = 0.05f;
    [Setting("Seconds from a shot until the rays come back.")] float _delayEnableTime = 0.4f;
    [Setting("The rays; each looks along its forward axis.")] Stroke[] _lineRenderers = [];
    [Setting("As the shot leaves.")] Calls _onTriggeredShoot = new();

    bool _isWarning;

    public override void StartAiming() => _isWarning = true;

    public override void CancelAiming()
    {
        // Without this a pending ShowAgain would switch the rays on again after the target is
        // lost.
        StopRoutines();
        HideRays();
    }

    public override void TriggerShoot()
    {
        _onTriggeredShoot.Run();
        TriggeredShoot();
        HideRays();
        StartRoutine(ShowAgain());
    }

    public override void SetShootClipSpeed(float speed)
    {
    }

    protected override void OnStep()
    {
        if (!_isWarning) return;
        foreach (var line in _lineRenderers) Place(line);
    }

    protected override void OnDisabled() => HideRays();

    void Place(Stroke line)
    {
        var from = line.Transform.Position;
        var way = line.Transform.Forward.WithZ(0).Normal();
        if (!World.Physics.CircleCast(from.Flat(), _radiusCast, way.Flat(), LongestRay, LevelServices.RAYCAST_ALL, out var hit)) return;
        line.Enabled = true;
        // The way is flattened, so the flat distance is also the ray's length. It ends 0.1 short
        // of the hit: a hit 10 units away gives a ray of 9.9.
        line.Set(from, from + way * (Vector2.Distance(from.Flat(), hit.Point) - 0.1f));
    }

    IEnumerator<Wait> ShowAgain()
    {
        yield return Wait.Seconds(_delayEnableTime);
        StartAiming();
    }

    void HideRays()
    {
        // The flag must fall together with the lines, or the next OnStep would enable them again.
        _isWarning = false;
        foreach (var line in _lineRenderers) line.Enabled = false;
    }
}
