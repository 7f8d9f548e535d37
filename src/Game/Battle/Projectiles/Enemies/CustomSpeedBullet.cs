namespace Drellix.Game.Battle.Projectiles;

/// <summary>Takes the speed of its pattern as a factor on that of its table, so that the fans of a spread part.</summary>
public sealed class CustomSpeedBullet : EnemyBulletBaseVly
{
    public override void Shot(VlyBaseShot? parentBaseShot, in VlyFlight flight)
    {
        if (!_shooting) _speed *= flight.speed;
        base.Shot(parentBaseShot, flight);
    }
}
