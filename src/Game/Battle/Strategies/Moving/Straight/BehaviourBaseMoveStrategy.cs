/*
 * Moves a unit in a straight line to a goal that the derived classes supply. Both hand a flat
 * position to GoTo, which turns it into a step at the table's speed. One refreshes the goal on a
 * countdown of calls, the other fixes it in OnExecute and reports arrival through IsMoving.
 */
namespace Drellix.Game.Battle.Strategies;

/// <summary>Leads a unit straight to a goal.</summary>
public abstract class BehaviourBaseMoveStrategy : AStraightMoveStrategy
{
    /// <summary>
    /// Compared with squared distances, so it means about 0.32 world units.
    /// </summary>
    protected const float NearSquared = 0.1f;

    [Setting("Factor on the speed of the unit's table.")] float _speedMultiply = 1;

    protected Vector2 GoTo(Vector2 goal, int gait = AEnemyAnimator.MOVE_VALUE_RUN) =>
        Go(Vectors.Toward(Here, goal, TableSpeed * _speedMultiply * GameTime.StepLength) - Here, gait);
}

/// <summary>Runs after the target, and looks where it is every few steps.</summary>
public sealed class BehaviourFollowPlayer : BehaviourBaseMoveStrategy
{
    [Setting("Physics steps between two looks.")] int _framePerCalculate = 30;
    [Inject] readonly IEnemyTarget _enemyTarget;

    Vector2 _currentDestination;
    int _frameCount;

    public override Vector2 ComputeNextMovement(float deltaTime)
    {
        // The count starts at 0, so the first call looks at once; with 30, the next look comes 30
        // calls later.
        _frameCount--;
        if (_frameCount <= 0)
        {
            _frameCount = _framePerCalculate;
            _currentDestination = _enemyTarget.GetCurrentTargetPosition().Flat();
        }
        return GoTo(_currentDestination);
    }
}

/// <summary>Runs to where the target was at the start.</summary>
public sealed class BehaviourGoToLastSeenPosition : BehaviourBaseMoveStrategy
{
    [Inject] readonly IEnemyTarget _enemyTarget;

    Vector2 _cacheTarget;

    public override bool IsMoving => Vector2.DistanceSquared(Here, _cacheTarget) >= NearSquared;

    public override void OnExecute() => _cacheTarget = _enemyTarget.GetCurrentTargetPosition().Flat();

    public override Vector2 ComputeNextMovement(float deltaTime) => GoTo(_cacheTarget);
}
