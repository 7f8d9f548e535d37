/*
 * Keeps the convex pieces split from its corners until Points is assigned anew; changing the array
 * in place leaves them as they were.
 */
namespace Drellix.Engine.Physics;

/// <summary>Any closed outline, hollows included.</summary>
public sealed class PolygonCollider : Collider
{
    Vector2[][]? _pieces;

    [Setting("The corners in order, in the object's own plane.")]
    public Vector2[] Points
    {
        get;
        set
        {
            field = value;
            _pieces = null;
            Touch();
        }
    } = [];

    private protected override Vector2[][] Outline => _pieces ??= Shapes.Outline.Split(Points);
}
