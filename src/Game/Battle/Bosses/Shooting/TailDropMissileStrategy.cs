/*
 * Each shot gives a missile from the pool a way of three points, all settled at that moment: the
 * barrel, a point ahead on the forward axis, and that point at height 0.
 */
namespace Drellix.Game.Battle.Bosses;

/// <summary>Drops a missile behind itself.</summary>
public sealed class TailDropMissileStrategy : AMomentaryShootStrategy, IChecked
{
    [Setting("Drops along its forward axis.", Required = true)] Transform _transToGetDir;
    [Setting("Template of the missile.")] SceneObject _quaradBezierMissile;
    [Setting("World units.")] float _distanceMiddlePoint = 4;

    public IEnumerable<string> Check()
    {
        if (_quaradBezierMissile.Get<IBezierBullet>() is null) yield return $"\"{_quaradBezierMissile.Name}\" is no missile that flies a curve.";
    }

    public override void Shoot()
    {
        var from = Barrel.Position;
        var middle = from + _transToGetDir.Forward * _distanceMiddlePoint;
        // From (0, 0, -1) with forward (0, -1, 0) and a distance of 4, the middle is (0, -4, -1)
        // and the end (0, -4, 0).
        PoolServices.SpawnBezierBullet(_quaradBezierMissile, from)?.Shoot(0, [from, middle, middle.WithZ(0)]);
    }
}
