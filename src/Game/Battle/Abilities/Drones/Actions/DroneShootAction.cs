namespace Drellix.Game.Battle.Abilities;

/// <summary>A shot whenever the gun is ready.</summary>
public class DroneShootAction : ADroneShootAction
{
    float _counter;

    protected override void RotateAndShoot(Transform target)
    {
        if (_counter > 0) return;
        Shoot(target);
        _counter = AttackInterval;
    }

    protected override void CountDown(float deltaTime) => _counter = MathF.Max(0, _counter - deltaTime);
}
