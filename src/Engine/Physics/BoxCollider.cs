/*
 * Gives the base class a rectangle as one centred unit square, shared by all boxes, and each box's
 * own size as the stretch.
 */
namespace Drellix.Engine.Physics;

public sealed class BoxCollider : Collider
{
    static readonly Vector2[][] _square = [[new(-0.5f, -0.5f), new(0.5f, -0.5f), new(0.5f, 0.5f), new(-0.5f, 0.5f)]];

    [Setting("Width and length in world units.")]
    public Vector2 Size
    {
        get;
        set
        {
            // Writing an equal size skips Touch; the initial One bypasses this setter and goes
            // straight into the field.
            if (field == value) return;
            field = value;
            Touch();
        }
    } = Vector2.One;

    private protected override Vector2[][] Outline => _square;

    private protected override Vector2 Stretch => Size;
}
