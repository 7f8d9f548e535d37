/*
 * Turns the place of a finger into a value and draws the value as a knob on a partly filled track.
 * Press and drag both go through Follow, which sets Value; the base class passes that through
 * Adjust and runs OnChange if it differs. Draw goes the opposite way, from Share to the middle of
 * the knob, and both leave half a knob free at each end.
 */
namespace Drellix.Engine.UI.Widgets;

/// <summary>A knob on a track. The whole node feels the finger.</summary>
public sealed class Slider : RangeWidget, IPointerDown, IPointerUp, IPointerDrag
{
    const string TrackStyle = "SliderTrack";

    [Setting("Whole numbers only.")] public bool Whole { get; set; }

    protected internal override bool CatchesTaps => true;

    /// <summary>
    /// Without a size in its style the knob is a square as high as the node.
    /// </summary>
    Vector2 KnobSize => World.UI.Styles.LookOf(Look.Part).Size ?? new Vector2(Rect.Height);

    public void OnPointerDown(PointerEvent pointer)
    {
        State |= WidgetState.Pressed;
        Follow(pointer);
    }

    public void OnPointerUp(PointerEvent pointer) => State &= ~WidgetState.Pressed;

    public void OnDrag(PointerEvent pointer) => Follow(pointer);

    /// <summary>
    /// Halves go to the even neighbour: 2.5 becomes 2 and 3.5 becomes 4.
    /// </summary>
    protected override float Adjust(float value) => Whole ? MathF.Round(value) : value;

    protected internal override void Draw(IPainter painter)
    {
        base.Draw(painter);
        var styles = World.UI.Styles;
        ref readonly var track = ref styles.LookOf(TrackStyle);
        ref readonly var knob = ref styles.LookOf(Look.Part, State);
        var area = Rect.Area;
        float height = track.Size?.Y ?? area.Height / 3, half = KnobSize.X / 2, at = area.Min.X + half + (area.Width - 2 * half) * Share;
        var min = new Vector2(area.Min.X, area.Centre.Y - height / 2);
        painter.Plate(min, new Vector2(area.Width, height), track.Plate);
        var filled = track.Plate;
        (filled.Face, filled.BorderWidth) = (Look.Colour, 0);
        // Ends at the middle of the knob, which is drawn later and covers the edge.
        if (Share > 0) painter.Plate(min, new Vector2(at - area.Min.X, height), filled);
        var corner = new Vector2(at - half, area.Centre.Y - KnobSize.Y / 2);
        painter.Plate(corner, KnobSize, knob.Plate);
        Grooves(painter, new Vector2(at, area.Centre.Y), knob.Colour);
    }

    /// <summary>Three fine lines that ask for a finger.</summary>
    static void Grooves(IPainter painter, Vector2 centre, Paint colour)
    {
        const float Pitch = 9, Width = 4, Height = 28;
        var look = new PlateLook { Face = colour, Radius = Width / 2 };
        for (int i = -1; i <= 1; i++) painter.Plate(centre + new Vector2(i * Pitch - Width / 2, -Height / 2), new Vector2(Width, Height), look);
    }

    void Follow(PointerEvent pointer)
    {
        var area = Rect.Area;
        float room = area.Width - KnobSize.X;
        // With a width of 300, a knob of 40 and a finger 85 from the left, the share is (85 - 20)
        // / 260 = 0.25. A node no wider than its knob leaves the value alone, which also avoids
        // dividing by zero.
        if (room > 0) Value = Min + (Max - Min) * Math.Clamp((Rect.FromCanvas(pointer.OnCanvas).X - area.Min.X - KnobSize.X / 2) / room, 0, 1);
    }
}
