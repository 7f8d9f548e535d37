/*
 * Lets one pooled strike fall for each barrel, on the ground at a set distance ahead. The barrels
 * share the direction of _rootTransform, while each place gets a random offset of its own.
 */
namespace Drellix.Game.Battle.Bosses;

/// <summary>Strikes the ground ahead of each barrel.</summary>
public sealed class ForwardShootToGroundStrategy : AMomentaryShootStrategy
{
    [Setting("Template of the strikes.", Required = true)] SceneObject _bullet;
    [Setting("Its upward axis leads ahead.", Required = true)] Transform _rootTransform;
    [Setting(Required = true)] Transform[] _barrels = [];
    [Setting("World units from a barrel.")] float _fowardDistance = 6;
    [Setting("World units by which a strike lies beside its place.")] float _randomRadius = 0.5f;
    [Setting("At each barrel.", PlaysOnce = true)] SceneObject? _muzzleEffect;
    [Setting("With each strike.")] Calls _onFireEvent = new();

    public override void Shoot()
    {
        // Not brought back to length 1: an axis that leans 60 degrees out of the ground plane
        // halves the distance, from 6 to 3.
        var way = _rootTransform.Up.WithZ(0);
        foreach (var barrel in _barrels)
        {
            // The barrel is passed along with its position and rotation, and this effect is
            // optional.
            if (_muzzleEffect is not null) PoolServices.SpawnEffect(_muzzleEffect, barrel.Position, barrel.Rotation, barrel);
            var place = barrel.Position.WithZ(0) + way * _fowardDistance + (World.Random.OnCircle() * _randomRadius).At(0);
            PoolServices.SpawnAtBulletPool(_bullet, place).Object.Get<DrellixBaseBullet>()?.SetActive(true);
            _onFireEvent.Run();
        }
    }
}
