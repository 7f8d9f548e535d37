namespace Drellix.Game.App.Field.Shadows;

/// <summary>Stands with the collider on an object below a bullet and keeps it where the bullet is seen on the ground.</summary>
public sealed class ColliderProjector : GroundProjector
{
    protected override Transform? Seen => Transform.Parent;

    protected override Transform? Placed => Transform;
}
