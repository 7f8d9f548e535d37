namespace Drellix.Game.Battle.Projectiles;

/// <summary>One of the sparks that another bullet sheds: it comes out slowly and hurts only after a moment.</summary>
public sealed class WMApparitionSpawnedBullet : WMPresetBullet
{
    /// <summary>Seconds since it was shed.</summary>
    const float WaitEnableCollider = 0.2f, StopTime = 0.5f, LifeTime = 0.8f;

    /// <summary>Share of its speed.</summary>
    const float Pace = 0.25f;

    [Setting] Collider _collider2D;

    float _lifeTimeCounter;

    public override void Shoot(in TrajectoryParam param, List<AWMBulletInstantStatModifier>? instantStatMods,
        List<AWMBulletInstantContactModifier>? instantContactMods)
    {
        base.Shoot(param, instantStatMods, null);
        _lifeTimeCounter = 0;
    }

    public override void UpdateMove(float deltaTime)
    {
        _lifeTimeCounter += deltaTime;
        if (_lifeTimeCounter > WaitEnableCollider) _collider2D.Enabled = true;
        if (_lifeTimeCounter > LifeTime) PoolServices.DeSpawnPlayerBullet(this);
        else if (_lifeTimeCounter <= StopTime) base.UpdateMove(deltaTime * Pace);
    }

    protected override void OnDisabled()
    {
        base.OnDisabled();
        _collider2D.Enabled = false;
    }
}
