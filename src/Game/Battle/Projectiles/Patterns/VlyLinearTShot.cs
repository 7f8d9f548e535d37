/*
 * Replaces the single shot with a salvo from four barrels: two bullets along the aim and one
 * turned to each side.
 */
namespace Drellix.Game.Battle.Projectiles;

/// <summary>Two bullets at the target, and one to each side.</summary>
public sealed class VlyLinearTShot : VlyLinearLockOnShot
{
    [Setting("Degrees from the way to the target to those at the sides.")] float _oxAngle = 90;
    [Setting] Transform main1Barrel, main2Barrel, leftBarrel, rightBarrel;

    protected override bool IsExact => false;

    protected override void FireSingle()
    {
        // When the first cannot be fired, the other three are not tried.
        if (!Fire(main1Barrel.Position, _angle, _bulletSpeed)) return;
        Fire(main2Barrel.Position, _angle, _bulletSpeed);
        Fire(leftBarrel.Position, _angle + _oxAngle, _bulletSpeed);
        Fire(rightBarrel.Position, _angle - _oxAngle, _bulletSpeed);
    }
}
