/*
 * Turns the XML of a content file into a tree of elements that keep their file and line, so that
 * faults found later can point at the spot. Read goes through the reader once with a stack of open
 * elements: a start tag hangs its element below the one on top, text goes to the one on top, an
 * end tag takes it off. Broken XML or too deep nesting costs the whole tree and gives null, loose
 * text only a fault.
 */
using System.Xml;

namespace Drellix.Engine.Content.Reading;

readonly record struct Written(string Name, string Value, int Line);

/// <summary>One XML element with its place in its file.</summary>
sealed class Element(string name, string file, int line)
{
    public string Name { get; } = name;

    public string File { get; } = file;

    public int Line { get; } = line;

    public List<Written> Attributes { get; } = [];

    public List<Element> Children { get; } = [];

    public string Text { get; private set; } = "";

    /// <summary>A capital letter starts a class, a small letter a field.</summary>
    public bool IsClass => char.IsUpper(Name[0]);

    /// <summary>
    /// The value of the first attribute of that name, where case counts; null when it is not
    /// written, which differs from an empty value.
    /// </summary>
    public string? this[string attribute]
    {
        get
        {
            foreach (var written in Attributes)
                if (written.Name == attribute) return written.Value;
            return null;
        }
    }

    public bool Is(string attribute) => string.Equals(this[attribute], "true", StringComparison.OrdinalIgnoreCase);

    /// <summary>Far deeper than anybody writes; more would exhaust the stack of those who read the tree.</summary>
    const int MostNested = 100;

    /// <summary>The top element of a file; a fault where the XML itself is broken.</summary>
    public static Element? Read(TextReader text, string file, FaultList faults)
    {
        try
        {
            using var reader = XmlReader.Create(text,
                new XmlReaderSettings { IgnoreComments = true, IgnoreProcessingInstructions = true, DtdProcessing = DtdProcessing.Prohibit });
            var lines = (IXmlLineInfo)reader;
            var open = new Stack<Element>();
            Element? top = null;
            while (reader.Read())
            {
                switch (reader.NodeType)
                {
                    case XmlNodeType.Element:
                        var element = new Element(reader.LocalName, file, lines.LineNumber);
                        // Must be asked before the attributes are walked: on an attribute the
                        // reader no longer answers for the element.
                        bool isEmpty = reader.IsEmptyElement;
                        while (reader.MoveToNextAttribute()) element.Attributes.Add(new Written(reader.LocalName, reader.Value, lines.LineNumber));
                        if (open.TryPeek(out var around)) around.Children.Add(element);
                        top ??= element;
                        // The reader gives no end tag for an empty element, so one pushed here
                        // would stay open and take in its siblings.
                        if (!isEmpty) open.Push(element);
                        if (open.Count > MostNested)
                        {
                            faults.Add(new Fault(file, element.Line, $"more than {MostNested} elements stand in each other."));
                            return null;
                        }
                        break;
                    case XmlNodeType.Text or XmlNodeType.CDATA:
                        open.Peek().Text += reader.Value;
                        break;
                    case XmlNodeType.EndElement:
                        var done = open.Pop();
                        // Checked only at the end tag, as loose text may stand before, between or
                        // after the children.
                        if (done.Children.Count > 0 && !string.IsNullOrWhiteSpace(done.Text))
                            faults.Add(new Fault(file, done.Line, $"\"{done.Text.Trim()}\" stands loose between the elements of {done.Name}."));
                        break;
                }
            }
            return top;
        }
        catch (XmlException error)
        {
            // A break far down the file leads here too; the elements read before it are dropped.
            faults.Add(new Fault(file, error.LineNumber, error.Message));
            return null;
        }
    }
}
