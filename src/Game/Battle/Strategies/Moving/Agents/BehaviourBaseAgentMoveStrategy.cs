namespace Drellix.Game.Battle.Strategies;

/// <summary>
/// Leads a unit through its path agent, in turns with a brain and others of its kind: it takes the agent when it is asked to move, and
/// after a pause it begins anew from where the unit stands.
/// </summary>
public abstract class BehaviourBaseAgentMoveStrategy : ABaseAgentMoveStrategy
{
    const long Never = -2;

    long _lastStep = Never;

    /// <summary>It may have to wait for its turn. Until then the agent belongs to others.</summary>
    public sealed override void OnExecute() => _lastStep = Never;

    public sealed override Vector2 ComputeNextMovement(float deltaTime)
    {
        if (World.Time.Step > _lastStep + 1) TakeOver();
        _lastStep = World.Time.Step;
        return Next(deltaTime);
    }

    protected virtual void TakeOver() => base.OnExecute();

    protected abstract Vector2 Next(float deltaTime);
}

/// <summary>Runs after the target, and looks where it is every few steps.</summary>
public sealed class BehaviourAgentFollowPlayer : BehaviourBaseAgentMoveStrategy
{
    [Setting("Physics steps between two looks.")] int _framePerCalculate = 30;
    [Inject] readonly IEnemyTarget _enemyTarget;

    int _frameCount;

    protected override Vector2 Next(float deltaTime)
    {
        _frameCount--;
        if (_frameCount <= 0)
        {
            _frameCount = _framePerCalculate;
            SetAgentDestination(_enemyTarget.GetCurrentTargetPosition());
        }
        return Follow();
    }
}

/// <summary>Runs to where the target was at the start, and keeps watch there.</summary>
public sealed class BehaviourAgentGoToLastSeenPosition : BehaviourBaseAgentMoveStrategy
{
    const float NearSquared = 0.1f;

    [Inject] readonly IEnemyTarget _enemyTarget;

    Vector3 _cacheTarget;

    public override bool IsMoving => Vector3.DistanceSquared(Here, _cacheTarget) >= NearSquared;

    protected override void TakeOver()
    {
        base.TakeOver();
        _cacheTarget = _enemyTarget.GetCurrentTargetPosition();
        SetAgentDestination(_cacheTarget);
    }

    protected override Vector2 Next(float deltaTime) => Follow(_agent.Velocity.HasDirection() ? AEnemyAnimator.MOVE_VALUE_RUN : AEnemyAnimator.MOVE_VALUE_IDLE);
}
