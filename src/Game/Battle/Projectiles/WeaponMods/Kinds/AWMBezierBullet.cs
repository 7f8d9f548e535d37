namespace Drellix.Game.Battle.Projectiles;

/// <summary>A lob that flies over everything and acts only where it lands.</summary>
public class AWMBezierBullet : AWMPlayerBullet
{
    public override WMBulletType BulletType => WMBulletType.Projectile;

    protected override void OnContactSolve(in ContactSolveInfo info)
    {
        _effectOnContact?.Spawn(info.PointContact - Vector3.UnitZ);
        TellModifiers(new BulletContactParam(null, null, Transform.Position));
    }
}
