namespace Drellix.Engine.Rendering.Shapes;

/// <summary>Flat ground of uneven triangles in slightly different tones; its width and depth are its size.</summary>
public sealed class Mosaic : Shape
{
    [Setting("Length of a side of the triangles in world units.")] public float Cell { get; set; } = 1.7f;

    [Setting("How much the tones differ, as a share.")] public float Vary { get; set; } = 0.035f;

    [Setting("Share of the ground that takes the second colour, in patches.")] public float Patches { get; set; } = 0.25f;

    [Setting("Another number makes another pattern.")] public int Seed { get; set; } = 1;

    protected override void AddSettings(ref ulong key)
    {
        Mix(ref key, Cell);
        Mix(ref key, Vary);
        Mix(ref key, Patches);
        Mix(ref key, Seed);
    }

    protected override void Build(MeshBuilder builder)
    {
        int columns = Math.Clamp((int)MathF.Ceiling(Size.X / Cell), 1, 200), rows = Math.Clamp((int)MathF.Ceiling(Size.Z / Cell), 1, 400);
        var scatter = new Scatter((uint)Seed);
        var corners = new Vector3[(columns + 1) * (rows + 1)];
        for (int row = 0; row <= rows; row++)
            for (int column = 0; column <= columns; column++)
            {
                // The rim stays straight, so that fields can join.
                float x = column + (column == 0 || column == columns ? 0 : scatter.Range(-0.27f, 0.27f));
                float z = row + (row == 0 || row == rows ? 0 : scatter.Range(-0.27f, 0.27f));
                corners[row * (columns + 1) + column] = new Vector3((x / columns - 0.5f) * Size.X, 0, (z / rows - 0.5f) * Size.Z);
            }
        for (int row = 0; row < rows; row++)
            for (int column = 0; column < columns; column++)
            {
                int at = row * (columns + 1) + column;
                var (a, b, c, d) = (corners[at], corners[at + 1], corners[at + columns + 2], corners[at + columns + 1]);
                if ((row + column) % 2 == 0)
                {
                    Add(builder, scatter, a, b, c);
                    Add(builder, scatter, a, c, d);
                }
                else
                {
                    Add(builder, scatter, a, b, d);
                    Add(builder, scatter, b, c, d);
                }
            }
    }

    void Add(MeshBuilder builder, Scatter scatter, Vector3 a, Vector3 b, Vector3 c)
    {
        var middle = (a + b + c) / 3;
        float wave = MathF.Sin(middle.X * 0.31f + Seed) * MathF.Sin(middle.Z * 0.23f + Seed * 2) + MathF.Sin(middle.X * 0.13f - middle.Z * 0.17f) * 0.6f;
        var tone = wave > 1 - Patches * 2 ? Colour.Foot : Colour.Top;
        builder.Paint = tone.Times(1 + scatter.Range(-Vary, Vary));
        builder.Face(middle - Vector3.UnitY, a, b, c);
    }
}
