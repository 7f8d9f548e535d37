namespace Drellix.Engine.UI.Widgets;

/// <summary>A row of stars, some of them lit. The height of the node is that of a star.</summary>
public sealed class Stars : Widget
{
    const string Star = "star";

    [Setting("How many there are.", Name = "of")] public int Count { get; set; } = 3;

    [Setting("How many are lit, from the left.")] public int Lit { get; set; }

    [Setting("Space between them.")] public float Gap { get; set; } = 4;

    protected internal override bool CatchesTaps => false;

    protected internal override Vector2 NaturalSize => new Vector2(Count * (Side + Gap) - Gap, Side) + Look.Pad.Size;

    float Side => Look.Size?.Y ?? 20;

    protected internal override void Draw(IPainter painter)
    {
        base.Draw(painter);
        var area = Rect.Area.Inside(Look.Pad);
        float side = MathF.Min(area.Height, (area.Width + Gap) / Math.Max(1, Count) - Gap), left = area.Centre.X - (Count * (side + Gap) - Gap) / 2;
        for (int i = 0; i < Count; i++)
            painter.Icon(new Vector2(left + i * (side + Gap), area.Centre.Y - side / 2), new Vector2(side), Star, i < Lit ? Look.Colour : Look.Second ?? Look.Colour);
    }
}
