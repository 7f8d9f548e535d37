namespace Drellix.Engine.Physics;

/// <summary>What a ray or a moving shape met.</summary>
/// <param name="Normal">Towards the side that the cast came from.</param>
/// <param name="Distance">Along the way; 0 when it began inside.</param>
public readonly record struct CastHit(Collider Collider, Vector2 Point, Vector2 Normal, float Distance)
{
    public SceneObject Object => Collider.Object;
}
