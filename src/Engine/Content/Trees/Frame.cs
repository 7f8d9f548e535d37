using System.Text;
using Drellix.Engine.Content.Reading;

namespace Drellix.Engine.Content.Trees;

/// <summary>One template while it is being read: its scope, the values of its parameters and how it was reached.</summary>
sealed class Frame(Entry entry, Scope scope, CopyLink? through, int variants, List<Home> homes, Dictionary<string, string> parameters, FaultList faults)
{
    public Entry Entry { get; } = entry;

    public Scope Scope { get; } = scope;

    public CopyLink? Through { get; } = through;

    /// <summary>How many variants were made of this template on the way to the newest one.</summary>
    public int Variants { get; } = variants;

    public List<Home> Homes { get; } = homes;

    public Home NewHome() => new(Scope, Homes);

    public Spot At(Element element) => new(element.File, element.Line, Through);

    public Spot At(Element element, int line) => new(element.File, line, Through);

    public void Fault(Element element, string message) => faults.Add(At(element), message);

    public CopyLink Copy(Entry copied, Element element, Dictionary<string, string>? given = null) =>
        new(copied.Name, element.File, element.Line, Through) { Given = given };

    /// <summary>Whether this template is being read already with the same parameters, so that its copies would never end.</summary>
    public bool IsWithin(Entry copied, Dictionary<string, string> given)
    {
        if (Through is null && Entry == copied) return true;
        for (var at = Through; at is not null; at = at.Outer)
            if (at.Name == copied.Name && at.Given is { } before && before.Count == given.Count
                && given.All(pair => before.GetValueOrDefault(pair.Key) == pair.Value))
                return true;
        return false;
    }

    /// <summary>The same frame with one more value, such as the number of a repeated thing.</summary>
    public Frame With(string name, string value) =>
        new(Entry, Scope, Through, Variants, Homes, new Dictionary<string, string>(parameters) { [name] = value }, faults);

    /// <summary>Puts parameters into a text. Numbers in braces belong to the game.</summary>
    public string Fill(string text, Element element)
    {
        int open = text.IndexOf('{');
        if (open < 0) return text;
        var filled = new StringBuilder();
        int from = 0;
        for (; open >= 0; open = text.IndexOf('{', from))
        {
            int close = text.IndexOf('}', open);
            if (close < 0) break;
            var name = text[(open + 1)..close].Trim();
            filled.Append(text, from, open - from);
            if (parameters.TryGetValue(name, out var value)) filled.Append(value);
            else
            {
                filled.Append(text, open, close + 1 - open);
                if (name.Length == 0 || !char.IsDigit(name[0])) Fault(element, $"there is no parameter {{{name}}} here.");
            }
            from = close + 1;
        }
        return filled.Append(text, from, text.Length - from).ToString();
    }
}
