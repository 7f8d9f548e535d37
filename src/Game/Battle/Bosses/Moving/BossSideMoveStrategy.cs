namespace Drellix.Game.Battle.Bosses;

/// <summary>Drives to and fro between places at the top and at the bottom of the arena, around what stands there, and rests at each.</summary>
public sealed class BossSideMoveStrategy : ABaseAgentMoveStrategy
{
    /// <summary>World units at which it has arrived.</summary>
    const float Near = 3;

    [Setting] MoveArea _area;
    [Setting("At the top.", Required = true)] Transform[] _topPoint = [];
    [Setting("At the bottom.", Required = true)] Transform[] _bottomPoint = [];
    [Setting("Seconds at a place.")] float _minRestTime = 1, _maxRestTime = 3;

    Vector3 _destination;
    float _rest;

    public override void OnExecute()
    {
        base.OnExecute();
        Leave();
    }

    public override Vector2 ComputeNextMovement(float deltaTime)
    {
        if (Vector2.Distance(Here.Flat(), _destination.Flat()) >= Near) return Follow(AEnemyAnimator.MOVE_VALUE_WALK);
        _rest -= deltaTime;
        if (_rest <= 0)
        {
            Leave();
            return Follow(AEnemyAnimator.MOVE_VALUE_WALK);
        }
        ActiveAgent(false);
        _animator?.SetMovement(AEnemyAnimator.MOVE_VALUE_IDLE);
        return Here.Flat();
    }

    void Leave()
    {
        _rest = World.Random.Range(_minRestTime, _maxRestTime);
        _destination = World.Random.Pick(_area.IsOnTopSide(Here) ? _bottomPoint : _topPoint).Position;
        _agent.Teleport(Here);
        ActiveAgent(true);
        SetAgentDestination(_destination);
    }
}
