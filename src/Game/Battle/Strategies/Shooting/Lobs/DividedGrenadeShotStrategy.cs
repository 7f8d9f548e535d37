/*
 * Spawns one grenade at the muzzle for each Shoot, and tells it how wide a ring to make and of how
 * many bomblets. A counter switches between the two rings. The target plays no part; Init keeps
 * only the barrel, which Shoot needs.
 */
namespace Drellix.Game.Battle.Strategies;

/// <summary>Grenades that rise and part, in turn into a small ring and a large one.</summary>
public sealed class DividedGrenadeShotStrategy : AEnemyShootStrategy
{
    [Setting("Template of the grenade.")] DividedGrenadeBullet _bullet;
    [Setting("World units to the small ring.")] float _rangeMin = 3;
    [Setting("Bomblets of the small ring.")] int _numMin = 6;
    [Setting("World units to the large ring.")] float _rangeMax = 6;
    [Setting("Bomblets of the large ring.")] int _numMax = 12;
    [Setting] Calls _onFire = new();

    Transform _barrel;
    int _turnShot;

    public override bool IsShooting => false;

    public override void Init(Transform barrel, Transform? target) => _barrel = barrel;

    public override void ChangeTarget(Transform? newTarget)
    {
    }

    public override void Shoot()
    {
        _onFire.Run();
        // The count starts at 0, so the first shot makes the small ring and the second the large
        // one. StopShoot and Init leave the count as it is.
        bool isLarge = _turnShot % 2 == 1;
        _turnShot++;
        var grenade = (DividedGrenadeBullet)PoolServices.SpawnBullet(_bullet, _barrel.Position);
        grenade.Shoot(isLarge ? _rangeMax : _rangeMin, isLarge ? _numMax : _numMin);
    }

    public override void StopShoot()
    {
    }
}
