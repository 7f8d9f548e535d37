/*
 * Builds a cone from one triangle per side, each between two neighbours of the foot ring and the
 * tip, and closes it with the ring itself as the foot. The origin, halfway up the axis, serves as
 * the inner point of each face.
 */
namespace Drellix.Engine.Rendering.Shapes;

/// <summary>Stands along height, its tip up.</summary>
public sealed class Cone : Shape
{
    [Setting("Number of its sides.")] public int Sides { get; set; } = 7;

    protected override void AddSettings(ref ulong key) => Mix(ref key, Sides);

    protected override void Build(MeshBuilder builder)
    {
        int sides = builder.Sides(Math.Clamp(Sides, 3, 32));
        var ring = new Vector3[sides];
        for (int i = 0; i < sides; i++)
        {
            // Half a step of turn lays flat sides along the axes: four sides put the corners at
            // 45, 135, 225 and 315 degrees.
            var (sin, cos) = MathF.SinCos((i + 0.5f) * MathF.Tau / sides);
            ring[i] = new Vector3(cos * Size.X / 2, -Size.Y / 2, sin * Size.Z / 2);
        }
        var tip = new Vector3(0, Size.Y / 2, 0);
        for (int i = 0; i < sides; i++) builder.Face(default, ring[i], ring[(i + 1) % sides], tip);
        builder.Face(default, ring);
    }
}
