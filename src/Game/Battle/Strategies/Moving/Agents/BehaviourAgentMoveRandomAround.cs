namespace Drellix.Game.Battle.Strategies;

/// <summary>Strolls around its post, with rests.</summary>
public sealed class BehaviourAgentMoveRandomAround : BehaviourBaseAgentMoveStrategy
{
    const float NearSquared = 0.1f;

    /// <summary>Seconds without a step after which a place counts as out of reach.</summary>
    const float Patience = 0.6f;

    /// <summary>World units between a place and the next trap: he is half a unit wide, and stops a little beside it.</summary>
    const float Room = 0.8f;

    /// <summary>Places that are tried for a safe one.</summary>
    const int Tries = 8;

    [Setting("World units.")] float _moveRandomRange = 5;
    [Setting("Seconds.")] float _minRestTime = 1;
    [Setting("Seconds.")] float _maxRestTime = 3;

    Vector3 _post, _currentDestination;
    float _restTime, _countRestTime, _standing;

    public override bool IsMoving => _countRestTime >= _restTime;

    protected override void TakeOver()
    {
        base.TakeOver();
        _post = Here;
        _countRestTime = _restTime;
        ChooseDestination();
    }

    protected override Vector2 Next(float deltaTime)
    {
        _standing = _agent.Velocity.HasDirection() ? 0 : _standing + deltaTime;
        if (Vector2.DistanceSquared(Here.Flat(), _currentDestination.Flat()) >= NearSquared && _standing < Patience)
            return Follow(AEnemyAnimator.MOVE_VALUE_WALK);
        _countRestTime -= deltaTime;
        if (_countRestTime > 0)
        {
            ActiveAgent(false);
            _animator?.SetMovement(AEnemyAnimator.MOVE_VALUE_IDLE);
            return Here.Flat();
        }
        ChooseDestination();
        _countRestTime = _restTime;
        return Follow(AEnemyAnimator.MOVE_VALUE_WALK);
    }

    void ChooseDestination()
    {
        _standing = 0;
        _restTime = World.Random.Range(_minRestTime, _maxRestTime);
        _currentDestination = FindPlace();
        _agent.Teleport(Here);
        SetAgentDestination(_currentDestination);
    }

    /// <summary>Nobody strolls into a trap. Where all is full of them, he stays at his post.</summary>
    Vector3 FindPlace()
    {
        for (int i = 0; i < Tries; i++)
        {
            var place = _post + (World.Random.InDisc() * _moveRandomRange).At(0);
            place = World.Paths.Nearest(place)?.Position ?? place;
            if (IsSafe(place.Flat())) return place;
        }
        return _post;
    }

    bool IsSafe(Vector2 place)
    {
        foreach (var trap in World.Part<List<BeatingHazard>>())
            if (trap.Strikes(place, Room)) return false;
        return true;
    }
}
