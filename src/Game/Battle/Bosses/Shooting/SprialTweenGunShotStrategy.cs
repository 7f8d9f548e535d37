namespace Drellix.Game.Battle.Bosses;

/// <summary>Small fans all around a ring of guns that turns; each gun kicks back.</summary>
public sealed class SprialTweenGunShotStrategy : SpiralGunShotStrategy
{
    [Setting] TweenGun[] _gunsRig = [];

    public override void Shoot()
    {
        base.Shoot();
        foreach (var gun in _gunsRig) gun.Recoil();
    }
}
