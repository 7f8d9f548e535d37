namespace Drellix.Game.Battle.Projectiles;

/// <summary>A child that splits again. One that names itself as its child goes on until a moment does not come.</summary>
public class RecursiveSpawnableBullet : EnemySpawnableBullet, ISpawnedBullet
{
    public virtual void SetUpBullet(EnemySpawnableBullet parent, Vector3 localOffsetPos, float offsetAngle, bool usingTransition)
    {
        parent.PlaceChild(this, localOffsetPos, offsetAngle, usingTransition);
        CustomShot();
    }

    public virtual void CustomShot() => VlyUtil.ShotBullet(this, 0, MAngle);
}
