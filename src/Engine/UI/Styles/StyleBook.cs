namespace Drellix.Engine.UI.Styles;

/// <summary>Styles by name: those of the content files, and what code adds.</summary>
public sealed class StyleBook(World world)
{
    readonly Dictionary<string, Style> _own = [];
    Theme? _ownTheme, _theme;
    ContentLibrary? _from;

    /// <summary>The first theme of the content, unless code gives one.</summary>
    public Theme? Theme
    {
        get
        {
            if (_ownTheme is not null) return _ownTheme;
            if (_from != world.Content) (_from, _theme) = (world.Content, world.Content.All<Theme>().FirstOrDefault());
            return _theme;
        }
        set
        {
            _ownTheme = value;
            Version++;
        }
    }

    /// <summary>Raised by each change; widgets then make their looks anew.</summary>
    internal int Version { get; private set; }

    public Style? Find(string name) => _own.TryGetValue(name, out var style) ? style : world.Content.Get<Style>(name);

    public void Set(string name, Style style)
    {
        _own[name] = style;
        Version++;
    }
}
