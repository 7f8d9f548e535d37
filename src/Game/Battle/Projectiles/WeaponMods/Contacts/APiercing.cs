namespace Drellix.Game.Battle.Projectiles;

/// <summary>
/// Flies on through what it hits. Numbers of the row: how often, -1 for no limit; its chance in percent, the change of damage each
/// time in percent, and by how many percent a second row of its kind makes that change larger.
/// </summary>
public abstract class APiercing(WMContactModifierRecord record) : AWMBulletContact(record)
{
    const int NoLimit = -1;

    float _damageReduction = record.FloatArr is [_, var change, ..] ? change : 0;
    float _builtInPiercingDiscount;
    int _piercingCount = record.IntArr[0];
    int _cachedPierceCount;

    protected bool IsUnlimited => _piercingCount == NoLimit;

    public override void ParseLevelData(float[] datas) => _damageReduction = datas[0];

    public override void ResetOnSpawn() => _cachedPierceCount = 0;

    /// <summary>What has no limit keeps none.</summary>
    public override void AddStack(WMContactModifierRecord newRecord)
    {
        if (newRecord.IntArr[0] == NoLimit) _piercingCount = NoLimit;
        else if (!IsUnlimited) _piercingCount += newRecord.IntArr[0];
        if (Record.FloatArr is [_, _, var discount, ..]) _builtInPiercingDiscount = discount;
    }

    /// <summary>Each level of a mod also spares force in a gun that pierces by itself.</summary>
    public override void Join(AWMBulletContact other)
    {
        base.Join(other);
        if (other is APiercing { Record.FloatArr: [_, < 0 and var first, ..] } mod) _damageReduction *= mod._damageReduction / first;
    }

    protected bool TryPierce()
    {
        if (_cachedPierceCount >= _piercingCount || !GameServices.GetResultByRate(Record.FloatArr[0])) return false;
        _cachedPierceCount++;
        return true;
    }

    protected void LoseForce() => _owner.ActualBulletStat.ChangeDamageByPercentage(_damageReduction * (1 + _builtInPiercingDiscount / 100));
}

public sealed class WMPiercingOnContact(WMContactModifierRecord record) : APiercing(record)
{
    /// <summary>Such a bullet flies through everything, and only walls end it.</summary>
    bool IsRicochet => _owner.ContactWrapper.InterChangeModifiers.Exists(static contact => contact is ARicochet);

    protected override void Process(in BulletContactParam param)
    {
        bool isWall = param.TriggerCollider is null or { Object.Layer: Layers.Obstacle };
        if (!isWall && IsUnlimited) return;
        if (!isWall && TryPierce()) LoseForce();
        else if (!IsRicochet) PoolServices.DeSpawnPlayerBullet(_owner);
    }
}

/// <summary>Rays lose force at each contact, also at the last one.</summary>
public sealed class WMRayPiercingOnContact(WMContactModifierRecord record) : APiercing(record)
{
    protected override void Process(in BulletContactParam param)
    {
        if (param.TriggerCollider is not { Object.Layer: not Layers.Obstacle } collider || IsUnlimited) return;
        LoseForce();
        if (TryPierce() && _owner is AWMRay ray) ray.CastSubBox(param.PointContact, ray.DirectionVisual, ray.LayerCast, collider.Object.Id);
    }
}
