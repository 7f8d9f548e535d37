namespace Drellix.Game.Battle.Units;

/// <summary>The target's edge is within a range of the unit's table. A sandstorm may set another one for the time being.</summary>
public abstract class BaseBehaviourRangeCondition : ACondition
{
    [Setting] BaseEnemy _baseEnemy;
    [Inject] readonly IEnemyTarget _enemyTarget;

    float _cacheDistance, _distance;

    public override void Init(SignalBus signalBus)
    {
        base.Init(signalBus);
        _cacheDistance = RangeOf(_baseEnemy.GetEnemyRecord());
        _distance = _cacheDistance;
    }

    public override bool IsFilled() =>
        Vector3.Distance(Transform.Position, _enemyTarget.GetCurrentTargetPosition()) < _distance + _enemyTarget.TargetHalfSize;

    protected abstract float RangeOf(EnemyRecord record);

    protected override void OnCreated() => ListenWhileOn<EnemyDetectRangeChangedSignal>(OnRangeChanged);

    /// <summary>Nobody tells it of a storm that it has left asleep or dead.</summary>
    protected override void OnEnabled() => _distance = _cacheDistance;

    void OnRangeChanged(EnemyDetectRangeChangedSignal signal)
    {
        if (_cacheDistance > 0) _distance = signal.isPercent ? signal.value * _cacheDistance : signal.value;
    }
}

public sealed class BehaviourInDetectRangeCondition : BaseBehaviourRangeCondition
{
    protected override float RangeOf(EnemyRecord record) => record.DetectRange;
}

public sealed class BehaviourInAttackRangeCondition : BaseBehaviourRangeCondition
{
    protected override float RangeOf(EnemyRecord record) => record.AttackRange;
}

public sealed class BehaviourInAggroRangeCondition : BaseBehaviourRangeCondition
{
    protected override float RangeOf(EnemyRecord record) => record.AggroRange;
}
