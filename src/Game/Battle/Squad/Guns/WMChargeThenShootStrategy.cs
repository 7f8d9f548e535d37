/*
 * Plays the charge and warning effects when a shot is ordered, waits, and then calls
 * TriggeredShoot. SetShootClipSpeed changes both the wait and the pace of the effects, so that
 * they stay in time.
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
        // At speed 2 the wait is 0.5 / 2 = 0.25 seconds; a later change of speed does not alter a
        // wait that has begun.
        yield return Wait.Seconds(_waitChargeTime / _speed);
        TriggeredShoot();
    }
}
