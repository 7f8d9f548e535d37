namespace Drellix.Engine.Physics;

/// <summary>What one side hears of two colliders that touch.</summary>
/// <param name="Own">The collider of the side that hears.</param>
/// <param name="Normal">Towards the own collider, from the first moment of the contact.</param>
public readonly record struct Contact(Collider Own, Collider Other, Vector2 Normal);
