namespace Drellix.Game.UI.Battle;

/// <summary>The road of a chapter: it comes in at the foot, winds from level to level and leaves at the top.</summary>
public sealed class MapRoad : Widget
{
    /// <summary>Straight pieces between two levels.</summary>
    const int Pieces = 9;

    /// <summary>Canvas units: breadth of the road, of its rim, and of the dots in its middle.</summary>
    const float Breadth = 66, Rim = 9, Dot = 9;

    [Setting] Colour _way, _rimColour, _dots;

    Vector2[] _points = [];

    protected override bool CatchesTaps => false;

    /// <param name="levels">Middles of the levels, in this node's own space.</param>
    public void Through(Vector2[] levels)
    {
        float end = Rect.Height / 2;
        Vector2[] stops = [new(0, -end - Rect.Height / 8), new(0, -end), .. levels, new(0, end), new(0, end + Rect.Height / 8)];
        var points = new List<Vector2>();
        for (int i = 1; i < stops.Length - 2; i++)
            for (int piece = 0; piece < Pieces; piece++)
                points.Add(Bend(stops[i - 1], stops[i], stops[i + 1], stops[i + 2], (float)piece / Pieces));
        points.Add(stops[^2]);
        _points = [.. points];
    }

    protected override void Draw(IPainter painter)
    {
        base.Draw(painter);
        DrawLine(painter, Breadth + 2 * Rim, _rimColour);
        DrawLine(painter, Breadth, _way);
        var dot = new PlateLook { Face = _dots, Radius = Dot / 2 };
        for (int i = 1; i < _points.Length; i += 2) painter.Plate(_points[i] - new Vector2(Dot / 2), new Vector2(Dot), dot);
    }

    /// <summary>A curve through the second and the third of four points.</summary>
    static Vector2 Bend(Vector2 a, Vector2 b, Vector2 c, Vector2 d, float t) =>
        0.5f * (2 * b + (c - a) * t + (2 * a - 5 * b + 4 * c - d) * (t * t) + (3 * b - a - 3 * c + d) * (t * t * t));

    void DrawLine(IPainter painter, float breadth, Colour colour)
    {
        var look = new PlateLook { Face = colour, Radius = breadth / 2 };
        for (int i = 1; i < _points.Length; i++)
        {
            Vector2 from = _points[i - 1], way = _points[i] - from;
            var size = new Vector2(way.Length() + breadth, breadth);
            painter.Transform = Matrix3x2.CreateRotation(MathF.Atan2(way.Y, way.X)) * Matrix3x2.CreateTranslation(from + way / 2) * Seen;
            painter.Plate(-size / 2, size, look);
        }
        painter.Transform = Seen;
    }
}
