/*
 * Builds a box as a stack of level rings from foot to top, handed to the builder in that order.
 * Build settles the bevel first and lets it decide how many rings there are; Ring then turns a
 * share of the height into corners, with taper and lean growing in step with that share. The rings
 * of one call get the same corner cut, so they all have four corners or all eight.
 */
namespace Drellix.Engine.Rendering.Shapes;

/// <summary>A box with bevelled edges; the bevels catch the light.</summary>
public sealed class Box : Shape
{
    [Setting("Width of the bevels in world units; nothing takes a part of the shortest side.")] public float? Bevel { get; set; }

    [Setting("Size of the top as a share of the foot, across and along.")] public Vector2 Taper { get; set; } = Vector2.One;

    [Setting("Moves the top, in world units across and along.")] public Vector2 Lean { get; set; }

    protected override void AddSettings(ref ulong key)
    {
        // Unset goes in as -1 to differ from 0: unset asks for 14 % of the shortest side, 0 for no
        // bevel.
        Mix(ref key, Bevel ?? -1);
        Mix(ref key, Taper.X);
        Mix(ref key, Taper.Y);
        Mix(ref key, Lean.X);
        Mix(ref key, Lean.Y);
    }

    protected override void Build(MeshBuilder builder)
    {
        // A box of 4 by 2 by 4 asks for 0.28 by default and for 0.9 at most, less than half its
        // shortest side, so cuts from opposite sides leave something between them.
        float shortest = MathF.Min(Size.X, MathF.Min(Size.Y, Size.Z)), bevel = builder.Bevel(MathF.Min(Bevel ?? shortest * 0.14f, shortest * 0.45f));
        if (bevel == 0)
        {
            builder.Rings([Ring(0, 0, 0), Ring(1, 0, 0)]);
            return;
        }
        float share = bevel / Size.Y;
        // Only from near are the foot and the upright edges bevelled too.
        if (builder.IsNear) builder.Rings([Ring(0, bevel, bevel), Ring(share, 0, bevel), Ring(1 - share, 0, bevel), Ring(1, bevel, bevel)]);
        else builder.Rings([Ring(0, 0, 0), Ring(1 - share, 0, 0), Ring(1, bevel, 0)]);
    }

    /// <param name="height">Share of the height.</param>
    /// <param name="inset">How much smaller it is on each side.</param>
    /// <param name="corner">Length cut off its corners.</param>
    Vector3[] Ring(float height, float inset, float corner)
    {
        float y = (height - 0.5f) * Size.Y;
        var half = new Vector2(Size.X, Size.Z) / 2 * Vector2.Lerp(Vector2.One, Taper, height) - new Vector2(inset);
        // Strong taper or inset could turn the ring inside out; this floor also keeps a wanted
        // corner cut above zero.
        half = Vector2.Max(half, new Vector2(0.001f));
        var at = Lean * height;
        corner = MathF.Min(corner, MathF.Min(half.X, half.Y) * 0.9f);
        if (corner <= 0) return [Point(-1, -1, 0, 0), Point(1, -1, 0, 0), Point(1, 1, 0, 0), Point(-1, 1, 0, 0)];
        return
        [
            Point(-1, -1, corner, 0), Point(1, -1, corner, 0), Point(1, -1, 0, corner), Point(1, 1, 0, corner),
            Point(1, 1, corner, 0), Point(-1, 1, corner, 0), Point(-1, 1, 0, corner), Point(-1, -1, 0, corner),
        ];

        Vector3 Point(int x, int z, float cutX, float cutZ) => new(at.X + x * (half.X - cutX), y, at.Y + z * (half.Y - cutZ));
    }
}
