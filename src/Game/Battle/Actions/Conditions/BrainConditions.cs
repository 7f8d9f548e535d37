/*
 * Conditions that ask what the unit knows of its target: whether it is hostile, has noticed the
 * player, has the target in range or has a clear line to it. The flags come from EnemyState, which
 * the brain writes. The range conditions share one base, which reads a range from the unit's table
 * in Init, and the subclasses choose which. They must be initialised before they are asked, or the
 * range is still zero.
 */
namespace Drellix.Game.Battle.Actions;

/// <summary>The unit is hostile.</summary>
public sealed class BehaviourIsAggroCondition : ACondition
{
    [Inject] readonly EnemyState _enemyState;

    public override bool IsFilled() => _enemyState.IsAggro;
}

/// <summary>It has noticed the player since it woke.</summary>
public sealed class BehaviourTargetedPlayer : ACondition
{
    [Inject] readonly EnemyState _enemyState;

    /// <summary>
    /// MainBehaviourAction sets this flag when it turns hostile and leaves it set when it calms
    /// down.
    /// </summary>
    public override bool IsFilled() => _enemyState.TargetedPlayer;
}

/// <summary>The target's edge is within a range of the unit's table. A sandstorm may set another one for the time being.</summary>
public abstract class BaseBehaviourRangeCondition : ACondition
{
    [Setting] BaseEnemy _baseEnemy;
    [Inject] readonly IEnemyTarget _enemyTarget;

    float _cacheDistance, _distance;

    public override void Init(SignalBus signalBus)
    {
        base.Init(signalBus);
        // The table value is kept apart from the one in use, so each later change starts from it.
        _cacheDistance = RangeOf(_baseEnemy.GetEnemyRecord());
        _distance = _cacheDistance;
    }

    /// <summary>
    /// Measured in three dimensions, so a difference in height counts too.
    /// </summary>
    public override bool IsFilled() =>
        Vector3.Distance(Transform.Position, _enemyTarget.GetCurrentTargetPosition()) < _distance + _enemyTarget.TargetHalfSize;

    protected abstract float RangeOf(EnemyRecord record);

    protected override void OnCreated() => ListenWhileOn<EnemyDetectRangeChangedSignal>(OnRangeChanged);

    void OnRangeChanged(EnemyDetectRangeChangedSignal signal)
    {
        // A percentage is a factor of the table value: 0.5 of 12 gives 6, and a later 1 gives 12
        // again, as changes don't add up. A range of zero stays zero, and so a signal before Init
        // has no effect.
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

/// <summary>Something stands between a part of the unit and the target, or nothing does.</summary>
public sealed class BehaviourObstacleCondition : ACondition
{
    [Setting("From where it looks; its own object without one.")] Transform? castStartPoint;
    [Setting("Layers that block the way, as a mask.")] int mask = 1 << Layers.Obstacle;
    [Setting("Holds when nothing does.")] bool _noObstacle;
    [Inject] readonly IEnemyTarget _enemyTarget;

    public override bool IsFilled()
    {
        var here = (castStartPoint ?? Transform).Position;
        var target = _enemyTarget.GetCurrentTargetPosition();
        bool isBlocked = World.Physics.Ray(here.Flat(), (target - here).Flat(), Vector3.Distance(here, target), mask, out _);
        // The setting turns the answer round: a blocked way holds when it is false, a clear way
        // when it is true.
        return isBlocked != _noObstacle;
    }
}
