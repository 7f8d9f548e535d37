/*
 * Delays an ordered shot by a build-up that can still be cancelled. TriggerShoot starts BuildUp,
 * which waits, swaps the warning for the idle effect and calls TriggeredShoot; CancelAiming stops
 * it before that, and no shot leaves. _running holds the build-up in progress, so a new order
 * replaces the old one instead of adding a second shot.
 */
namespace Drellix.Game.Battle.Squad;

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
        _running?.Stop();
        _running = StartRoutine(BuildUp());
    }

    public override void TriggeredShoot()
    {
        // When BuildUp calls this it is about to end, so its routine is only forgotten, not
        // stopped.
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
        _running?.Stop();
        _running = null;
        Rest();
    }

    IEnumerator<Wait> BuildUp()
    {
        // At speed 2 this is 0.4 / 2 = 0.2 seconds, less one step.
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
