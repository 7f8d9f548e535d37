namespace Drellix.Game.Battle.Bosses;

/// <summary>Wanders in its area, with rests.</summary>
public sealed class Boss75TankMoveStrategy : TankMoveWithSoundStrategy;

/// <summary>Drives to a place, and stops near it.</summary>
public sealed class Boss75TankMoveToPointStrategy : AStraightMoveStrategy
{
    /// <summary>World units from the place, and degrees by which it may look past it.</summary>
    const float Near = 1, Close = 1;

    [Setting(Required = true)] Transform _pointToMove;
    [Setting("It drives off.")] Calls _onStartMove = new();
    [Setting("It is there.")] Calls _onMoveEnd = new();

    bool _startMove, _isMoving;

    public override bool IsMoving => _isMoving;

    public override void OnExecute()
    {
        _startMove = false;
        _isMoving = true;
    }

    public override Vector2 ComputeNextMovement(float deltaTime)
    {
        var way = _pointToMove.Position.Flat() - Here;
        if (!_isMoving) return Stand();
        if (way.Length() <= Near)
        {
            _isMoving = false;
            _onMoveEnd.Run();
            return Stand();
        }
        if (Vectors.AngleBetween(_base.RotateBody.Forward.Flat(), way) > Close) return Stand();
        if (!_startMove) _onStartMove.Run();
        _startMove = true;
        return Go(way.Normal() * MathF.Min(way.Length(), TableSpeed * deltaTime), AEnemyAnimator.MOVE_VALUE_WALK);
    }

    public override Quaternion ComputeNextRotation(float deltaTime)
    {
        var way = _pointToMove.Position.Flat() - Here;
        return _isMoving && way.Length() > Near ? Heading.OfUnit(way.At(0)) : _base.RotateBody.Rotation;
    }
}

/// <summary>Creeps after the squad for as long as it looks at it. It drives where its hull looks.</summary>
public sealed class Boss75TankMoveTowardPlayerStrategy : AStraightMoveStrategy
{
    [Setting("Degrees by which it may look past the squad.")] float _acceptableAngle = 10;
    [Setting("Factor on the speed of its table.")] float _speedMultiply = 0.3f;
    [Inject] readonly PlayerTransform _playerTransform;

    Vector2 WayToSquad => _playerTransform.GetPosition.Flat() - Here;

    public override Vector2 ComputeNextMovement(float deltaTime)
    {
        var ahead = _base.RotateBody.Forward.Flat().Normal();
        if (Vectors.AngleBetween(ahead, WayToSquad) > _acceptableAngle) return Stand();
        return Go(ahead * (TableSpeed * _speedMultiply * deltaTime), AEnemyAnimator.MOVE_VALUE_WALK);
    }

    /// <summary>On top of the squad it keeps its heading.</summary>
    public override Quaternion ComputeNextRotation(float deltaTime) =>
        WayToSquad.Length() > 0.01f ? Heading.OfUnit(WayToSquad.At(0)) : _base.RotateBody.Rotation;
}
