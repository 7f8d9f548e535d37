namespace Drellix.Desktop.Painting;

/// <summary>The outline of a plate, in units of its node, y up: three round corners, and one that is cut if there is a cut.</summary>
public readonly record struct PlateShape(Vector2 Min, Vector2 Size, float Radius, float Cut)
{
    /// <summary>The ends of a cut are softened over so many canvas units along each side; the other is the distance between the two lines there.</summary>
    public const float CutEnds = 8, CutSoftness = CutEnds * 0.7071f;

    /// <summary>Of a square with sides of 1, and how far the sides of an octagon are from its middle if its corners are 1 away.</summary>
    const float Diagonal = 1.4142f, OctagonSides = 0.924f;

    public Vector2 Max => Min + Size;

    public Vector2 Middle => Min + Size / 2;

    /// <summary>Covers whatever is less than a margin away from the plate.</summary>
    /// <param name="sides">The margin at the sides, where it may be smaller.</param>
    public Octagon Outside(float sides, float margin)
    {
        float round = Loss(Radius, margin), cut = Cut > 0 ? Cut + Loss(0, margin) : round;
        return Octagon.Box(Min - new Vector2(sides), Max + new Vector2(sides)).WithoutCorners(new Vector4(round, cut, round, round) + new Vector4(sides * 2));

        static float Loss(float radius, float margin) => radius * 2 - (radius + margin) * Diagonal;
    }

    /// <summary>Covers only what is deeper inside the plate.</summary>
    /// <param name="pixel">Size of a pixel if the plate begins with a whole one, so that only their middles count; else 0.</param>
    public Octagon Inside(float depth, float pixel)
    {
        float inset = depth, reach = MathF.Max(0, Radius - depth);
        // The sides of a disc are short, so they may lie further in for the sake of its corners.
        if (MathF.Min(Size.X, Size.Y) < Radius * 3) inset = MathF.Max(inset, Radius - reach * OctagonSides);
        if (pixel > 0) inset = MathF.Ceiling(inset / pixel - 0.501f) * pixel;
        float side = Radius - inset - pixel / 2;
        float round = side > 0 ? 2 * (Radius - inset) - side - MathF.Sqrt(MathF.Max(0, reach * reach - side * side)) : 0;
        float cut = Cut > 0 ? Cut + (depth + CutSoftness) * Diagonal - inset * 2 : round;
        return Octagon.Box(Min + new Vector2(inset), Max - new Vector2(inset)).WithoutCorners(new Vector4(round, cut, round, round));
    }
}
