namespace Drellix.Game.Battle.Projectiles;

/// <summary>
/// The bullet jumps from one enemy to the next. Numbers of the row: how often, -1 for no limit; its chance in percent, the change
/// of damage each time in percent, how far in world units.
/// </summary>
public sealed class WMBounceOnContact(WMContactModifierRecord record) : AWMBulletContact(record)
{
    readonly EnemyExceptIDFinder _enemyExceptIDFinder = new();
    readonly int _bounceCount = record.IntArr[0];
    float _damageReduction = record.FloatArr[1];
    int _cachedBounceCount;

    public override void ParseLevelData(float[] datas) => _damageReduction = datas[0];

    public override void ResetOnSpawn()
    {
        _cachedBounceCount = 0;
        _enemyExceptIDFinder.ResetSelector();
    }

    protected override void Process(in BulletContactParam param)
    {
        if (param.TriggerCollider is { Object.Layer: not (Layers.SightBlock or Layers.Obstacle) } collider && CanBounce()) Bounce(collider);
        else PoolServices.DeSpawnPlayerBullet(_owner);
    }

    bool CanBounce() => (_bounceCount == -1 || _cachedBounceCount < _bounceCount) && GameServices.GetResultByRate(Record.FloatArr[0]);

    void Bounce(Collider from)
    {
        _cachedBounceCount++;
        _owner.ActualBulletStat.ChangeDamageByPercentage(_damageReduction);
        _enemyExceptIDFinder.AddExceptionInstanceID(from.Object.Id);
        _enemyExceptIDFinder.FindTarget(_owner.GetMoveTransformPosition(), Record.FloatArr[2], LevelServices.RAYCAST_BLOCK_SIGHT_LAYER);
        if (!_enemyExceptIDFinder.HasTarget) return;
        _enemyExceptIDFinder.AddExceptionInstanceID(_enemyExceptIDFinder.Target!.Object.Id);
        _owner.ChangeTarget(_enemyExceptIDFinder.Target);
    }
}
