namespace Drellix.Engine.UI.Widgets;

/// <summary>Something to press, with a text, an icon or both. Its face sinks onto its edge while a finger holds it.</summary>
public class Button : TextWidget, IPointerDown, IPointerUp, IPointerClick
{
    /// <summary>What is left of the edge while pressed, in canvas units.</summary>
    const float EdgeLeft = 3;

    const float Gap = 12;

    /// <summary>Size of an icon alone, as a share of the node.</summary>
    const float IconAlone = 0.62f;

    /// <summary>Height of an icon beside a text, as a share of the type's size.</summary>
    const float IconBesideText = 1.2f;

    static readonly TweenProperty<Button, float> _sinkProperty = new(button => button._sink, (button, value) => button._sink = value);

    TweenRun _sinking;
    float _sink;
    bool _isInteractable = true;

    [Setting("Name of an icon.", Names = "Icon")] public string? Icon { get; set; }

    [Setting("What a tap does.")] public Calls OnClick { get; private set; } = new();

    /// <summary>False takes taps and does nothing. The look is a matter of its own: see <see cref="IsOff"/>.</summary>
    [Setting("false takes taps and does nothing.")]
    public bool Interactable
    {
        get => _isInteractable;
        set
        {
            _isInteractable = value;
            if (!value) Hold(false);
        }
    }

    [Setting("Looks as if it could not act; a tap still answers.", Name = "off")]
    public bool IsOff
    {
        get => (State & WidgetState.Off) != 0;
        set => Set(WidgetState.Off, value);
    }

    protected internal override Vector2 Shift => new(0, -Sunk);

    protected internal override bool CatchesTaps => true;

    protected internal override Vector2 NaturalSize => Look.Size ?? TextSize + Look.Pad.Size;

    /// <summary>An icon beside the text takes some of the room.</summary>
    protected override Area TextArea
    {
        get
        {
            var area = base.TextArea;
            if (string.IsNullOrEmpty(Icon) || Look.IsStacked) return area;
            return area with { Min = new Vector2(MathF.Min(area.Max.X, area.Min.X + IconWidth), area.Min.Y) };
        }
    }

    /// <summary>Of an icon beside the text, with the gap between them.</summary>
    float IconWidth => Look.Font.Size * IconBesideText + Gap;

    float Sunk => _sink * MathF.Max(0, Look.Plate.EdgeHeight - EdgeLeft);

    /// <summary>Does what a tap does, also when it is covered or hidden.</summary>
    public virtual void Click()
    {
        if (!Interactable) return;
        if (Look.Sound is { Length: > 0 } sound) World.Audio.Play(sound);
        OnClick.Run();
    }

    public void OnPointerDown(PointerEvent pointer)
    {
        if (Interactable) Hold(true);
    }

    public void OnPointerUp(PointerEvent pointer) => Hold(false);

    public void OnPointerClick(PointerEvent pointer) => Click();

    protected internal override void OnDisabled()
    {
        base.OnDisabled();
        _sinking.Kill();
        _sink = 0;
        Set(WidgetState.Pressed, false);
    }

    protected internal override void Draw(IPainter painter)
    {
        var plate = Look.Plate;
        float sunk = Sunk;
        plate.EdgeHeight -= sunk;
        var down = new Vector2(0, sunk);
        if (Look.HasPlate) painter.Plate(Rect.Area.Min - down, Rect.Size, plate);
        DrawContent(painter, Rect.Area.Moved(-down).Inside(Look.Pad));
    }

    /// <summary>Icon and text side by side in the middle, or where the style aligns them; or one above the other.</summary>
    protected virtual void DrawContent(IPainter painter, Area area)
    {
        ref readonly var look = ref Look;
        bool hasIcon = !string.IsNullOrEmpty(Icon), hasText = Text.Length > 0;
        if (hasIcon && hasText && !look.IsStacked) DrawRow(painter, area);
        else
        {
            float size = hasIcon ? MathF.Min(Rect.Width, Rect.Height) * (look.IconShare ?? IconAlone) : 0, line = hasIcon && hasText ? TextSize.Y : 0;
            if (hasIcon) painter.Icon(area.Centre + new Vector2(-size, line - size) / 2, new Vector2(size), Icon!, look.Colour, look.Second);
            if (hasText)
                DrawText(painter, hasIcon
                    ? new Area(area.Min with { Y = area.Centre.Y - (size + line) / 2 }, area.Max with { Y = area.Centre.Y + (line - size) / 2 })
                    : area);
        }
    }

    void DrawRow(IPainter painter, in Area area)
    {
        ref readonly var look = ref Look;
        float size = look.Font.Size * IconBesideText, width = size + Gap + TextSize.X, free = MathF.Max(0, area.Width - width);
        float left = area.Min.X + ((look.Align & Alignment.Left) != 0 ? 0 : (look.Align & Alignment.Right) != 0 ? free : free / 2);
        painter.Icon(new Vector2(left, area.Centre.Y - size / 2), new Vector2(size), Icon!, look.Colour, look.Second);
        DrawText(painter, new Area(new Vector2(left + size + Gap, area.Min.Y), new Vector2(MathF.Min(area.Max.X, left + width), area.Max.Y)));
    }

    void Hold(bool isHeld)
    {
        if ((State & WidgetState.Pressed) != 0 == isHeld) return;
        Set(WidgetState.Pressed, isHeld);
        if (!IsOn) return;
        _sinking.Kill();
        _sinking = World.Tweens.To(this, _sinkProperty, isHeld ? 1f : 0f, isHeld ? 0.06f : 0.12f).On(Clock.Real).WithEase(isHeld ? Ease.OutQuad : Ease.OutBack);
    }
}
