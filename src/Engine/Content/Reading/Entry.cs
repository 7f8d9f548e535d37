namespace Drellix.Engine.Content.Reading;

/// <summary>One named thing at the top of a content file.</summary>
sealed class Entry
{
    /// <summary>Templates, views and scenes are one kind.</summary>
    public const string Tree = "Template";

    /// <summary>What an element itself understands. A copy could not give them to a parameter.</summary>
    static readonly string[] _words = ["is", "params", "count", "step", "char", "join", "remove"];

    static readonly char[] _comma = [','];

    public Entry(Element element)
    {
        Element = element;
        Name = element["name"] ?? element.Name;
        Kind = element.Name is "View" or "Scene" ? Tree : element.Name;
        foreach (var part in (element["params"] ?? "").Split(_comma, StringSplitOptions.TrimEntries | StringSplitOptions.RemoveEmptyEntries))
        {
            int equals = part.IndexOf('=');
            Parameters.Add(equals < 0 ? (part, null) : (part[..equals].Trim(), part[(equals + 1)..].Trim()));
        }
    }

    public Element Element { get; }

    public string Name { get; }

    public string Kind { get; }

    public bool IsTree => Kind == Tree;

    /// <summary>Its nodes have rectangles instead of places in the world.</summary>
    public bool IsView => Element.Name == "View";

    /// <summary>With their defaults; null where a copy must give the value.</summary>
    public List<(string Name, string? Default)> Parameters { get; } = [];

    /// <summary>Parameters that no copy could set.</summary>
    public IEnumerable<string> LostParameters => Parameters.Select(static parameter => parameter.Name).Intersect(_words);

    /// <summary>Can only be made through copies that give its parameters.</summary>
    public bool IsOpen => Parameters.Exists(parameter => parameter.Default is null);
}
