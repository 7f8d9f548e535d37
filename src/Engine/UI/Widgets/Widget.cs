namespace Drellix.Engine.UI.Widgets;

/// <summary>
/// What a node on the canvas looks like. It draws a plate, then its content; children follow on top. The settings of its
/// look are those of <see cref="Styles.Style"/> and win over the named styles.
/// </summary>
[Widget]
public abstract class Widget : Component, IChecked
{
    Styles.Style? _own;
    Look _look;
    WidgetState _state;
    string? _style, _className;
    int _lookVersion = -1;

    [Setting("Name of a style.", Names = "Style")]
    public string? Style
    {
        get => _style;
        set
        {
            _style = value;
            OutdateLook();
        }
    }

    [Setting] public Paint? Fill { get => _own?.Fill; set => Changing(value)?.Fill = value; }

    [Setting] public Rim? Border { get => _own?.Border; set => Changing(value)?.Border = value; }

    [Setting] public float? Radius { get => _own?.Radius; set => Changing(value)?.Radius = value; }

    [Setting] public float? Cut { get => _own?.Cut; set => Changing(value)?.Cut = value; }

    [Setting] public Rim? Edge { get => _own?.Edge; set => Changing(value)?.Edge = value; }

    [Setting] public float? Glint { get => _own?.Glint; set => Changing(value)?.Glint = value; }

    [Setting] public float? Shadow { get => _own?.Shadow; set => Changing(value)?.Shadow = value; }

    [Setting] public Rim? Glow { get => _own?.Glow; set => Changing(value)?.Glow = value; }

    [Setting] public Sides? Pad { get => _own?.Pad; set => Changing(value)?.Pad = value; }

    [Setting] public string? Font { get => _own?.Font; set => Changing(value)?.Font = value; }

    [Setting] public Paint? Colour { get => _own?.Colour; set => Changing(value)?.Colour = value; }

    [Setting] public Paint? Second { get => _own?.Second; set => Changing(value)?.Second = value; }

    [Setting] public Rim? Outline { get => _own?.Outline; set => Changing(value)?.Outline = value; }

    [Setting] public Alignment? Align { get => _own?.Align; set => Changing(value)?.Align = value; }

    [Setting] public GlyphSheet? Sprites { get => _own?.Sprites; set => Changing(value)?.Sprites = value; }

    [Setting] public string? Sound { get => _own?.Sound; set => Changing(value)?.Sound = value; }

    public UIRect Rect => (UIRect)Transform;

    /// <summary>What it looks like now.</summary>
    public ref readonly Look Look
    {
        get
        {
            if (_lookVersion != World.UI.Styles.Version) MakeLook();
            return ref _look;
        }
    }

    /// <summary>Chooses among the looks of the styles.</summary>
    public WidgetState State
    {
        get => _state;
        protected set
        {
            if (_state == value) return;
            _state = value;
            OutdateLook();
        }
    }

    /// <summary>Takes the look that its styles have for what is chosen.</summary>
    [Setting("Looks chosen.")]
    public bool Chosen
    {
        get => (_state & WidgetState.On) != 0;
        set => Set(WidgetState.On, value);
    }

    /// <summary>How far its content and children are moved, in its own space.</summary>
    protected internal virtual Vector2 Shift => default;

    /// <summary>What its children are cut to, in its own space.</summary>
    protected internal virtual Area? Clip => null;

    /// <summary>Takes taps unless the node says otherwise.</summary>
    protected internal virtual bool CatchesTaps => Look.HasPlate;

    /// <summary>The size that it takes where the node gives none; a label wraps at the width that it has.</summary>
    protected internal virtual Vector2 NaturalSize => Look.Size ?? default;

    /// <summary>Colours of text and icons: the node's own, or else those of the button on which it stands.</summary>
    protected (Paint First, Paint? Second) Ink
    {
        get
        {
            ref readonly var look = ref Look;
            if (!look.IsTinted)
                for (var at = Rect.Parent as UIRect; at is not null; at = at.Parent as UIRect)
                {
                    if (at.Widget is Button button) return (button.Look.Colour, button.Look.Second);
                    if (at.Widget?.Look.HasPlate == true) break;
                }
            return (look.Colour, look.Second);
        }
    }

    /// <summary>While it draws: from its own space to the canvas, moved with the button on which it stands.</summary>
    protected internal Matrix3x2 Seen { get; internal set; }

    IEnumerable<string> IChecked.Check() => _own?.Check() ?? [];

    /// <summary>Called again after any change of style or state.</summary>
    protected virtual void OnLookChanged()
    {
    }

    /// <summary>Places the children, which have their sizes by now. Called in each frame: only changes may cost.</summary>
    protected internal virtual void Arrange()
    {
    }

    protected internal virtual void Draw(IPainter painter)
    {
        if (Look.HasPlate) painter.Plate(Rect.Area.Min, Rect.Size, Look.Plate);
    }

    /// <summary>Drawn over the children, such as a scroll bar.</summary>
    protected internal virtual void DrawAbove(IPainter painter)
    {
    }

    protected internal override void OnEnabled() => Rect.Widget = this;

    protected internal override void OnDisabled()
    {
        if (Rect.Widget == this) Rect.Widget = null;
    }

    protected void Set(WidgetState state, bool isOn) => State = isOn ? State | state : State & ~state;

    protected void OutdateLook() => _lookVersion = -1;

    /// <summary>The node's own part of its look; most nodes set nothing and have none.</summary>
    Styles.Style? Changing<T>(T value)
    {
        OutdateLook();
        return value is null ? _own : _own ??= new Styles.Style();
    }

    void MakeLook()
    {
        var styles = World.UI.Styles;
        _lookVersion = styles.Version;
        Styles.Style? ofClass = styles.Find(_className ??= ClassRegistry.NameOf(GetType())), named = _style is null ? null : styles.Find(_style);
        var look = new Look();
        if (ofClass is not null) look.Take(ofClass, styles.Theme);
        look.IsTinted = false;
        if (named is not null) look.Take(named, styles.Theme);
        if (_own is not null) look.Take(_own, styles.Theme);
        if (ofClass is not null) look.TakeState(ofClass, _state, styles.Theme);
        if (named is not null) look.TakeState(named, _state, styles.Theme);
        _look = look;
        OnLookChanged();
    }
}
