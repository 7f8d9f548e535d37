namespace Drellix.Game.Battle.Strategies;

/// <summary>Moves an actor by its strategy while somebody else says so, outside its script.</summary>
[Partner]
public sealed class EnemyMovementNonAction : Component
{
    [Setting("Turns to where the actor goes.")] Transform rotateBody;
    [Setting] Body _rigidbody2D;
    [Setting("Shares of the angle that is left, a second.")] float rotationSpeed = 10;
    [Setting] AEnemyMoveStrategy _movementStrategy;

    bool _isRunning;

    public void Execute() => _isRunning = true;

    public void End()
    {
        if (_isRunning) _movementStrategy.Clear();
        _isRunning = false;
    }

    protected override void OnStarted() => _movementStrategy.Init();

    protected override void OnDisabled() => End();

    protected override void OnStep()
    {
        if (!_isRunning) return;
        _rigidbody2D.MoveTo(_movementStrategy.ComputeNextMovement(GameTime.StepLength));
        var facing = _movementStrategy.ComputeNextRotation(GameTime.StepLength);
        rotateBody.Rotation = Quaternion.Slerp(rotateBody.Rotation, facing, MathF.Min(1, rotationSpeed * GameTime.StepLength));
    }
}
