/*
 * Turns the drone away from `_root` over some physics steps, then spawns a row of bullets along
 * that outward line. Init has to hand over the barrel before Shoot, as the muzzle effect is placed
 * there. Each bullet gets its own place in the row and circles `_root` by itself from then on.
 */
namespace Drellix.Game.Battle.Bosses;

/// <summary>A bar of bullets that swings around the boss like the boom of a toll gate.</summary>
public sealed class MiniDroneShotStrategyPhase1 : AEnemyShootStrategy, IChecked
{
    /// <summary>Radians in a physics step for each world unit that the bullets would fly in it.</summary>
    const float SpeedMultiply = 0.1f;

    [Setting("Turns away from the middle before the shot.")] Transform _rotateBody;
    [Setting("The bar turns around it.")] Transform _root;
    [Setting("Template of the bullets.")] SceneObject _bulletPhase1;
    [Setting("Bullets of the bar.")] int _bulletPerShot = 5;
    [Setting("World units between two of them.")] float _distanceBetween = 0.3f;
    [Setting("1 for counter-clockwise, -1 for clockwise.")] int _direction = 1;
    [Setting("At the muzzle.", PlaysOnce = true)] SceneObject? _shotEffect;
    [Setting("Physics steps in which it turns.")] int _smooth = 10;
    [Setting("With each bar.")] Calls _onFire = new();

    Transform _barrel;
    Routine? _shot;

    public override bool IsShooting => false;

    /// <summary>
    /// Flattened, so that a difference in height neither tilts the bar nor shortens the spacing of
    /// its bullets.
    /// </summary>
    Vector3 Outwards => (Transform.Position - _root.Position).WithZ(0).Normal();

    public IEnumerable<string> Check()
    {
        if (_bulletPhase1.Get<MiniDroneBulletPhase1>() is null) yield return $"\"{_bulletPhase1.Name}\" is no MiniDroneBulletPhase1.";
    }

    public override void Init(Transform barrel, Transform? target) => _barrel = barrel;

    public override void ChangeTarget(Transform? newTarget)
    {
    }

    public override void Shoot()
    {
        _shot ??= PrepareRoutine(TurnAndShoot());
        _shot.Start();
    }

    public override void StopShoot()
    {
    }

    IEnumerable<Wait> TurnAndShoot()
    {
        var from = _rotateBody.Rotation;
        var to = Heading.OfUnit(Outwards);
        for (int step = 1; step <= _smooth; step++)
        {
            // Counting from 1 makes the last step 10 / 10 = 1, which ends exactly on the wanted
            // rotation. With `_smooth` at 0 the turn is left out.
            _rotateBody.Rotation = Quaternion.Slerp(from, to, (float)step / _smooth);
            yield return Wait.Step;
        }
        if (_shotEffect is not null) PoolServices.SpawnEffect(_shotEffect, _barrel.Position, _barrel.Rotation, _barrel);
        _onFire.Run();
        // Taken again after the turn, because the drone may have moved during those steps.
        var way = Outwards;
        for (int i = 1; i <= _bulletPerShot; i++)
        {
            if (PoolServices.SpawnAtBulletPool(_bulletPhase1, Transform.Position).Object.Get<MiniDroneBulletPhase1>() is not { } bullet) yield break;
            bullet.SetActive(true);
            // With 5 bullets 0.3 apart, their places lie 0.3 to 1.5 units outside the drone.
            // Bullets of one template turn by the same angle in each step, whatever their radius,
            // and that keeps the bar straight.
            bullet.Shot(Transform.Position + way * (i * _distanceBetween), _root.Position, _direction, SpeedMultiply);
        }
    }
}
