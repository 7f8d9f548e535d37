namespace Drellix.Engine.UI.Widgets;

/// <summary>A level in a well. A value above the lowest always shows at least a round end.</summary>
public sealed class Bar : RangeWidget
{
    /// <summary>From the ends of the level to its line of light, in canvas units.</summary>
    const float GlintInset = 8;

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
        float glint = plate.Glint, width = MathF.Max(plate.Radius * 2, area.Width * share);
        plate.Glint = 0;
        painter.Plate(area.Min, new Vector2(width, area.Height), plate);
        var light = new Vector2(width - 2 * GlintInset, area.Height / 5);
        if (glint > 0 && light.X > light.Y)
            painter.Plate(new Vector2(area.Min.X + GlintInset, area.Max.Y - GlintInset / 2 - light.Y), light,
                new PlateLook { Face = Rendering.Colour.White.WithAlpha(glint), Radius = light.Y / 2 });
    }
}
