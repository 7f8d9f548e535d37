namespace Drellix.Game.UI.Garage.NodeMaps;

/// <summary>A straight line on a map of nodes.</summary>
public class BaseLine : Component
{
    [Setting("Canvas units.")] float width = 12;

    Widget LineImg => field ??= Get<Widget>()!;

    /// <param name="style">How it looks.</param>
    public void SetState(string? style) => LineImg.Style = style;

    /// <summary>Between two points of the node on which it lies.</summary>
    public void MakeLine(Vector2 startPos, Vector2 endPos) => MakeLine(startPos, endPos, width);

    /// <param name="breadth">Canvas units, in place of its own.</param>
    public void MakeLine(Vector2 startPos, Vector2 endPos, float breadth) => ((UIRect)Transform).Connect(startPos, endPos, breadth);
}
