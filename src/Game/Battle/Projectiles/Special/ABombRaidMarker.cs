namespace Drellix.Game.Battle.Projectiles;

/// <summary>Marks the places of a raid on the ground, and says where they are.</summary>
[Coming]
public abstract class ABombRaidMarker : Component
{
    public abstract Vector3[] GetPosition();
}
