using System.Globalization;

namespace Drellix.Engine.Texts;

/// <summary>
/// Texts by their terms, in the language of the player. A term that a language lacks shows the English text, one that
/// nobody wrote shows itself; both are reported once.
/// </summary>
public sealed class TextBook
{
    public const string English = "en";

    readonly HashSet<string> _reported = [];
    Dictionary<string, Dictionary<string, string>> _languages = [];
    string _language = English;

    /// <summary>Folder names, such as "en".</summary>
    public IEnumerable<string> Languages => _languages.Keys.Order(StringComparer.Ordinal);

    public bool IsEmpty => _languages.Count == 0;

    /// <summary>Called after the language changed: labels redraw themselves.</summary>
    public event Action? Changed;

    /// <summary>An unknown language is refused with a line in the log.</summary>
    public string Language
    {
        get => _language;
        set
        {
            if (_language == value) return;
            if (!_languages.ContainsKey(value))
            {
                Log.Warning($"There are no texts in language \"{value}\".");
                return;
            }
            _language = value;
            Changed?.Invoke();
        }
    }

    /// <summary>What a language calls itself.</summary>
    public string NameOf(string language) => Find(language, "language") ?? language;

    public bool Has(string term) => Find(_language, term) is not null || Find(English, term) is not null;

    public string this[string? term]
    {
        get
        {
            if (string.IsNullOrEmpty(term)) return "";
            if (Find(_language, term) is { } text) return text;
            text = Find(English, term);
            if (_languages.Count > 0 && _reported.Add($"{_language} {term}"))
                Log.Warning($"The term \"{term}\" has no text in \"{(text is null ? English : _language)}\".");
            return text ?? term;
        }
    }

    /// <summary>Puts values into a text with {0} to {2}; numbers are written the same everywhere. A broken format shows itself.</summary>
    public string Format(string term, params ReadOnlySpan<object?> values)
    {
        var text = this[term];
        try
        {
            return string.Format(CultureInfo.InvariantCulture, text, values);
        }
        catch (FormatException)
        {
            Log.Warning($"The text of \"{term}\" wants other values than it gets: {text}");
            return text;
        }
    }

    /// <summary>What content wrote for the player to read: "@play" is a term, all else stands as it is.</summary>
    public string Show(string? written) => written is ['@', _, ..] ? this[written[1..]] : written ?? "";

    /// <summary>Replaces all texts; the language stays.</summary>
    internal void Fill(Dictionary<string, Dictionary<string, string>> languages)
    {
        _languages = languages;
        _reported.Clear();
        Changed?.Invoke();
    }

    string? Find(string language, string term) => _languages.TryGetValue(language, out var terms) ? terms.GetValueOrDefault(term) : null;
}
