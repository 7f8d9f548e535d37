using System.Globalization;

namespace Drellix.Engine.Texts;

/// <summary>
/// Texts by their terms, in the language of the player. A term that a language lacks shows the English text, one that
/// nobody wrote shows itself; both are reported once.
/// </summary>
public sealed class TextBook
{
    public const string English = "en";

    /// <summary>Of <see cref="NumberFormatInfo.PercentPositivePattern"/>: 20 %, 20% and %20.</summary>
    public const int SignApart = 0, SignLast = 1, SignFirst = 2;

    /// <summary>1.5 and 20%, where no language is chosen.</summary>
    public static readonly CultureInfo PlainNumbers = NumbersLike("1.5%");

    readonly HashSet<string> _reported = [];
    Dictionary<string, Dictionary<string, string>> _languages = [];
    string _language = English;
    CultureInfo? _numbers;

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
            _numbers = null;
            Changed?.Invoke();
        }
    }

    /// <summary>
    /// How the language writes numbers. The program is built without knowledge of cultures, so a text of each language shows it:
    /// "number_example" is one and a half percent.
    /// </summary>
    public CultureInfo Numbers => _numbers ??= Find(_language, "number_example") is { } example ? NumbersLike(example) : PlainNumbers;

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

    /// <summary>Puts values into a text with {0} to {2}. A broken format shows itself.</summary>
    public string Format(string term, params ReadOnlySpan<object?> values)
    {
        var text = this[term];
        try
        {
            return string.Format(Numbers, text, values);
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
        _numbers = null;
        Changed?.Invoke();
    }

    static CultureInfo NumbersLike(string example)
    {
        var culture = (CultureInfo)CultureInfo.InvariantCulture.Clone();
        var format = culture.NumberFormat;
        format.NumberDecimalSeparator = format.PercentDecimalSeparator = example.Contains(',') ? "," : ".";
        format.PercentPositivePattern = example.StartsWith('%') ? SignFirst : example.Contains(' ') ? SignApart : SignLast;
        format.PercentGroupSeparator = "";
        return culture;
    }

    string? Find(string language, string term) => _languages.TryGetValue(language, out var terms) ? terms.GetValueOrDefault(term) : null;
}
