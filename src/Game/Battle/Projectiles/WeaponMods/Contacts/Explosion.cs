namespace Drellix.Game.Battle.Projectiles;

/// <summary>
/// A blast of a bullet. Numbers of the row: its chance in percent, its radius in world units, its damage in percent, and that of a
/// second blast around whoever dies of it; 1 to shake the picture.
/// </summary>
public sealed class Explosion(WMContactModifierRecord record)
{
    /// <summary>Radius for which the effects are made, in world units.</summary>
    const float EffectRadius = 2.5f;

    readonly List<(ICombat Combat, Vector3 Position)> _hurt = new(8), _hurtNext = new(8);
    float _chance = At(record, 0), _range = At(record, 1), _damageRatio = At(record, 2) / 100, _secondRatio = At(record, 3) / 100;

    public void SetDamage(float percent) => _damageRatio = percent / 100;

    public void TakeLarger(WMContactModifierRecord other)
    {
        _chance = MathF.Max(_chance, At(other, 0));
        _range = MathF.Max(_range, At(other, 1));
        _damageRatio = MathF.Max(_damageRatio, At(other, 2) / 100);
        _secondRatio = MathF.Max(_secondRatio, At(other, 3) / 100);
    }

    /// <param name="spared">Was hit directly.</param>
    /// <returns>Whether it went off.</returns>
    public bool GoOff(AWMPlayerBullet owner, Vector3 place, ICombat? spared)
    {
        if (!GameServices.GetResultByRate(_chance)) return false;
        // A beam ends above the ground, and everybody stands on it.
        EnemyInRangeFinder.FindInRange(owner is ARayBullet ray ? ray.Project(place).At(0) : place, _range, _hurt);
        foreach (var (combat, position) in _hurt)
        {
            if (combat == spared) continue;
            owner.InflictDamage(combat, place, _damageRatio);
            if (_secondRatio > 0 && combat.IsDestroyed()) GoOffAgain(owner, place, position);
        }
        if (record.OnContactEffect.Length > 0) PoolServices.SpawnEffect(record.OnContactEffect, place, GameServices.RotIdentity, _range / EffectRadius);
        return true;
    }

    /// <summary>Not for pieces of a bullet: there are too many of them.</summary>
    public static void Shake(AWMPlayerBullet owner)
    {
        if (owner is not ISplitPiece) World.Current.Shakes.Short3D(0.2f, 20, 1);
    }

    static float At(WMContactModifierRecord record, int index) => index < record.FloatArr.Length ? record.FloatArr[index] : 0;

    void GoOffAgain(AWMPlayerBullet owner, Vector3 place, Vector3 around)
    {
        EnemyInRangeFinder.FindInRange(around, _range, _hurtNext);
        foreach (var (combat, _) in _hurtNext) owner.InflictDamage(combat, place, _secondRatio);
    }
}
