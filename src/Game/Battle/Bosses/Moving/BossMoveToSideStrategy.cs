/*
 * Drives to the middle of the left or right side, whichever is nearer when the run starts, and
 * then turns to face inward. OnExecute fixes the target and the inward direction;
 * ComputeNextMovement steps toward the target and switches the heading once it is within 0.1
 * units. IsMoving ends only when place and rotation both fit.
 */
namespace Drellix.Game.Battle.Bosses;

/// <summary>Drives to the middle of the nearer side, and turns there to look across the arena.</summary>
public sealed class BossMoveToSideStrategy : AStraightMoveStrategy
{
    /// <summary>See <see cref="Rotations.AreNear"/>.</summary>
    const float Close = 0.0001f;

    [Setting] MoveArea _moveArea;
    [Setting("Its look, which turns.", Required = true)] Transform _rotateBody;

    Vector2 _target, _across;

    public override bool IsMoving => !IsThere || !Rotations.AreNear(_rotateBody.Rotation, Heading.OfUnit(_across.At(0)), Close);

    bool IsThere => Vector2.Distance(Here, _target) < 0.1f;

    public override void OnExecute()
    {
        // With limits of -10 and 10 the middle is 0; a boss at exactly 0 goes right, as the
        // comparison is strict.
        bool isLeft = Here.X < (_moveArea.Min.X + _moveArea.Max.X) / 2;
        _target = new Vector2(isLeft ? _moveArea.Min.X : _moveArea.Max.X, (_moveArea.Min.Y + _moveArea.Max.Y) / 2);
        _across = isLeft ? Vector2.UnitX : -Vector2.UnitX;
    }

    public override Vector2 ComputeNextMovement(float deltaTime)
    {
        if (!IsThere) return Go(Vectors.Toward(Here, _target, TableSpeed * deltaTime) - Here);
        _direction = _across;
        return Stand();
    }
}
