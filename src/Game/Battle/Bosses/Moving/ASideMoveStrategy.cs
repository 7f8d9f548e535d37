namespace Drellix.Game.Battle.Bosses;

/// <summary>Runs to the left and to the right only, and never turns. An heir says where to.</summary>
public abstract class ASideMoveStrategy : AEnemyMoveStrategy
{
    /// <summary>World units at which it has arrived.</summary>
    protected const float Near = 0.1f;

    [Setting("Its table has the speed.")] BaseEnemy _baseEnemy;
    [Setting("Its look stands still.")] Transform? _moveBody;
    [Setting] AEnemyAnimator _animator;

    bool _isMoving;

    public sealed override bool IsMoving => _isMoving;

    protected Vector2 Here => _baseEnemy.Transform.Position.Flat();

    /// <summary>Share of the speed of its table.</summary>
    protected virtual float Share => 1;

    /// <summary>Its goal on the x axis.</summary>
    protected abstract float Goal { get; }

    public override void OnExecute()
    {
        _isMoving = true;
        _animator.SetMovement(AEnemyAnimator.MOVE_VALUE_RUN);
    }

    public override Vector2 ComputeNextMovement(float deltaTime) =>
        Here with { X = Vectors.Toward(Here.X, Goal, _baseEnemy.GetEnemyRecord().MovementSpeed * Share * deltaTime) };

    public sealed override Quaternion ComputeNextRotation(float deltaTime) => (_moveBody ?? Transform).Rotation;

    public override void Clear() => Stop();

    protected void Stop()
    {
        _isMoving = false;
        _animator.SetMovement(AEnemyAnimator.MOVE_VALUE_IDLE);
    }
}
