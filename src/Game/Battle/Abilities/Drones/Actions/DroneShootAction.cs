namespace Drellix.Game.Battle.Abilities;

/// <summary>A shot whenever the gun is ready.</summary>
public class DroneShootAction : ADroneShootAction
{
    float _counter;

    /// <summary>Seconds from one shot to the next.</summary>
    protected virtual float Interval => AttackInterval;

    protected override void RotateAndShoot(Transform target)
    {
        if (_counter > 0) return;
        Shoot(target);
        _counter = Interval;
    }

    protected override void CountDown(float deltaTime) => _counter = MathF.Max(0, _counter - deltaTime);
}
