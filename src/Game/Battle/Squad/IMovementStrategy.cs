namespace Drellix.Game.Battle.Squad;

/// <summary>How the ground answers to the stick.</summary>
public interface IMovementStrategy
{
    /// <param name="movementVector">World units a second.</param>
    /// <returns>The next place on the map.</returns>
    Vector2 ComputeNextMovement(Vector2 movementVector, float deltaTime);
}

public sealed class PlayerMoveStrategy(Transform linkedTransform) : IMovementStrategy
{
    public Vector2 ComputeNextMovement(Vector2 movementVector, float deltaTime) => linkedTransform.Position.Flat() + movementVector * deltaTime;
}
