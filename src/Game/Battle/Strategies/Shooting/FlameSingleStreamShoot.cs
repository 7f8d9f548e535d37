namespace Drellix.Game.Battle.Strategies;

/// <summary>A flame that burns for some time after each order, wherever its muzzle looks.</summary>
public sealed class FlameSingleStreamShoot : AEnemyShootStrategy
{
    [Setting] FlameStream _flame;
    [Setting("Seconds.")] float _timeExist = 1;

    readonly Action _stop;

    public FlameSingleStreamShoot() => _stop = StopShoot;

    public override bool IsShooting => true;

    public override void Init(Transform barrel, Transform? target)
    {
    }

    public override void ChangeTarget(Transform? newTarget)
    {
    }

    public override void Shoot()
    {
        _flame.ShootBullet();
        Later(Wait.Seconds(_timeExist), _stop);
    }

    public override void StopShoot() => _flame.StopShoot();
}
