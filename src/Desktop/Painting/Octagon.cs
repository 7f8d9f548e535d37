namespace Drellix.Desktop.Painting;

/// <summary>
/// A box whose corners are cut off at 45 degrees, y up: close to every plate and disc, with few sides. It is kept as how far it
/// reaches to each of its eight sides; <see cref="RightTop"/> is the most of x + y, <see cref="LeftTop"/> that of y - x, and so on.
/// </summary>
public readonly record struct Octagon(float Left, float Right, float Foot, float Top, float LeftTop, float RightTop, float RightFoot, float LeftFoot)
{
    public const int Corners = 8;

    public bool IsEmpty => Left >= Right || Foot >= Top || LeftTop + RightFoot <= 0 || RightTop + LeftFoot <= 0;

    public static Octagon Box(Vector2 min, Vector2 max) =>
        new(min.X, max.X, min.Y, max.Y, max.Y - min.X, max.X + max.Y, max.X - min.Y, -min.X - min.Y);

    /// <summary>Clockwise from the left end of the upper side.</summary>
    public Vector2 Corner(int i) => (i % Corners) switch
    {
        0 => new Vector2(Top - LeftTop, Top),
        1 => new Vector2(RightTop - Top, Top),
        2 => new Vector2(Right, RightTop - Right),
        3 => new Vector2(Right, Right - RightFoot),
        4 => new Vector2(RightFoot + Foot, Foot),
        5 => new Vector2(-LeftFoot - Foot, Foot),
        6 => new Vector2(Left, -LeftFoot - Left),
        _ => new Vector2(Left, LeftTop + Left),
    };

    /// <param name="cuts">How much of x + y each corner loses: upper left, upper right, lower right, lower left.</param>
    public Octagon WithoutCorners(Vector4 cuts) =>
        (this with { LeftTop = LeftTop - cuts.X, RightTop = RightTop - cuts.Y, RightFoot = RightFoot - cuts.Z, LeftFoot = LeftFoot - cuts.W }).Tight();

    public Octagon And(in Octagon other) => new Octagon(MathF.Max(Left, other.Left), MathF.Min(Right, other.Right),
        MathF.Max(Foot, other.Foot), MathF.Min(Top, other.Top), MathF.Min(LeftTop, other.LeftTop), MathF.Min(RightTop, other.RightTop),
        MathF.Min(RightFoot, other.RightFoot), MathF.Min(LeftFoot, other.LeftFoot)).Tight();

    /// <summary>The same area with every side as far in as the others allow, so that no side is longer than it shows.</summary>
    Octagon Tight()
    {
        float left = MathF.Max(Left, -(LeftTop + LeftFoot) / 2), right = MathF.Min(Right, (RightTop + RightFoot) / 2);
        float foot = MathF.Max(Foot, -(LeftFoot + RightFoot) / 2), top = MathF.Min(Top, (LeftTop + RightTop) / 2);
        return new Octagon(left, right, foot, top, MathF.Min(LeftTop, top - left), MathF.Min(RightTop, right + top),
            MathF.Min(RightFoot, right - foot), MathF.Min(LeftFoot, -left - foot));
    }
}
