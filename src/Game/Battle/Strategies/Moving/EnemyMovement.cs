namespace Drellix.Game.Battle.Strategies;

/// <summary>Moves an actor by its strategy while the trigger holds, until the stop does.</summary>
public class EnemyMovement : AConditionalAction
{
    [Setting("Turns to where the actor goes.")] Transform rotateBody;
    [Setting] Body _rigidbody2D;
    [Setting("Degrees a second.")] float _rotationSpeed = 200;
    [Setting] AEnemyMoveStrategy _movementStrategy;

    bool _hasBegun;

    public override bool IsEndless => !HasStop;

    /// <summary>Its run has begun, and is over.</summary>
    protected bool HasArrived => _hasBegun && !_movementStrategy.IsMoving;

    public override void Init(long id, SignalBus signalBus)
    {
        _movementStrategy.Init();
        base.Init(id, signalBus);
    }

    protected override void Step()
    {
        if (IsStopped)
        {
            End();
            return;
        }
        if (!_hasBegun)
        {
            _hasBegun = true;
            _movementStrategy.OnExecute();
        }
        if (IsTriggered) Move();
    }

    void Move()
    {
        var next = _movementStrategy.ComputeNextMovement(GameTime.StepLength);
        var facing = _movementStrategy.ComputeNextRotation(GameTime.StepLength);
        rotateBody.Rotation = Rotations.Toward(rotateBody.Rotation, facing, _rotationSpeed * GameTime.StepLength);
        _rigidbody2D.MoveTo(next);
    }

    protected override void OnStopped()
    {
        if (_hasBegun) _movementStrategy.Clear();
        _hasBegun = false;
    }
}
