/*
 * Draws one position in each fan and fires a different template there, with the angle and speed of
 * the bullet it replaces.
 */
namespace Drellix.Game.Battle.Bosses;

/// <summary>Fans in which one bullet, by chance, is another one.</summary>
public sealed class VlyNWayShootWithExtraBullet : VlySpreadNwayShot
{
    [Setting("Template of that bullet.", Required = true)] SceneObject _specialBullet;
    [Setting("Aims at the target.")] bool _lockOnDirection = true;

    int _special;

    public override bool LockOnShot => _lockOnDirection;

    protected override bool FireOne(int bullet, float angle, float speed)
    {
        // Bullet 0 opens a fan, so the draw happens once and holds for the rest of it.
        if (bullet == 0) _special = World.Random.Range(0, _bulletNum);
        if (bullet != _special) return base.FireOne(bullet, angle, speed);
        var usual = BulletPrefab;
        BulletPrefab = _specialBullet;
        bool isFired = base.FireOne(bullet, angle, speed);
        // Put back at once, or the following bullets would be special too.
        BulletPrefab = usual;
        return isFired;
    }
}
