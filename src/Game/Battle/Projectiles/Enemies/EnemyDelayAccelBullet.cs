namespace Drellix.Game.Battle.Projectiles;

/// <summary>Keeps its speed at first; only then it gets faster or slower, as its pattern says.</summary>
public sealed class EnemyDelayAccelBullet : EnemyBulletBaseVly
{
    [Setting("Seconds.")] float _delayAccelTime = 0.3f;

    float _acceleration;

    public override void Shot(VlyBaseShot? parentBaseShot, in VlyFlight flight)
    {
        if (_shooting) return;
        base.Shot(parentBaseShot, flight);
        _acceleration = flight.accelSpeed;
        _flight.accelSpeed = 0;
    }

    public override void UpdateMove(float deltaTime)
    {
        if (_selfTimeCount >= _delayAccelTime) _flight.accelSpeed = _acceleration;
        base.UpdateMove(deltaTime);
    }
}
