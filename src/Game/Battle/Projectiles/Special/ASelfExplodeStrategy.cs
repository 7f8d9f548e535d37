namespace Drellix.Game.Battle.Projectiles;

/// <summary>What becomes of the bullets of a shape at the end of its time.</summary>
[Partner]
public abstract class ASelfExplodeStrategy : Component
{
    public abstract void Explode(AShapeBullet shape);
}

/// <summary>Lets them go, each through the middle and out on the other side.</summary>
public sealed class SeparateExplode : ASelfExplodeStrategy
{
    public override void Explode(AShapeBullet shape)
    {
        var middle = shape.Child.Position;
        foreach (var bullet in shape.Bullets)
        {
            if (!shape.Carries(bullet)) continue;
            bullet.Transform.SetParent(PoolServices.BulletPoolTransform);
            VlyUtil.ShotBullet(bullet, 1, VlyUtil.GetAngleFromTwoPosition(bullet.Transform.Position, middle));
        }
    }
}
