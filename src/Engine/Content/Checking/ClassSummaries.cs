/*
 * Finds the first sentence of a class's summary in the XML documentation file beside the program.
 * Of reads the file of a library when first asked about one of its types and keeps the result in
 * this instance, so further types cost only a lookup. A missing file or summary gives an empty
 * text, not an error.
 */
using System.Text.RegularExpressions;
using System.Xml.Linq;
using Library = System.Reflection.Assembly;

namespace Drellix.Engine.Content.Checking;

/// <summary>What the comments above classes say, as the compiler leaves it beside each library. A published game has none.</summary>
sealed partial class ClassSummaries
{
    readonly Dictionary<Library, Dictionary<string, string>> _libraries = [];

    /// <summary>The first sentence, or nothing.</summary>
    public string Of(Type type)
    {
        if (!_libraries.TryGetValue(type.Assembly, out var summaries)) _libraries.Add(type.Assembly, summaries = Read(type.Assembly));
        // Reflection writes a nested type as Outer+Inner, the documentation as Outer.Inner.
        return summaries.GetValueOrDefault($"T:{type.FullName?.Replace('+', '.')}", "");
    }

    static Dictionary<string, string> Read(Library library)
    {
        string file = Path.Combine(AppContext.BaseDirectory, $"{library.GetName().Name}.xml");
        // The empty map is kept as well, so the file is not looked for again.
        if (!File.Exists(file)) return [];
        return XDocument.Load(file).Descendants("member")
            .Where(member => member.Attribute("name")!.Value.StartsWith("T:", StringComparison.Ordinal) && member.Element("summary") is not null)
            .ToDictionary(member => member.Attribute("name")!.Value, member => FirstSentence(member.Element("summary")!));
    }

    static string FirstSentence(XElement summary)
    {
        // A reference stands there by its full name: "M:Drellix.Game.Unit.Die(System.Int32)".
        var words = summary.Nodes().Select(node => node is XElement { FirstAttribute: { } target } ? target.Value.Split('(')[0].Split('.', ':')[^1]
            : node is XElement element ? element.Value : node.ToString());
        // Must come before the search for the end: a sentence that ends its line is followed by a
        // line break, and only this makes it ". ". A point inside a number, as in 1.5, has no
        // space behind it and does not end the sentence.
        string text = Gaps().Replace(string.Concat(words), " ").Trim();
        int end = text.IndexOf(". ", StringComparison.Ordinal);
        return end < 0 ? text : text[..(end + 1)];
    }

    [GeneratedRegex(@"\s+")]
    private static partial Regex Gaps();
}
