namespace Drellix.Game.UI.Battle;

/// <summary>One line along a band of the map: the water of a river, the planks of a bridge, the dots of a road.</summary>
public sealed class BandLine
{
    /// <summary>Canvas units: the roundest corners of a dash.</summary>
    const float Round = 5;

    [Setting("Canvas units across; 0 for the breadth of the band.")] public float Breadth { get; private set; }

    [Setting("Canvas units added to its breadth; below 0 it is narrower.")] public float Wider { get; private set; }

    [Setting("Canvas units from the middle of the band to the right, seen from its beginning.")] public float Aside { get; private set; }

    [Setting("Canvas units of a dash along the band; 0 for a line without gaps.")] public float Dash { get; private set; }

    [Setting("Canvas units between two dashes.")] public float Gap { get; private set; }

    [Setting] public Colour Colour { get; private set; }

    /// <param name="points">From bend to bend.</param>
    /// <param name="band">Breadth of the band, in canvas units.</param>
    /// <param name="seen">From their space to the canvas.</param>
    public void Draw(IPainter painter, ReadOnlySpan<Vector2> points, float band, in Matrix3x2 seen)
    {
        float breadth = (Breadth > 0 ? Breadth : band) + Wider;
        var look = new PlateLook { Face = Colour, Radius = Dash > 0 ? MathF.Min(Round, MathF.Min(Dash, breadth) / 2) : breadth / 2 };
        // Whole lines overlap at their round ends, so that bends have no gaps.
        var size = new Vector2(Dash, breadth);
        float next = Dash / 2;
        for (int i = 1; i < points.Length; i++)
        {
            Vector2 from = points[i - 1], way = points[i] - from;
            float length = way.Length();
            if (length <= 0) continue;
            var turn = Matrix3x2.CreateRotation(MathF.Atan2(way.Y, way.X));
            if (Dash <= 0)
            {
                size.X = length + breadth;
                Place(painter, turn, from + way / 2, seen, size, look);
                continue;
            }
            for (; next < length; next += Dash + Gap) Place(painter, turn, from + way * (next / length), seen, size, look);
            next -= length;
        }
        painter.Transform = seen;
    }

    void Place(IPainter painter, in Matrix3x2 turn, Vector2 middle, in Matrix3x2 seen, Vector2 size, in PlateLook look)
    {
        painter.Transform = turn * Matrix3x2.CreateTranslation(middle) * seen;
        painter.Plate(new Vector2(-size.X / 2, -size.Y / 2 - Aside), size, look);
    }
}
