namespace Drellix.Game.UI.Garage;

/// <summary>A straight line on a map of nodes.</summary>
public class BaseLine : Component
{
    [Setting("Canvas units.")] float width = 20;
    [Setting("Lights it up.")] UIRect? fxObj;

    Widget LineImg => field ??= Get<Widget>()!;

    protected float Width => width;

    /// <summary>Lays a line that bends, as one piece more than it has corners. The pieces overlap, so that each corner is whole.</summary>
    /// <param name="width">Canvas units, in place of that of the pieces.</param>
    public static BaseLine[] SpawnLines(BaseLine piece, Transform parent, ReadOnlySpan<Vector2> points, float width)
    {
        var lines = new BaseLine[points.Length - 1];
        for (int i = 0; i < lines.Length; i++)
        {
            Vector2 from = points[i], to = points[i + 1], overlap = (to - from).Normal() * (width / 2);
            lines[i] = World.Current.Content.Make(piece.Object, parent).Get<BaseLine>()!;
            ((UIRect)lines[i].Transform).Connect(from - overlap, to + overlap, width);
        }
        return lines;
    }

    /// <param name="style">How it looks.</param>
    public virtual void SetState(string? style) => LineImg.Style = style;

    public virtual void ShowFX(bool isShown) => fxObj?.Object.SetActive(isShown);

    /// <summary>Between two points of the node on which it lies.</summary>
    public void MakeLine(Vector2 startPos, Vector2 endPos) => ((UIRect)Transform).Connect(startPos, endPos, width);
}
