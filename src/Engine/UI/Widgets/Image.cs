namespace Drellix.Engine.UI.Widgets;

/// <summary>From which side the shown part of an image begins; Turn goes clockwise from the top.</summary>
public enum ShownFrom { Left, Right, Bottom, Top, Turn }

/// <summary>An icon, a live picture such as a small 3D scene, or a plain surface.</summary>
public sealed class Image : Widget
{
    [Setting("Name of an icon.", Names = "Icon")] public string? Icon { get; set; }

    [Setting("How much of it is shown, 0 to 1.")] public float Shown { get; set; } = 1;

    [Setting("Side where the shown part begins: left, right, bottom, top, or turn. A border alone turns as a ring.")]
    public ShownFrom From { get; set; } = ShownFrom.Bottom;

    [Setting("Fills the whole node instead of keeping its proportions.")] public bool Stretch { get; set; }

    /// <summary>A picture that the host keeps up to date: the stage on this object, unless another one is given.</summary>
    public object? Picture { get; set; }

    /// <summary>As large as its icon was drawn; zero without one.</summary>
    public Vector2 IconSize => string.IsNullOrEmpty(Icon) ? default : new Vector2(World.Content.Get<Icon>(Icon)?.Side ?? 0);

    protected internal override bool CatchesTaps => false;

    protected internal override Vector2 NaturalSize => Look.Size ?? IconSize;

    protected internal override void OnEnabled()
    {
        base.OnEnabled();
        Picture ??= Get<Stage>();
    }

    protected internal override void Draw(IPainter painter)
    {
        if (Shown <= 0) return;
        var area = Rect.Area;
        if (Shown < 1 && From == ShownFrom.Turn)
        {
            DrawSector(painter, area);
            return;
        }
        bool isCut = Shown < 1;
        if (isCut)
        {
            var (min, max) = From switch
            {
                ShownFrom.Left => (area.Min, area.Max with { X = area.Min.X + area.Width * Shown }),
                ShownFrom.Right => (area.Min with { X = area.Max.X - area.Width * Shown }, area.Max),
                ShownFrom.Top => (area.Min with { Y = area.Max.Y - area.Height * Shown }, area.Max),
                _ => (area.Min, area.Max with { Y = area.Min.Y + area.Height * Shown }),
            };
            painter.PushClip(min, max - min);
        }
        base.Draw(painter);
        var inner = area.Inside(Look.Pad);
        if (Picture is not null) painter.Picture(inner.Min, inner.Size, Picture, Look.Colour.Top);
        else if (!string.IsNullOrEmpty(Icon))
        {
            var size = (Stretch ? inner.Size : new Vector2(MathF.Min(inner.Width, inner.Height))) * (Look.IconShare ?? 1);
            var (first, second) = Tones();
            if (Look.Font.OutlineWidth > 0) DrawOutline(painter, inner.Centre - size / 2, size);
            painter.Icon(inner.Centre - size / 2, size, Icon, first, second);
        }
        if (isCut) painter.PopClip();
    }

    /// <summary>A part of the disc; of the ring, where it has only a border.</summary>
    void DrawSector(IPainter painter, in Area area)
    {
        ref readonly var plate = ref Look.Plate;
        float radius = MathF.Min(area.Width, area.Height) / 2;
        bool isRing = !plate.Face.IsVisible && plate.BorderWidth > 0;
        var fill = isRing ? plate.Border : plate.Face.IsVisible ? plate.Face : Look.Colour;
        painter.Sector(area.Centre, radius, isRing ? radius - plate.BorderWidth : 0, 0, Shown * 360, fill);
    }

    /// <summary>The icon in the colour of the outline, moved to all sides.</summary>
    void DrawOutline(IPainter painter, Vector2 min, Vector2 size)
    {
        var font = Look.Font;
        for (int i = 0; i < 8; i++) painter.Icon(min + Angles.DirectionFromRight(i * 45) * (font.OutlineWidth / 2), size, Icon!, font.Outline, font.Outline);
    }

    /// <summary>A colour that was chosen for this node wins over the icon's own tones.</summary>
    (Paint First, Paint? Second) Tones()
    {
        ref readonly var look = ref Look;
        if (!look.IsTinted && World.UI.Styles.Theme.Tones.TryGetValue(Icon!, out var tones)) return (tones.Top, (Paint)tones.Foot);
        return Ink;
    }
}
