/*
 * Runs a dash that advances whenever its driver asks for the next place; it returns places and
 * rotations and does not move the body itself. OnExecute starts it, and ComputeNextMovement lets
 * the subclass aim, then waits on the lane or steps along _facing until HasArrived leads to Clear.
 * Subclasses set the end of the way with GoTo, tell when it is reached, and may steer by changing
 * _facing in Aim.
 */
namespace Drellix.Game.Battle.Bosses;

/// <summary>Runs fast. With a lane it stands still at first, while the lane shows its way.</summary>
public abstract class ADashMoveStrategy : AEnemyMoveStrategy
{
    [Setting("What moves.", Required = true)] Transform _moveBody;
    [Setting("Looks where it goes.", Required = true)] Transform _rotateBody;
    [Setting] AEnemyAnimator _animator;
    [Setting("Its gait.")] int _animationMove = AEnemyAnimator.MOVE_VALUE_RUN;
    [Setting("World units a second.")] protected float _movementSpeed = 20;
    [Setting("It stays inside.")] RectanglePath? _limit;
    [Setting("Shows its way before it runs.")] GroundLane? _lane;
    [Setting("World units by which the lane leads on past the end of its way: half of its own length shows all that it runs over.")] float _further;
    [Setting("Seconds from the lane to the run.")] float _warning = 0.8f;
    [Setting("Shown while it runs, such as what hurts whoever it meets.")] SceneObject? _rush;
    [Setting("What happens as it runs off.")] Calls _onRun = new();

    protected Quaternion _facing;
    float _wait;
    bool _isMoving;

    public sealed override bool IsMoving => _isMoving;

    protected Vector2 Here => _moveBody.Position.Flat();

    /// <summary>
    /// Flattened to the ground and brought back to length one, so a tilt of the body does not slow
    /// the run.
    /// </summary>
    protected Vector2 Ahead => Vector3.Transform(Vector3.UnitZ, _facing).Flat().Normal();

    /// <summary>The end of its way.</summary>
    protected Vector2 Goal { get; private set; }

    public override void OnExecute()
    {
        _isMoving = true;
        _wait = _lane is null ? 0 : _warning;
        // Ahead depends on this, so an override has to call the base method before it works out
        // its way.
        _facing = _rotateBody.Rotation;
        if (_wait <= 0) RunOff();
    }

    public sealed override Vector2 ComputeNextMovement(float deltaTime)
    {
        if (!_isMoving) return Here;
        Aim(deltaTime);
        if (_wait > 0)
        {
            // The step in which the wait runs out still stands; the first move comes with the next
            // call.
            WaitOnLane(deltaTime);
            return Here;
        }
        _animator.SetMovement(_animationMove);
        // Arrival is tested before the step is added, so a run may end up to one step beyond its
        // goal.
        if (!HasArrived) return Here + Ahead * (Speed * deltaTime);
        Clear();
        return Here;
    }

    public sealed override Quaternion ComputeNextRotation(float deltaTime) => _facing;

    public override void Clear()
    {
        _isMoving = false;
        _lane?.Hide();
        _rush?.Hide();
        _animator.SetMovement(AEnemyAnimator.MOVE_VALUE_IDLE);
    }

    protected void GoTo(Vector2 place) => Goal = _limit is null ? place : _limit.Clamp(place);

    protected virtual float Speed => _movementSpeed;

    protected abstract bool HasArrived { get; }

    /// <summary>In each step, also while it waits.</summary>
    protected virtual void Aim(float deltaTime)
    {
    }

    void WaitOnLane(float deltaTime)
    {
        // Laid anew in each step, because Aim may have moved the goal since the last.
        _lane?.Lay(Here, Goal + (Goal - Here).Normal() * _further);
        _wait -= deltaTime;
        if (_wait <= 0) RunOff();
    }

    void RunOff()
    {
        _lane?.Hide();
        _rush?.Show();
        _onRun.Run();
    }
}
