/*
 * Sends a unit to the one of four inset corners that is farthest from the squad. Init works out
 * the corners and has to run before OnExecute, which picks one and keeps it for the whole trip,
 * even if the squad moves. The driver then asks for places and rotations, and arrival calls Clear,
 * which ends the gait but keeps the target.
 */
namespace Drellix.Game.Battle.Bosses;

public enum AimTarget { None = 0, AimPlayer = 1, AimDestination = 2 }

/// <summary>Goes to the corner of the arena that is farthest from the squad.</summary>
public sealed class FurthestPointMove : AEnemyMoveStrategy
{
    /// <summary>World units at which it has arrived.</summary>
    const float Near = 0.1f;

    [Setting("Its table has the speed.")] BaseEnemy _baseEnemy;
    [Setting("Turns.", Required = true)] Transform _moveBody;
    [Setting] AEnemyAnimator? _animator;
    [Setting("Opposite corners of the arena.", Required = true)] Transform _topLeft, _botRight;
    [Setting("World units from a corner, to both sides, to where it goes.")] float _inset = 10;
    [Setting("Its gait.")] int _indexAnimation = AEnemyAnimator.MOVE_VALUE_RUN;
    [Setting("Factor on the speed of its table.")] float _speedMultiply = 1;
    [Setting("Where it looks meanwhile.")] AimTarget _aim;
    [Inject] readonly PlayerTransform _playerTransform;

    readonly Vector2[] _checkPoint = new Vector2[4];
    Vector2 _target;
    bool _isMoving;

    public override bool IsMoving => _isMoving;

    Vector2 Here => _baseEnemy.Transform.Position.Flat();

    public override void Init()
    {
        Vector2 first = _topLeft.Position.Flat(), last = _botRight.Position.Flat();
        // The signs point from one corner to the other, so the inset goes inwards whichever way
        // the two lie. Corners (-20, 30) and (20, -30) with an inset of 10 become (-10, 20) and
        // (10, -20).
        var inward = new Vector2(MathF.Sign(last.X - first.X), MathF.Sign(last.Y - first.Y)) * _inset;
        first += inward;
        last -= inward;
        _checkPoint[0] = first;
        _checkPoint[1] = new Vector2(last.X, first.Y);
        _checkPoint[2] = new Vector2(first.X, last.Y);
        _checkPoint[3] = last;
    }

    public override void OnExecute()
    {
        var squad = _playerTransform.GetPosition.Flat();
        // Squares give the same order as distances; in a tie the first corner wins.
        _target = _checkPoint.MaxBy(corner => Vector2.DistanceSquared(corner, squad));
        _isMoving = Vector2.Distance(_target, Here) > Near;
        if (_isMoving) _animator?.SetMovement(_indexAnimation);
    }

    public override Vector2 ComputeNextMovement(float deltaTime)
    {
        if (_isMoving && Vector2.Distance(_target, Here) < Near) Clear();
        // Does not depend on _isMoving, so the last bit within Near is still closed after Clear.
        return Vectors.Toward(Here, _target, _baseEnemy.GetEnemyRecord().MovementSpeed * _speedMultiply * deltaTime);
    }

    public override Quaternion ComputeNextRotation(float deltaTime)
    {
        var way = _aim switch
        {
            AimTarget.AimPlayer => _playerTransform.GetPosition.Flat() - Here,
            AimTarget.AimDestination => _target - Here,
            _ => default,
        };
        // AimTarget.None yields a zero vector, which has no direction, so the body keeps its
        // rotation, as it does when the trip is over.
        return _isMoving && way.HasDirection() ? Heading.OfUnit(way.At(0)) : _moveBody.Rotation;
    }

    public override void Clear()
    {
        _isMoving = false;
        _animator?.SetMovement(AEnemyAnimator.MOVE_VALUE_IDLE);
    }
}
