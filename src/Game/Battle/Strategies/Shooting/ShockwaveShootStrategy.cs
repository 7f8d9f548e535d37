/*
 * Sends an arc from a fixed source to the squad, whatever target the unit has, so Init and
 * ChangeTarget do nothing. Shoot plays the sound, spawns the arc, ties it to both ends and then
 * charges the optional passive.
 */
namespace Drellix.Game.Battle.Strategies;

/// <summary>An arc to the squad that gives it buffs, such as a slower drive.</summary>
public sealed class ShockwaveShootStrategy : AEnemyShootStrategy
{
    const string Sound = "shield_troop_lightning";

    [Setting("The arc starts there.")] Transform _sourceTrans;
    [Setting("Template of the arc, with a ShockWaveBullet.")] SceneObject _bullet;
    [Setting] ChargingPassive? _charging;
    [Inject] readonly PlayerTransform _playerTrans;

    public override bool IsShooting => false;

    public override void Init(Transform barrel, Transform? target)
    {
    }

    public override void ChangeTarget(Transform? newTarget)
    {
    }

    public override void Shoot()
    {
        AudioManager.Play2DSfx(Sound);
        // Without a ShockWaveBullet on the template the shot ends here, and nothing is charged.
        if (PoolServices.SpawnAtBulletPool(_bullet, _sourceTrans.Position).Object.Get<ShockWaveBullet>() is not { } wave) return;
        wave.SetActive(true);
        wave.SetSource(_sourceTrans);
        wave.SetTarget(_playerTrans.Value);
        _charging?.Charge();
    }

    public override void StopShoot()
    {
    }
}
