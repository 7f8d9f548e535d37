/*
 * Checks the two octagons a PlateShape gives: one inside it that can be filled plainly, and one
 * around it that holds all that is drawn. Distance works out how far a pixel is from the outline,
 * Contains whether an octagon holds it, and PixelsAround walks the middles of the pixels on and
 * around the plate.
 */
using Drellix.Desktop.Painting;

namespace Drellix.Desktop.Tests.Painting;

/// <summary>Plates of whole pixels, whose middles count.</summary>
public class PlateShapeTests
{
    /// <summary>
    /// The last number is the depth in one test and the margin in the other. A radius of half the
    /// size makes a disc. A depth of 12 is more than the 10 from edge to middle of the smallest
    /// plate, so no pixel may be left inside.
    /// </summary>
    public static TheoryData<Vector2, float, float, float> Plates => new()
    {
        { new Vector2(120, 120), 18, 24, 0.5f },
        { new Vector2(120, 80), 18, 24, 2.8f },
        { new Vector2(150, 150), 75, 0, 0.5f },
        { new Vector2(150, 150), 75, 0, 3.5f },
        { new Vector2(127, 23), 11.5f, 0, 0.5f },
        { new Vector2(60, 90), 0, 0, 0.5f },
        { new Vector2(20, 20), 10, 20, 12 },
    };

    [Theory]
    [MemberData(nameof(Plates))]
    public void The_plain_part_of_a_plate_touches_neither_its_edge_nor_its_border(Vector2 size, float radius, float cut, float depth)
    {
        var plate = new PlateShape(new Vector2(10, 20), size, radius, cut);
        var inside = plate.Inside(depth, 1);

        // One direction alone is checked: the inside may be smaller than it could be, but must not
        // reach closer to the edge than the depth. The 0.01 is for rounding.
        foreach (var pixel in PixelsAround(plate))
            if (Contains(inside, pixel)) Assert.True(Distance(plate, pixel) <= -depth + 0.01f, $"{pixel} is {Distance(plate, pixel)} away.");
    }

    [Theory]
    [MemberData(nameof(Plates))]
    public void All_of_a_plate_and_its_shadow_is_drawn(Vector2 size, float radius, float cut, float margin)
    {
        var plate = new PlateShape(new Vector2(10, 20), size, radius, cut);
        var outside = plate.Outside(margin, margin);

        // Here the octagon may be too large but must miss no pixel within the margin.
        foreach (var pixel in PixelsAround(plate))
            if (Distance(plate, pixel) < margin - 0.01f) Assert.True(Contains(outside, pixel), $"{pixel} is {Distance(plate, pixel)} away.");
    }

    [Fact]
    public void Most_of_a_disc_is_plain()
    {
        // An empty inside would pass the test of depths, so this one asks for a size. A regular
        // octagon fills about 90 percent of its circle; 85 leaves room for the depth of 0.5.
        var disc = new PlateShape(default, new Vector2(150), 75, 0);
        var inside = disc.Inside(0.5f, 1);

        int plain = PixelsAround(disc).Count(pixel => Contains(inside, pixel));

        Assert.InRange(plain, 0.85f * MathF.PI * 75 * 75, MathF.PI * 75 * 75);
    }

    static IEnumerable<Vector2> PixelsAround(PlateShape plate)
    {
        // From a whole corner, the half puts each step on the middle of a pixel. The 20 pixels
        // around exceed the largest margin, 12.
        for (float y = plate.Min.Y - 19.5f; y < plate.Max.Y + 20; y++)
            for (float x = plate.Min.X - 19.5f; x < plate.Max.X + 20; x++) yield return new Vector2(x, y);
    }

    /// <summary>
    /// Four straight limits and four diagonal ones, borders included: with RightTop at 100, (60,
    /// 40) is inside and (60, 41) is not.
    /// </summary>
    static bool Contains(in Octagon area, Vector2 at) =>
        !area.IsEmpty && at.X >= area.Left && at.X <= area.Right && at.Y >= area.Foot && at.Y <= area.Top
        && at.Y - at.X <= area.LeftTop && at.X + at.Y <= area.RightTop && at.X - at.Y <= area.RightFoot && -at.X - at.Y <= area.LeftFoot;

    /// <summary>From the outline, as the shader of plates sees it; less than 0 inside.</summary>
    static float Distance(in PlateShape plate, Vector2 at)
    {
        Vector2 p = at - plate.Middle, half = plate.Size / 2;
        // The corner where x and y are both above the middle is the one that is cut, so it is not
        // rounded as well.
        float radius = plate.Cut > 0 && p is { X: > 0, Y: > 0 } ? 0 : plate.Radius, soft = PlateShape.CutSoftness;
        var s = Vector2.Abs(p) - half + new Vector2(radius);
        // For a size of 120 and radius 18, the middle of the right edge has s = (18, -42), giving
        // 18 + 0 - 18 = 0; the middle of the plate has (-42, -42), giving 0 - 42 - 18 = -60.
        float d = Vector2.Max(s, default).Length() + MathF.Min(MathF.Max(s.X, s.Y), 0) - radius;
        if (plate.Cut == 0) return d;
        // The distance from the diagonal of the cut, 0.7071 being 1 / √2. Where it comes close to
        // d, h rounds the edge between the two, adding at most a quarter of the softness where
        // both are equal.
        float c = (p.X + p.Y - half.X - half.Y + plate.Cut) * 0.7071f, h = MathF.Max(soft - MathF.Abs(d - c), 0);
        return MathF.Max(d, c) + h * h / (4 * soft);
    }
}
