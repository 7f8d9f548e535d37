namespace Drellix.Engine.UI.Space;

/// <summary>
/// Where a node hangs in its parent, as shares of the parent from the lower left corner. Two different values along an axis
/// stretch the node. <paramref name="Own"/> is the node's own point that hangs there, so that a node at the right edge
/// keeps its distance from it when it grows.
/// </summary>
public readonly record struct Anchor(Vector2 Min, Vector2 Max, Vector2 Own)
{
    public static readonly Anchor Middle = new(new Vector2(0.5f)), Fill = new(Vector2.Zero, Vector2.One, new Vector2(0.5f)),
        Wide = new(new Vector2(0, 0.5f), new Vector2(1, 0.5f), new Vector2(0.5f));

    public Anchor(Vector2 point) : this(point, point, point)
    {
    }

    public Vector2 Span => Max - Min;

    public bool IsWide => Max.X != Min.X;

    public bool IsTall => Max.Y != Min.Y;

    /// <summary>The point of a parent of size 1 from which places are counted.</summary>
    public Vector2 Origin => Min + Span * Own;

    /// <summary>"left top", "wide bottom", "fill"; an empty text is the middle.</summary>
    public static bool TryParse(string? text, out Anchor anchor)
    {
        Vector2 min = new(0.5f), max = new(0.5f), own = new(0.5f);
        anchor = Middle;
        foreach (var word in (text ?? "").Split(' ', StringSplitOptions.RemoveEmptyEntries))
        {
            switch (word)
            {
                case "left": min.X = max.X = own.X = 0; break;
                case "right": min.X = max.X = own.X = 1; break;
                case "bottom": min.Y = max.Y = own.Y = 0; break;
                case "top": min.Y = max.Y = own.Y = 1; break;
                case "middle": break;
                case "wide": (min.X, max.X) = (0, 1); break;
                case "tall": (min.Y, max.Y) = (0, 1); break;
                case "fill": (min, max) = (Vector2.Zero, Vector2.One); break;
                default: return false;
            }
        }
        anchor = new Anchor(min, max, own);
        return true;
    }
}
