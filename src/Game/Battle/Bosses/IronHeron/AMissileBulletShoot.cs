namespace Drellix.Game.Battle.Bosses;

/// <summary>Gives missiles their way.</summary>
public abstract class AMissileBulletShoot : Component
{
    public abstract void Shoot(IBezierBullet bullet, Vector3 startPosition, Vector3 endPosition);
}

/// <summary>All missiles bend over the same point, so that they fly there as a swarm and part behind it.</summary>
public sealed class MissileQuadradBezierShoot : AMissileBulletShoot
{
    [Setting("The control point of their ways.", Required = true)] Transform _middlePoint;

    public override void Shoot(IBezierBullet bullet, Vector3 startPosition, Vector3 endPosition) =>
        bullet.Shoot(0, [startPosition, _middlePoint.Position, endPosition]);
}
