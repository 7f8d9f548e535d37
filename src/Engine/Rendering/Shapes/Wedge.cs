/*
 * Builds a ramp from eight corners, as five faces or six, and mixes the share of its front edge
 * into the mesh key.
 */
namespace Drellix.Engine.Rendering.Shapes;

/// <summary>A ramp: full height at the back, down to the front edge.</summary>
public sealed class Wedge : Shape
{
    [Setting("Height of the front edge as a share of the height.")] public float Front { get; set; }

    protected override void AddSettings(ref ulong key) => Mix(ref key, Front);

    protected override void Build(MeshBuilder builder)
    {
        var (x, y, z) = (Size.X / 2, Size.Y / 2, Size.Z / 2);
        float front = -y + Size.Y * Front;
        // A point inside the solid even at Front 0, where the centre of the box would lie on the
        // slope itself.
        var middle = new Vector3(0, -y * 0.5f, -z * 0.3f);
        Vector3 a = new(-x, -y, -z), b = new(x, -y, -z), c = new(x, -y, z), d = new(-x, -y, z);
        Vector3 e = new(-x, y, -z), f = new(x, y, -z), g = new(x, front, z), h = new(-x, front, z);
        builder.Face(middle, e, f, g, h);
        builder.Face(middle, a, b, f, e);
        builder.Face(middle, b, c, g, f);
        builder.Face(middle, a, d, h, e);
        builder.Face(middle, a, b, c, d);
        // At Front 0, g and h fall on c and d, so this face would have no area.
        if (Front > 0) builder.Face(middle, d, c, g, h);
    }
}
