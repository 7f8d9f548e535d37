namespace Drellix.Game.Battle.Squad;

/// <summary>Moves and turns the squad's object by what it is told.</summary>
[Coming]
public abstract class BaseRigidbodyMovement : Component
{
    /// <summary>Below it the body keeps its heading, in squared world units a second.</summary>
    const float LeastSpeed = 0.1f;

    [Setting("Faces the way.", Required = true)] protected Transform rotateBody;
    [Inject] readonly SquadStats _squad;

    protected Vector2 _movementVector;
    protected IMovementStrategy _movementStrategy;

    /// <summary>Holds the squad where it is, also against pushes.</summary>
    public bool DisableMove { get; set; }

    /// <param name="input">The stick: 1 is full speed.</param>
    public void SetMoveVector(Vector2 input) => _movementVector = input * _squad.CurrentTotalStats.movementSpeed.Value;

    public void SetMovementStrategy(IMovementStrategy strategy) => _movementStrategy = strategy;

    /// <summary>One physics step.</summary>
    protected void Move()
    {
        if (_movementVector.LengthSquared() > LeastSpeed) rotateBody.Rotation = Heading.OfVehicle(_movementVector);
        var next = _movementStrategy.ComputeNextMovement(_movementVector, GameTime.StepLength);
        if (!DisableMove) Transform.Position = next.At(0);
    }
}
