/*
 * Each shot takes the places of muzzle and goal at that moment as the two ends of the way and
 * hands them to a missile from the pool. The shot is over at once, so IsShooting stays false and
 * StopShoot has nothing to end. Init has to come first, as it sets the barrel.
 */
namespace Drellix.Game.Battle.Bosses;

/// <summary>Sends a missile straight to the target, or to a place of its own.</summary>
public sealed class LinearBezierShot : AEnemyShootStrategy, IChecked
{
    [Setting("Template of the missile.", Required = true)] SceneObject _bulletPrefab;
    [Setting("Always there; at the target without one.")] Transform? _fixedTarget;

    /// <summary>
    /// Each shot overwrites both points and hands over this same array.
    /// </summary>
    readonly Vector3[] _way = new Vector3[2];
    Transform _barrel;
    Transform? _target;

    public override bool IsShooting => false;

    public IEnumerable<string> Check()
    {
        if (_bulletPrefab.Get<IBezierBullet>() is null) yield return $"\"{_bulletPrefab.Name}\" is no bullet that flies to a mark.";
    }

    public override void Init(Transform barrel, Transform? target) => (_barrel, _target) = (barrel, target);

    public override void ChangeTarget(Transform? newTarget) => _target = newTarget;

    public override void Shoot()
    {
        var goal = _fixedTarget ?? _target;
        // Nothing is fired without a living goal; a fixed one goes before the target.
        if (!goal.IsAlive()) return;
        _way[0] = _barrel.Position;
        _way[1] = goal.Position;
        PoolServices.SpawnBezierBullet(_bulletPrefab, _barrel.Position)?.Shoot(0, _way);
    }

    public override void StopShoot()
    {
    }
}
