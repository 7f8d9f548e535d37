namespace Drellix.Game.UI.Battle;

/// <summary>The road of a chapter: it comes in at the foot, winds from level to level, bridges what it crosses and leaves at the top.</summary>
public sealed class MapRoad : MapLayer
{
    /// <summary>Straight pieces between two levels.</summary>
    const int Pieces = 9;

    /// <summary>Canvas units: breadth of the road, and of a bridge on each shore.</summary>
    const float Breadth = 66, Landing = 18;

    /// <summary>Canvas units below the top of a chapter from which the road climbs to the next one.</summary>
    const float Climb = 92;

    [Setting("What it is made of, the lowest first.")] BandLine[] _lines = [];
    [Setting("What its bridges and its ramp are made of, the lowest first.")] BandLine[] _bridge = [];

    [Setting("Canvas units by which it ends below the top of its chapter; then it has no ramp to a next one.")] float _short;

    Vector2[] _points = [], _ramp = [];
    Vector2[][] _bridges = [];

    /// <summary>From piece to piece, in this node's own space.</summary>
    public ReadOnlySpan<Vector2> Points => _points;

    /// <summary>Each from shore to shore.</summary>
    public ReadOnlySpan<Vector2[]> Bridges => _bridges;

    /// <param name="levels">Middles of the levels, in this node's own space.</param>
    /// <param name="bands">What it may have to cross.</param>
    public void Through(Vector2[] levels, MapBand[] bands)
    {
        float end = Rect.Height / 2;
        Vector2 foot = new(0, -end), top = new(0, end - (_short > 0 ? _short : Climb));
        // From land to land it goes straight up.
        Vector2[] stops = [Mirrored(levels[0], foot), foot, .. levels, top, Mirrored(levels[^1], top)];
        var points = new List<Vector2>();
        for (int i = 1; i < stops.Length - 2; i++)
            for (int piece = 0; piece < Pieces; piece++)
                points.Add(Bend(stops[i - 1], stops[i], stops[i + 1], stops[i + 2], (float)piece / Pieces));
        points.Add(top);
        if (_short <= 0)
        {
            points.Add(new Vector2(0, end));
            _ramp = [top, new Vector2(0, end + Landing)];
        }
        _points = [.. points];
        _bridges = [.. bands.Where(static band => band.Bridged).SelectMany(BridgesOver)];
    }

    protected override void Draw(IPainter painter)
    {
        base.Draw(painter);
        if (!IsWithin(Breadth)) return;
        // Where it goes on in the next chapter its surface ends in a straight line.
        painter.PushClip(Rect.Area.Min, Rect.Size);
        foreach (var line in _lines) line.Draw(painter, _points, Breadth, Seen);
        painter.PopClip();
        foreach (var way in _bridges) DrawPlanks(painter, way);
        DrawPlanks(painter, _ramp);
    }

    void DrawPlanks(IPainter painter, Vector2[] way)
    {
        foreach (var line in _bridge) line.Draw(painter, way, Breadth, Seen);
    }

    /// <summary>A stop beyond the end of the road, so that it arrives there upright.</summary>
    static Vector2 Mirrored(Vector2 level, Vector2 end) => new(level.X, 2 * end.Y - level.Y);

    /// <summary>A curve through the second and the third of four points.</summary>
    static Vector2 Bend(Vector2 a, Vector2 b, Vector2 c, Vector2 d, float t) =>
        0.5f * (2 * b + (c - a) * t + (2 * a - 5 * b + 4 * c - d) * (t * t) + (3 * b - a - 3 * c + d) * (t * t * t));

    IEnumerable<Vector2[]> BridgesOver(MapBand band)
    {
        for (int i = 1; i < _points.Length; i++)
            for (int j = 1; j < band.Way.Length; j++)
            {
                if (Vectors.Cross(_points[i - 1], _points[i], band.Way[j - 1], band.Way[j]) is not { } middle) continue;
                Vector2 along = Vector2.Normalize(_points[i] - _points[i - 1]), across = Vector2.Normalize(band.Way[j] - band.Way[j - 1]);
                // The more it slants, the longer is the way from shore to shore.
                float reach = band.Breadth / 2 / MathF.Abs(Vector2.Cross(along, across)) + Landing;
                yield return [middle - along * reach, middle + along * reach];
            }
    }
}
