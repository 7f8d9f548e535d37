/*
 * Builds an upright cylinder, or a stump if the top differs from the foot, from rings listed from
 * foot to top. Build fixes the bevel and the number of sides once, and its local Ring uses that
 * same number each time, so corners of equal index lie above each other.
 */
namespace Drellix.Engine.Rendering.Shapes;

/// <summary>Stands along height; turn it by 90 about x to lay it forward, about z to lay it across.</summary>
public sealed class Cylinder : Shape
{
    [Setting("Number of its sides.")] public int Sides { get; set; } = 10;

    [Setting("Width of the top as a share of the foot.")] public float Top { get; set; } = 1;

    [Setting("Width of the bevels in world units; nothing takes a part of its width.")] public float? Bevel { get; set; }

    protected override void AddSettings(ref ulong key)
    {
        Mix(ref key, Sides);
        Mix(ref key, Top);
        Mix(ref key, Bevel ?? -1);
    }

    protected override void Build(MeshBuilder builder)
    {
        // The height limits the bevel, so that the upper bevel starts above the lower one: 1 wide
        // and 0.1 high, the default 0.07 is cut to 0.04, which puts the near rings at 0, 0.4, 0.6
        // and 1.
        float bevel = builder.Bevel(MathF.Min(Bevel ?? MathF.Min(Size.X, Size.Z) * 0.07f, Size.Y * 0.4f)), share = bevel / Size.Y;
        int sides = builder.Sides(Math.Clamp(Sides, 3, 32));
        if (bevel == 0) builder.Rings([Ring(0, 0), Ring(1, 0)]);
        else if (builder.IsNear) builder.Rings([Ring(0, bevel), Ring(share, 0), Ring(1 - share, 0), Ring(1, bevel)]);
        else builder.Rings([Ring(0, 0), Ring(1 - share, 0), Ring(1, bevel)]);

        Vector3[] Ring(float height, float inset)
        {
            var ring = new Vector3[sides];
            // The width runs evenly from 1 at the foot to Top; the floor keeps a ring from
            // shrinking to a point or turning over.
            float wide = 1 + (Top - 1) * height, x = MathF.Max(Size.X / 2 * wide - inset, 0.001f), z = MathF.Max(Size.Z / 2 * wide - inset, 0.001f);
            for (int i = 0; i < sides; i++)
            {
                var (sin, cos) = MathF.SinCos((i + 0.5f) * MathF.Tau / sides);
                ring[i] = new Vector3(cos * x, (height - 0.5f) * Size.Y, sin * z);
            }
            return ring;
        }
    }
}
