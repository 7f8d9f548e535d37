/*
 * Builds a solid by setting one side outline at several places across the width and joining these
 * rings. Build takes two rings for sharp rims or four for bevelled ones, whose outermost pair
 * comes from Inset. HasDents and AddSettings tell the base class whether the outline is hollow
 * somewhere and what sets its mesh apart.
 */
namespace Drellix.Engine.Rendering.Shapes;

/// <summary>A side view given by its outline, as wide as its size says: hulls, cabins, windscreens.</summary>
public sealed class Profile : Shape
{
    [Setting("Outline seen from the side: forward and height, one after another. It must be seen whole from its middle.", Required = true)]
    public Vector2[] Points { get; set; } = [];

    [Setting("Width of the bevels in world units; nothing takes a part of the width.")] public float? Bevel { get; set; }

    protected override bool HasDents
    {
        get
        {
            bool bendsLeft = false, bendsRight = false;
            for (int i = 0; i < Points.Length; i++)
            {
                var (a, b, c) = (Points[i], Points[(i + 1) % Points.Length], Points[(i + 2) % Points.Length]);
                // Cross product of two successive sides, whose sign tells which way the corner
                // turns. The square 0 0, 1 0, 1 1, 0 1 gives 1 at each corner, so it has no dent.
                float bend = (b.X - a.X) * (c.Y - b.Y) - (b.Y - a.Y) * (c.X - b.X);
                bendsLeft |= bend > 1e-5f;
                bendsRight |= bend < -1e-5f;
            }
            return bendsLeft && bendsRight;
        }
    }

    protected override void AddSettings(ref ulong key)
    {
        foreach (var point in Points)
        {
            Mix(ref key, point.X);
            Mix(ref key, point.Y);
        }
        // -1 keeps an unset bevel apart from a bevel of 0.
        Mix(ref key, Bevel ?? -1);
    }

    protected override void Build(MeshBuilder builder)
    {
        if (Points.Length < 3) return;
        // Capped at 0.9 of half the width before the builder is asked, so that the two full
        // outlines stay apart: a width of 2 gives 0.12 when unset and 0.9 at most.
        float half = Size.X / 2, bevel = builder.Bevel(MathF.Min(Bevel ?? Size.X * 0.06f, half * 0.9f));
        if (bevel == 0)
        {
            builder.Rings([Ring(Points, -half), Ring(Points, half)]);
            return;
        }
        var inner = Inset(bevel);
        builder.Rings([Ring(inner, -half), Ring(Points, -half + bevel), Ring(Points, half - bevel), Ring(inner, half)]);
    }

    static Vector3[] Ring(Vector2[] outline, float x)
    {
        var ring = new Vector3[outline.Length];
        for (int i = 0; i < ring.Length; i++) ring[i] = new Vector3(x, outline[i].Y, outline[i].X);
        return ring;
    }

    /// <summary>The outline with every side moved inwards.</summary>
    Vector2[] Inset(float by)
    {
        int count = Points.Length;
        float area = 0;
        for (int i = 0; i < count; i++) area += Points[i].X * Points[(i + 1) % count].Y - Points[(i + 1) % count].X * Points[i].Y;
        // Makes the shift point inside whichever way round the outline is listed.
        float side = MathF.Sign(area);
        var inner = new Vector2[count];
        for (int i = 0; i < count; i++)
        {
            var before = (Points[i] - Points[(i + count - 1) % count]).Normal();
            var after = (Points[(i + 1) % count] - Points[i]).Normal();
            var inward = new Vector2(-before.Y - after.Y, before.X + after.X) * side;
            float length = inward.Length();
            // Sharper corners shift further so that their sides move by the full amount: at a
            // right angle the length is 1.41 and the shift 1.41 times as far. The floor of 0.35
            // limits this to about 2.9 times; where sides fold back on themselves the point stays.
            inner[i] = Points[i] + (length < 1e-4f ? default : inward / length * (by / MathF.Max(0.35f, length / 2)));
        }
        return inner;
    }
}
