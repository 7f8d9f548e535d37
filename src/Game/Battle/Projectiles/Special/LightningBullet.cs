namespace Drellix.Game.Battle.Projectiles;

/// <summary>An arc that holds one target until that is destroyed. Whoever shoots it gives it its numbers.</summary>
public sealed class LightningBullet : DrellixBaseBullet
{
    /// <summary>Seconds between two hits.</summary>
    const float PeriodTime = 0.2f;

    /// <summary>Share of the damage a second that each of them has.</summary>
    const float DamageMultiplier = 0.15f;

    /// <summary>Radius in world units from which an arc ends at the target's edge.</summary>
    const float LargeTarget = 0.5f;

    [Setting("The arc, one world unit long.")] Transform lightningTarget;

    ICombat? _currentTarget;
    Transform? _cachedTargetTrans, _lightningGun;
    float _baseDamage, _enemySize, _defPenetrationRateTaken, _defPenetrationPowerRateTaken;
    IntervalTimer _hits;

    public void Init(Transform lightningGun) => _lightningGun = lightningGun;

    public void SetTarget(ICombat target, Transform targetTrans, float enemySize)
    {
        _currentTarget = target;
        _cachedTargetTrans = targetTrans;
        _enemySize = enemySize;
        _hits.Restart();
    }

    /// <param name="dps">Damage a second.</param>
    public void UpdateDPS(float dps, float defPenetration, float defPenetrationPower)
    {
        _baseDamage = dps * DamageMultiplier;
        _defPenetrationRateTaken = defPenetration;
        _defPenetrationPowerRateTaken = defPenetrationPower;
    }

    protected override void OnDisabled() => _currentTarget = null;

    protected override void OnStep()
    {
        if (_currentTarget is null || _currentTarget.IsDestroyed() || !_cachedTargetTrans.IsAlive() || !_lightningGun.IsAlive())
        {
            PoolServices.DeSpawnBullet(this);
            return;
        }
        Draw(_lightningGun.Position, _cachedTargetTrans.Position);
        _hits.Step();
        if (!_hits.IsDue(PeriodTime)) return;
        _currentTarget.TakeDamage(new DamageInfo(
            _baseDamage, 0, WMGunType.Neutral, KilledBy.PlayerShot, DamageType.Normal, _defPenetrationRateTaken, _defPenetrationPowerRateTaken));
    }

    void Draw(Vector3 from, Vector3 to)
    {
        if (_enemySize > LargeTarget) to = Vectors.Toward(to, from, _enemySize);
        Beams.Span(Transform, lightningTarget, from, to);
    }
}
