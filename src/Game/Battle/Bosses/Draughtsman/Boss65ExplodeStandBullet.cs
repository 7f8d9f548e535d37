/*
 * Counts its time while it stands, then deals damage around itself, shows the hit and returns to
 * the pool. Contact is overridden to do nothing, so the clock alone sets it off.
 */
namespace Drellix.Game.Battle.Bosses;

/// <summary>Stands, and bursts when its time is over. Whoever touches it before is not hurt.</summary>
public sealed class Boss65ExplodeStandBullet : EnemySpawnedBullet
{
    [Setting("World units.")] float _explodeRange = 1;
    [Setting("Seconds; 0 for those of its table.")] float _lifeTime;
    [Setting] Calls _onExplodeEvent = new();

    public override void CustomShot()
    {
        // Set before the shot, so the bullet starts with its own time.
        if (_lifeTime > 0) AutoReleaseTime = _lifeTime;
        VlyUtil.ShotBullet(this, 0, MAngle);
    }

    public override void UpdateMove(float deltaTime)
    {
        if (!_shooting) return;
        _selfTimeCount += deltaTime;
        // Without auto release it stands on and does not burst here.
        if (!_useAutoRelease || _selfTimeCount < AutoReleaseTime) return;
        BulletServices.DealExplodeDamage(Transform.Position, _explodeRange, _bulletDamage);
        _onExplodeEvent.Run();
        ShowHit();
        PoolServices.DeSpawnBullet(this);
    }

    protected override void OnTriggerEnter(Contact contact)
    {
    }
}
