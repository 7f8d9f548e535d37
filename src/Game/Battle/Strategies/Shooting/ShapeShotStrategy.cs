/*
 * Spawns a bullet shape a little way ahead of the muzzle and sends it off at an angle. Init
 * supplies the muzzle and the target, and ChangeTarget swaps the latter. Shoot works out the angle
 * once and uses it for both the place and the flight, so the shape starts on the line it flies
 * along.
 */
namespace Drellix.Game.Battle.Strategies;

/// <summary>Throws bullets that fly together in a shape.</summary>
public sealed class ShapeShotStrategy : AEnemyShootStrategy, IChecked
{
    [Setting("Template of the shape.")] SceneObject _bullet;
    [Setting("At the target; else always the same way.")] bool _aiming = true;
    [Setting("World units from the muzzle to its middle.")] float _spawnDistance = 2.2f;
    [Setting("The way without a target, in degrees from the right, counter-clockwise.")] float _angle;
    [Setting] Calls _onFireEvent = new();

    Transform _barrel;
    Transform? _target;

    public override bool IsShooting => false;

    public IEnumerable<string> Check()
    {
        if (_bullet.Get<AShapeBullet>() is null) yield return $"\"{_bullet.Name}\" is no shape of bullets.";
    }

    public override void Init(Transform barrel, Transform? target)
    {
        _barrel = barrel;
        _target = target;
    }

    public override void ChangeTarget(Transform? newTarget) => _target = newTarget;

    public override void Shoot()
    {
        // Height is left out of the angle. Without a living target, the fixed angle is used even
        // when aiming.
        float angle = _aiming && _target.IsAlive() ? Angles.FromRight((_target.Position - _barrel.Position).Flat()) : _angle;
        var place = _barrel.Position + Angles.DirectionFromRight(angle).At(0) * _spawnDistance;
        // Relies on the template having an AShapeBullet, which Check reports if it is missing.
        PoolServices.SpawnAtBulletPool(_bullet, place).Object.Get<AShapeBullet>()!.Shoot(angle);
        _onFireEvent.Run();
    }

    public override void StopShoot()
    {
    }
}
