/*
 * Adds a growing bonus to the base fire rate while shots go on. The base step calls Shoot when a
 * shot is due and StopShot when there is no target; both set _isShooting, which OnStep reads
 * afterwards to raise the bonus or to count the rest. So base.OnStep has to run first.
 */
namespace Drellix.Game.Battle.Squad;

/// <summary>Fires faster and faster as long as it has a target.</summary>
public sealed class PatriotGun : PlayerGun
{
    const string Term = "call_max_speed";

    [Setting("Shots a second that it gains.")] float _amountFireRateChange = 8;
    [Setting("Seconds in which it reaches its full rate of fire.")] float _durationFireRateChange = 3;
    [Setting("Seconds without a shot after which its rate of fire is the first one again.")] float _maxRestTime = 0.6f;
    [Setting("While it gets faster.")] SceneObject? _speedUpParticle;
    [Setting("At full speed.")] SceneObject? _speedMaxParticle;

    float _gained, _resting;
    bool _isShooting;

    protected override float FireRate => BaseFireRate + _gained;

    public override void StopShot()
    {
        base.StopShot();
        _isShooting = false;
    }

    protected override void OnStep()
    {
        base.OnStep();
        _resting = _isShooting ? 0 : _resting + GameTime.StepLength;
        if (_isShooting) SpeedUp();
        else if (_resting >= _maxRestTime) _gained = 0;
        _speedUpParticle?.SetActive(_gained > 0);
        _speedMaxParticle?.SetActive(_gained >= _amountFireRateChange);
    }

    protected override void Shoot(Transform target)
    {
        // Who stops for a moment begins anew.
        if (!_isShooting) _gained = 0;
        _isShooting = true;
        base.Shoot(target);
    }

    void SpeedUp()
    {
        bool wasFull = _gained >= _amountFireRateChange;
        // Grows by 8 / 3 a second: after 1.5 seconds the gain is 4, and with a base rate of 2 the
        // gun fires 6 times a second. The cap holds the gain at 8.
        _gained = MathF.Min(_amountFireRateChange, _gained + _amountFireRateChange / _durationFireRateChange * GameTime.StepLength);
        // Thanks to wasFull the text appears once, in the step that reaches the cap.
        if (!wasFull && _gained >= _amountFireRateChange)
            UITextDamageManager.Instance.ShowText(World.Texts[Term], Transform.Position - Vector3.UnitZ * 2, DamageType.PlayerGainVirtualHeal);
    }
}
