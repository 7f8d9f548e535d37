/*
 * Each shot settles an angle, puts a carrier from the pool before the muzzle in that direction and
 * sends it off at the same angle. Nothing goes on after that, so IsShooting stays false and
 * StopShoot is empty. Init has to set the barrel before the first shot.
 */
namespace Drellix.Game.Battle.Bosses;

/// <summary>Sends a bullet out that carries others.</summary>
public sealed class SpawnBulletShotStrategy : AEnemyShootStrategy, IChecked
{
    [Setting("Template of the carrier.", Required = true)] SceneObject _bullet;
    [Setting("At the target; else always the same way.")] bool _aiming;
    [Setting("World units before the muzzle where it appears.")] float _spawnDistance = 2.2f;
    [Setting("The way without aiming, in degrees from right, counter-clockwise.")] float _angle;
    [Setting] Calls _onFireEvent = new();

    Transform _barrel;
    Transform? _target;

    public override bool IsShooting => false;

    public IEnumerable<string> Check()
    {
        if (_bullet.Get<IParentBullet>() is null) yield return $"\"{_bullet.Name}\" carries no bullets.";
    }

    public override void Init(Transform barrel, Transform? target) => (_barrel, _target) = (barrel, target);

    public override void ChangeTarget(Transform? newTarget) => _target = newTarget;

    public override void Shoot()
    {
        // Aiming needs a living target; without one the shot still leaves, at the fixed angle.
        float angle = _aiming && _target.IsAlive() ? Angles.FromRight((_target.Position - _barrel.Position).Flat()) : _angle;
        // The height is dropped to 0. With an angle of 0 and a distance of 2.2, a barrel at (1, 2)
        // puts it at (3.2, 2, 0).
        var place = _barrel.Position.WithZ(0) + (Angles.DirectionFromRight(angle) * _spawnDistance).At(0);
        PoolServices.SpawnAtBulletPool(_bullet, place).Object.Get<IParentBullet>()?.Shoot(angle);
        _onFireEvent.Run();
    }

    public override void StopShoot()
    {
    }
}
