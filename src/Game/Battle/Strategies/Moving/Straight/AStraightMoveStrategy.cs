namespace Drellix.Game.Battle.Strategies;

/// <summary>Works out its places by itself, without a path agent.</summary>
public abstract class AStraightMoveStrategy : AEnemyMoveStrategy
{
    [Setting] protected BaseEnemy _base;
    [Setting] protected AEnemyAnimator? _animator;

    /// <summary>Where the unit last went to. It keeps facing there.</summary>
    protected Vector2 _direction = -Vector2.UnitY;

    protected virtual Vector2 Here => _base.Transform.Position.Flat();

    protected float TableSpeed => _base.GetEnemyRecord().MovementSpeed;

    public override Quaternion ComputeNextRotation(float deltaTime) => Heading.OfUnit(_direction.At(0));

    public override void Clear() => _animator?.SetMovement(AEnemyAnimator.MOVE_VALUE_IDLE);

    /// <param name="way">World units of this step.</param>
    protected Vector2 Go(Vector2 way, int gait = AEnemyAnimator.MOVE_VALUE_RUN)
    {
        _animator?.SetMovement(gait);
        if (way.HasDirection()) _direction = way;
        return Here + way;
    }

    protected Vector2 Stand()
    {
        _animator?.SetMovement(AEnemyAnimator.MOVE_VALUE_IDLE);
        return Here;
    }
}
