/*
 * Holds the points and the look of a line, and puts itself into the scenery's list of strokes on
 * joining and takes itself out on leaving. Points are stored as they were given; PointInWorld
 * turns them by the object's transform unless InWorld is on, and Bounds relies on it. Callers give
 * both ends with Set, or set Count first and then write each point by index.
 */
namespace Drellix.Engine.Rendering.Flat;

/// <summary>A line through points, always shown at its full width: aim lines, beams, ropes.</summary>
public sealed class Stroke : FlatVisual
{
    [Setting("Places in the object's own space; in the world when inWorld is on.")] List<Vector3> _points = [];

    [Setting("In world units.")] public float Width { get; set; } = 0.1f;

    [Setting("At the end, where it differs from the start.")] public float? EndWidth { get; set; }

    [Setting("At the end, where it differs from the start.")] public Colour? EndColour { get; set; }

    [Setting("The points are places in the world.")] public bool InWorld { get; set; }

    [Setting("Joins the last point to the first.")] public bool Closed { get; set; }

    [Setting("Of a wider line below it, which keeps it clear of any ground.")] public Colour? Rim { get; set; }

    [Setting("World units by which the rim stands out on each side.")] public float RimWidth { get; set; } = 0.05f;

    [Setting("World units at the end of a plain line in which it fades away.")] public float Fade { get; set; }

    [Setting("Length of a dash and of a gap in world units; 0 for a plain line.")] public float Dash { get; set; }

    /// <summary>
    /// Setting it cuts points from the end or appends zero points; the others keep their values.
    /// </summary>
    public int Count
    {
        get => _points.Count;
        set
        {
            while (_points.Count > value) _points.RemoveAt(_points.Count - 1);
            while (_points.Count < value) _points.Add(default);
        }
    }

    /// <summary>
    /// Writing does not lengthen the line: an index at or beyond Count throws.
    /// </summary>
    public Vector3 this[int index]
    {
        get => _points[index];
        set => _points[index] = value;
    }

    /// <summary>Start and end of a plain line.</summary>
    public void Set(Vector3 from, Vector3 to)
    {
        // Makes both entries exist before they are written, and drops the rest of a longer line.
        Count = 2;
        (_points[0], _points[1]) = (from, to);
    }

    public void SetColours(Colour start, Colour end) => (Colour, EndColour) = (start, end);

    /// <summary>A point as it lies in the world.</summary>
    public Vector3 PointInWorld(int index) => InWorld ? _points[index] : Transform.ToWorld(_points[index]);

    public override Sphere Bounds
    {
        get
        {
            // PointInWorld(0) below would throw on an empty list.
            if (_points.Count == 0) return new Sphere(Transform.Position, 0);
            var (low, high) = (PointInWorld(0), PointInWorld(0));
            for (int i = 1; i < _points.Count; i++)
            {
                var point = PointInWorld(i);
                (low, high) = (Vector3.Min(low, point), Vector3.Max(high, point));
            }
            // Points at x = 0 and x = 4 with a width of 0.1 give a centre at x = 2 and a radius of
            // 2.1.
            return new Sphere((low + high) / 2, Vector3.Distance(low, high) / 2 + Width);
        }
    }

    protected override void Join(Scenery scenery) => scenery.Strokes.Add(this);

    protected override void Leave(Scenery scenery) => scenery.Strokes.Remove(this);
}
