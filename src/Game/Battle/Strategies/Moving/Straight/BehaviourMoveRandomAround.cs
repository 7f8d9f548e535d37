/*
 * Alternates between walking to a random place and resting there. OnExecute fixes the post;
 * ComputeNextMovement walks until the unit is near, counts the rest down, then draws the next
 * place and rest length together.
 */
namespace Drellix.Game.Battle.Strategies;

/// <summary>Strolls around its post, with rests.</summary>
public sealed class BehaviourMoveRandomAround : BehaviourBaseMoveStrategy
{
    [Setting("World units.")] float _moveRandomRange = 5;
    [Setting("Seconds.")] float _minRestTime = 1;
    [Setting("Seconds.")] float _maxRestTime = 3;

    Vector2 _post, _currentDestination;
    float _restTime, _countRestTime;

    public override bool IsMoving => _countRestTime >= _restTime;

    public override void OnExecute()
    {
        _post = Here;
        _countRestTime = _restTime;
        ChooseDestination();
    }

    public override Vector2 ComputeNextMovement(float deltaTime)
    {
        if (Vector2.DistanceSquared(Here, _currentDestination) < NearSquared)
        {
            _countRestTime -= deltaTime;
            if (_countRestTime > 0) return Stand();
            ChooseDestination();
            // Must follow ChooseDestination, which draws the new _restTime: while both are equal,
            // IsMoving holds until the next rest counts down.
            _countRestTime = _restTime;
        }
        return GoTo(_currentDestination, AEnemyAnimator.MOVE_VALUE_WALK);
    }

    void ChooseDestination()
    {
        _restTime = World.Random.Range(_minRestTime, _maxRestTime);
        _currentDestination = _post + World.Random.InDisc() * _moveRandomRange;
    }
}
