namespace Drellix.Engine.UI.Styles;

/// <summary>The styles of the content files by name. Widgets follow each change at once.</summary>
public sealed class StyleBook(World world)
{
    sealed class Made(Look look)
    {
        public readonly Look Look = look;
    }

    readonly Dictionary<(string, WidgetState), Made> _made = [];
    Theme? _ownTheme, _theme;
    ContentLibrary? _from;
    int _version;

    /// <summary>All themes of the content as one, unless code gives another.</summary>
    public Theme Theme
    {
        get
        {
            FollowContent();
            return _ownTheme ?? (_theme ??= Theme.Join(world.Content.All<Theme>()));
        }
        set
        {
            _ownTheme = value;
            Change();
        }
    }

    /// <summary>Raised by each change; widgets then make their looks anew.</summary>
    internal int Version
    {
        get
        {
            FollowContent();
            return _version;
        }
    }

    public Style? Find(string name) => world.Content.Get<Style>(name);

    /// <summary>The look of a part that has no node of its own, such as a knob.</summary>
    public ref readonly Look LookOf(string? name, WidgetState state = WidgetState.Normal)
    {
        FollowContent();
        if (_made.TryGetValue((name ?? "", state), out var made)) return ref made.Look;
        var look = new Look();
        if (!string.IsNullOrEmpty(name) && Find(name) is { } style) look.Take(style, state, Theme);
        _made[(name ?? "", state)] = made = new Made(look);
        return ref made.Look;
    }

    /// <summary>Files that were read again make a new library.</summary>
    void FollowContent()
    {
        if (_from == world.Content) return;
        _from = world.Content;
        _theme = null;
        Change();
    }

    void Change()
    {
        _version++;
        _made.Clear();
    }
}
