/*
 * Lights the flame on Shoot and has Later call StopShoot after _timeExist seconds. Barrel and
 * target are ignored, since the flame stream is set up on its own.
 */
namespace Drellix.Game.Battle.Strategies;

/// <summary>A flame that burns for some time after each order, wherever its muzzle looks.</summary>
public sealed class FlameSingleStreamShoot : AEnemyShootStrategy, IChecked
{
    [Setting] FlameStream _flame;
    [Setting("Seconds.")] float _timeExist = 1;
    [Setting("Sets the ground on fire each time.")] bool _remainFire;
    [Setting("Lays the fires.")] SpawnRemainFire? _remainFireSpawner;

    readonly Action _stop;

    public FlameSingleStreamShoot() => _stop = StopShoot;

    /// <summary>
    /// True whether or not a flame burns, so it does not tell a caller when one has gone out.
    /// </summary>
    public override bool IsShooting => true;

    public IEnumerable<string> Check()
    {
        // Has to be reported here, because Shoot passes over a missing spawner in silence.
        if (_remainFire && _remainFireSpawner is null) yield return "remainFire is on, but remainFireSpawner is missing.";
    }

    public override void Init(Transform barrel, Transform? target)
    {
    }

    public override void ChangeTarget(Transform? newTarget)
    {
    }

    public override void Shoot()
    {
        _flame.ShootBullet();
        if (_remainFire) _remainFireSpawner?.Spawn();
        Later(Wait.Seconds(_timeExist), _stop);
    }

    public override void StopShoot() => _flame.StopShoot();
}
