/*
 * Fires in a cycle of charge, shot and pause. The playing effect itself marks a charge under way,
 * so Rest, which stops it when the target is lost, makes the next charge start from its full time.
 */
namespace Drellix.Game.Battle.Abilities;

/// <summary>Charges before each shot.</summary>
public sealed class DroneChargingShootAction : ADroneShootAction
{
    [Setting] Particles _chargingEffect;
    [Setting("Seconds.")] float _chargingTime = 0.4f;

    float _chargeTimer, _shootTimer;

    protected override void RotateAndShoot(Transform target)
    {
        if (_shootTimer > 0) return;
        if (!_chargingEffect.IsPlaying)
        {
            _chargingEffect.Play();
            _chargeTimer = _chargingTime;
            return;
        }
        _chargeTimer -= GameTime.StepLength;
        if (_chargeTimer > 0) return;
        Shoot(target);
        _chargingEffect.StopAndClear();
        // The pause starts at the shot and the next charge only after it: an interval of 1 second
        // gives a shot about every 1.4.
        _shootTimer = AttackInterval;
    }

    protected override void CountDown(float deltaTime) => _shootTimer = MathF.Max(0, _shootTimer - deltaTime);

    protected override void Rest()
    {
        if (_chargingEffect.IsPlaying) _chargingEffect.StopAndClear();
    }

    protected override void OnStopped()
    {
        base.OnStopped();
        _chargingEffect.StopAndClear();
    }
}
