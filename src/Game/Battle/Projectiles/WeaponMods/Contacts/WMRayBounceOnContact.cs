namespace Drellix.Game.Battle.Projectiles;

/// <summary>
/// A ray goes on from one enemy to the next, each time as a further ray. Numbers of the row: how often; its chance in percent, the change
/// of damage each time in percent, how far in world units.
/// </summary>
public sealed class WMRayBounceOnContact(WMContactModifierRecord record) : AWMBulletContact(record)
{
    readonly EnemyExceptIDFinder _enemyExceptIDFinder = new();
    int _bounceCount = record.IntArr[0];
    float _damageReduction = record.FloatArr[1];
    int _cachedBounceCount;

    public override void ParseLevelData(float[] datas) => _damageReduction = datas[0];

    /// <summary>A gun that leaps by itself loses no more force with a mod than without.</summary>
    public override void AddStack(WMContactModifierRecord newRecord)
    {
        _bounceCount += newRecord.IntArr[0];
        _damageReduction = MathF.Max(_damageReduction, newRecord.FloatArr[1]);
    }

    public override void ResetOnSpawn()
    {
        _cachedBounceCount = 0;
        _enemyExceptIDFinder.ResetSelector();
    }

    protected override void Process(in BulletContactParam param)
    {
        if (param.TriggerCollider is not { Object.Layer: not Layers.Obstacle } collider || _bounceCount < 1) return;
        _owner.ActualBulletStat.ChangeDamageByPercentage(_damageReduction);
        if (_cachedBounceCount >= _bounceCount || !GameServices.GetResultByRate(Record.FloatArr[0])) return;
        _enemyExceptIDFinder.AddExceptionInstanceID(collider.Object.Id);
        _enemyExceptIDFinder.FindTarget(param.PointContact, Record.FloatArr[2], LevelServices.RAYCAST_BLOCK_SIGHT_LAYER);
        if (!_enemyExceptIDFinder.HasTarget || _owner is not AWMRay ray) return;
        var target = _enemyExceptIDFinder.Target!;
        _enemyExceptIDFinder.AddExceptionInstanceID(target.Object.Id);
        _cachedBounceCount++;
        ray.ChangeTarget(target);
        ray.CastSubBox(param.PointContact, target.Position.Flat() - ray.Project(param.PointContact), ray.LayerCast, collider.Object.Id);
    }
}
