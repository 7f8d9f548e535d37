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

/// <summary>Slippery ground: the speed follows the stick slowly.</summary>
public sealed class PlayerSlidingMoveStrategy(Transform linkedTransform, Vector2 movementVector) : IMovementStrategy
{
    /// <summary>Change of the speed in a physics step, in world units a second.</summary>
    const float LerpSpeed = 0.12f;

    Vector2 _cachedMovementVector = movementVector;

    public Vector2 ComputeNextMovement(Vector2 movementVector, float deltaTime)
    {
        _cachedMovementVector = Vectors.Toward(_cachedMovementVector, movementVector, LerpSpeed);
        return linkedTransform.Position.Flat() + _cachedMovementVector * deltaTime;
    }
}
