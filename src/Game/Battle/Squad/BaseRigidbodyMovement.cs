namespace Drellix.Game.Battle.Squad;

/// <summary>Moves and turns the squad's object by what it is told.</summary>
public abstract class BaseRigidbodyMovement : Component
{
    /// <summary>Below it the body keeps its heading, in squared world units a second.</summary>
    const float LeastSpeed = 0.1f;

    /// <summary>How far the body may still look elsewhere when it starts to drive.</summary>
    const float FacingTolerance = 0.035f;

    [Setting("Faces the way.")] protected Transform rotateBody;
    [Setting("Degrees a second, where it does not snap.")] float rotationSpeed = 18;
    [Inject] readonly SquadStats _squad;

    protected Vector2 _movementVector;
    protected IMovementStrategy _movementStrategy;
    Quaternion _facingRotation;
    bool _disableSnap;

    /// <summary>Holds the squad where it is, also against pushes.</summary>
    public bool DisableMove { get; set; }

    /// <summary>Where its body looks on the map.</summary>
    public Vector2 Ahead => -rotateBody.Forward.Flat().Normal();

    bool IsFacing => !_disableSnap || Rotations.AreNear(rotateBody.Rotation, _facingRotation, FacingTolerance);

    /// <param name="input">The stick: 1 is full speed.</param>
    public void SetMoveVector(Vector2 input) =>
        _movementVector = input * DrellixConfig.RemoteConfig.GetPlayerSpeedMultiplier() * _squad.CurrentTotalStats.Speed;

    public void SetMovementStrategy(IMovementStrategy strategy) => _movementStrategy = strategy;

    /// <param name="snap">False: the body turns first, then it drives.</param>
    public void EnableSnapRotation(bool snap, float rotateSpeed)
    {
        _disableSnap = !snap;
        rotationSpeed = rotateSpeed;
    }

    /// <summary>Turns the body at once; it keeps the heading until it drives elsewhere.</summary>
    public void Face(Vector2 way)
    {
        _facingRotation = Heading.OfVehicle(way);
        rotateBody.Rotation = _facingRotation;
    }

    protected override void OnStarted() => _facingRotation = rotateBody.Rotation;

    /// <summary>One physics step.</summary>
    protected void Move()
    {
        if (_movementVector.LengthSquared() > LeastSpeed) _facingRotation = Heading.OfVehicle(_movementVector);
        rotateBody.Rotation = _disableSnap ? Rotations.Toward(rotateBody.Rotation, _facingRotation, rotationSpeed * GameTime.StepLength) : _facingRotation;
        var next = _movementStrategy.ComputeNextMovement(_movementVector, GameTime.StepLength);
        if (!DisableMove && IsFacing) Transform.Position = next.At(0);
    }
}
