/*
 * Turns text into rows of points, cutting at semicolons, then commas, then spaces, and hands them
 * out only once all of it has been read.
 */
namespace Drellix.Engine.Rendering.Shapes;

/// <summary>Several rows of points on the ground, written "0 10, 8 14; 0 20, -8 24".</summary>
public readonly struct PointRows(Vector2[][] rows)
{
    readonly Vector2[][]? _rows = rows;

    /// <summary>
    /// A default value holds a null array, which reads here as no rows.
    /// </summary>
    public Vector2[][] Rows => _rows ?? [];

    public static bool TryParse(string text, out PointRows rows)
    {
        var read = new List<Vector2[]>();
        rows = default;
        foreach (var row in text.Split(';', StringSplitOptions.TrimEntries | StringSplitOptions.RemoveEmptyEntries))
        {
            var points = new List<Vector2>();
            foreach (var point in row.Split(',', StringSplitOptions.TrimEntries | StringSplitOptions.RemoveEmptyEntries))
            {
                var parts = point.Split(' ', StringSplitOptions.RemoveEmptyEntries);
                if (parts.Length != 2 || !Numbers.TryRead(parts[0], out float x) || !Numbers.TryRead(parts[1], out float y)) return false;
                points.Add(new Vector2(x, y));
            }
            // One row with a single point refuses the entire text, while text without any rows
            // passes and gives an empty array.
            if (points.Count < 2) return false;
            read.Add([.. points]);
        }
        rows = new PointRows([.. read]);
        return true;
    }
}
