namespace Drellix.Engine.Paths;

/// <summary>A square of the path grid, as the answer to a search.</summary>
/// <param name="Position">Its middle.</param>
/// <param name="ClosestPoint">The point on it that lies nearest to the one asked for.</param>
public readonly record struct PathNode(Vector3 Position, Vector3 ClosestPoint);
