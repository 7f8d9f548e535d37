namespace Drellix.Engine.Rendering.Shapes;

/// <summary>A ball of few faces; made rough it is a rock.</summary>
public sealed class Ball : Shape
{
    [Setting("Number of its sides.")] public int Sides { get; set; } = 7;

    [Setting("How uneven it is, 0 to 1.")] public float Rough { get; set; }

    [Setting("Another number makes another rock.")] public int Seed { get; set; } = 1;

    protected override void AddSettings(ref ulong key)
    {
        Mix(ref key, Sides);
        Mix(ref key, Rough);
        Mix(ref key, Seed);
    }

    protected override void Build(MeshBuilder builder)
    {
        int sides = builder.Sides(Math.Clamp(Sides, 4, 24)), rows = Math.Max(3, (sides + 1) / 2);
        var scatter = new Scatter((uint)Seed);
        var rings = new Vector3[rows][];
        for (int row = 0; row < rows; row++)
        {
            // The first and last ring leave small flat ends in place of poles.
            float angle = MathF.PI * (0.14f + 0.72f * row / (rows - 1));
            var (wide, high) = MathF.SinCos(angle);
            rings[row] = new Vector3[sides];
            // Each ring is turned half a side against the one before, the way in which the faces between them are halved.
            for (int i = 0; i < sides; i++)
            {
                var (sin, cos) = MathF.SinCos((i - row * 0.5f) * MathF.Tau / sides);
                float reach = 1 + (scatter.Next() - 0.5f) * Rough;
                rings[row][i] = new Vector3(cos * wide * reach, -high / 0.905f * (1 + (scatter.Next() - 0.5f) * Rough * 0.4f), sin * wide * reach) * Size / 2;
            }
        }
        builder.Rings(Size.Y < MeshBuilder.Thinnest ? [Outline(rings, -Size.Y / 2), Outline(rings, Size.Y / 2)] : rings);
    }

    /// <summary>All that is seen of a flat one: its widest ring or, where two are equally wide, the points of both in turns.</summary>
    static Vector3[] Outline(Vector3[][] rings, float height)
    {
        int middle = rings.Length / 2;
        var points = rings.Length % 2 == 1 ? rings[middle] : rings[middle].Zip(rings[middle - 1]).SelectMany(static pair => new[] { pair.First, pair.Second });
        return [.. points.Select(point => point with { Y = height })];
    }
}
