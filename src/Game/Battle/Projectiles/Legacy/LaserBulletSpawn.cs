/*
 * Drives a pair of beams that leave one point at mirrored angles. SpawnBullet configures both and
 * then places them through UpdateBullet, which the owning beam calls again while its hit lasts.
 */
namespace Drellix.Game.Battle.Projectiles;

/// <summary>Two side beams where a beam has gone through something.</summary>
public sealed class LaserBulletSpawn : DrellixBaseBullet
{
    const float Height = -0.5f;

    [Setting("Degrees from the beam's heading.")] float _angleSplit = 150;
    [Setting("World units.")] float _length = 50;
    [Setting] LaserBullet leftBullet, rightBullet;
    [Setting] Colour _color = Colour.White;

    public void SpawnBullet(Vector2 pos, Vector2 dir, float size, float multiplyDamage, float delayBetween)
    {
        Begin(leftBullet);
        Begin(rightBullet);
        UpdateBullet(pos, dir);

        void Begin(LaserBullet side)
        {
            // As spawned beams, both spare their nearest hit, the thing they come out of.
            side.UpdateBullet(_length, size, isPiercing: true, _color, isSpawnBullet: true, delayBetween);
            side.SetDamage(multiplyDamage);
        }
    }

    public void UpdateBullet(Vector2 pos, Vector2 dir)
    {
        float angle = Angles.FromUp(dir);
        // At 150 degrees to each side both beams point backwards, 60 degrees apart.
        leftBullet.Transform.Place(pos.At(Height), Heading.OfShot(angle + _angleSplit));
        rightBullet.Transform.Place(pos.At(Height), Heading.OfShot(angle - _angleSplit));
    }
}
