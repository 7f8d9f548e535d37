/*
 * Reads the points of side bands from text: ways part at semicolons, points at commas, coordinates
 * at spaces.
 */
namespace Drellix.Engine.Rendering.Shapes;

/// <summary>Bands that leave a <see cref="Strip"/>, written "0 10, 8 14; 0 20, -8 24".</summary>
public readonly struct StripBranches(Vector2[][] ways)
{
    readonly Vector2[][]? _ways = ways;

    public Vector2[][] Ways => _ways ?? [];

    public static bool TryParse(string text, out StripBranches branches)
    {
        var ways = new List<Vector2[]>();
        // Set before any early return, so a failed read hands out a value whose Ways is empty.
        branches = default;
        foreach (var way in text.Split(';', StringSplitOptions.TrimEntries | StringSplitOptions.RemoveEmptyEntries))
        {
            var points = new List<Vector2>();
            foreach (var point in way.Split(',', StringSplitOptions.TrimEntries | StringSplitOptions.RemoveEmptyEntries))
            {
                var parts = point.Split(' ', StringSplitOptions.RemoveEmptyEntries);
                // Exactly two numbers make a point: "8 14" passes, while "8" or "8 14 2" fails the
                // whole text, not just its own way.
                if (parts.Length != 2 || !Numbers.TryRead(parts[0], out float x) || !Numbers.TryRead(parts[1], out float y)) return false;
                points.Add(new Vector2(x, y));
            }
            if (points.Count < 2) return false;
            ways.Add([.. points]);
        }
        branches = new StripBranches([.. ways]);
        return true;
    }
}
