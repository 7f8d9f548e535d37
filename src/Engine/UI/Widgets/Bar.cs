namespace Drellix.Engine.UI.Widgets;

/// <summary>A level in a well. A value above the lowest always shows at least a round end.</summary>
public sealed class Bar : RangeWidget
{
    [Setting("Next value, shown behind the present one.")] public float Preview { get; set; } = float.MinValue;

    [Setting("Colour of the next value.")] public Paint PreviewColour { get; set; } = new Colour(1, 0.79f, 0.25f);

    protected internal override void Draw(IPainter painter)
    {
        base.Draw(painter);
        var area = Rect.Area.Inside(Look.Pad);
        if (Preview > Value) DrawLevel(painter, area, ShareOf(Preview), PreviewColour);
        if (Value > MathF.Min(Min, Max)) DrawLevel(painter, area, Share, Look.Colour);
    }

    void DrawLevel(IPainter painter, in Area area, float share, Paint colour)
    {
        var plate = World.UI.Styles.LookOf(Look.Part).Plate;
        plate.Face = colour;
        plate.Radius = MathF.Min(area.Height / 2, plate.Radius);
        painter.Plate(area.Min, new Vector2(MathF.Max(plate.Radius * 2, area.Width * share), area.Height), plate);
    }
}
