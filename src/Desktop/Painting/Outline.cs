/*
 * Lays the border of a plate out as a closed chain of points and finds the place at a given
 * distance along it, so that dashes can be spaced evenly. The constructor builds the chain and its
 * length, and At walks it piece by piece.
 */
namespace Drellix.Desktop.Painting;

/// <summary>A line along the border of a plate, clockwise from the upper left corner's end, to walk by length.</summary>
ref struct Outline
{
    const int ArcSteps = 4;

    readonly PointList _points;
    readonly int _count;

    /// <param name="inset">How far inside the plate's edge.</param>
    public Outline(Vector2 min, Vector2 size, float radius, float cut, float inset)
    {
        var max = min + size - new Vector2(inset);
        min += new Vector2(inset);
        radius = MathF.Max(0, radius - inset);
        // A slanted side that moves inwards by the inset shortens its cut by 2 - √2, about 0.6, of
        // that: 10 with an inset of 5 becomes 7.
        cut = MathF.Max(0, cut - inset * 0.6f);
        _points[_count++] = new Vector2(min.X + radius, max.Y);
        if (cut > 0)
        {
            _points[_count++] = new Vector2(max.X - cut, max.Y);
            _points[_count++] = new Vector2(max.X, max.Y - cut);
        }
        else Arc(ref _points, ref _count, max - new Vector2(radius), radius, 0);
        Arc(ref _points, ref _count, new Vector2(max.X - radius, min.Y + radius), radius, 1);
        Arc(ref _points, ref _count, min + new Vector2(radius), radius, 2);
        // Its end meets the first point, which closes the loop.
        Arc(ref _points, ref _count, new Vector2(min.X + radius, max.Y - radius), radius, 3);
        for (int i = 1; i < _count; i++) Length += Vector2.Distance(_points[i - 1], _points[i]);
    }

    public float Length { get; }

    public readonly Vector2 At(float way)
    {
        for (int i = 1; i < _count; i++)
        {
            float step = Vector2.Distance(_points[i - 1], _points[i]);
            // Corners without a radius give steps of no length, where way / step could be 0 / 0.
            if (way <= step) return step > 0 ? Vector2.Lerp(_points[i - 1], _points[i], way / step) : _points[i];
            way -= step;
        }
        return _points[_count - 1];
    }

    /// <param name="quarter">0 is the upper right one.</param>
    static void Arc(ref PointList points, ref int count, Vector2 centre, float radius, int quarter)
    {
        for (int i = 0; i <= ArcSteps; i++)
        {
            // Sine is x, so angles run clockwise from straight up.
            var (sin, cos) = MathF.SinCos((quarter + (float)i / ArcSteps) * MathF.PI / 2);
            points[count++] = centre + new Vector2(sin, cos) * radius;
        }
    }

    /// <summary>
    /// The first point and four arcs of five points make 21; a cut corner takes only two.
    /// </summary>
    [System.Runtime.CompilerServices.InlineArray(4 * (ArcSteps + 1) + 1)]
    struct PointList
    {
        Vector2 _first;
    }
}
