namespace Drellix.Engine.UI.Styles;

/// <summary>Styles by name: those of the content files, and what code adds.</summary>
public sealed class StyleBook(World world)
{
    sealed class Made(Look look)
    {
        public readonly Look Look = look;
    }

    readonly Dictionary<string, Style> _own = [];
    readonly Dictionary<(string, WidgetState), Made> _made = [];
    Theme? _ownTheme;
    Theme _theme = new();
    ContentLibrary? _from;

    /// <summary>All themes of the content as one, unless code gives another.</summary>
    public Theme Theme
    {
        get
        {
            if (_ownTheme is not null) return _ownTheme;
            if (_from != world.Content) (_from, _theme) = (world.Content, Theme.Join(world.Content.All<Theme>()));
            return _theme;
        }
        set
        {
            _ownTheme = value;
            Change();
        }
    }

    /// <summary>Raised by each change; widgets then make their looks anew.</summary>
    internal int Version { get; private set; }

    public Style? Find(string name) => _own.TryGetValue(name, out var style) ? style : world.Content.Get<Style>(name);

    /// <summary>The look of a part that has no node of its own, such as a knob.</summary>
    public ref readonly Look LookOf(string? name, WidgetState state = WidgetState.Normal)
    {
        if (_made.TryGetValue((name ?? "", state), out var made)) return ref made.Look;
        var look = new Look();
        if (name is not null && Find(name) is { } style) look.Take(style, state, Theme);
        _made[(name ?? "", state)] = made = new Made(look);
        return ref made.Look;
    }

    public void Set(string name, Style style)
    {
        _own[name] = style;
        Change();
    }

    void Change()
    {
        Version++;
        _made.Clear();
    }
}
