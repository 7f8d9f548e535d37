namespace Drellix.Game.DevTools;

/// <summary>A heading, or a text of some lines.</summary>
public sealed class TrialRecord(int number, int lines) : Data
{
    public int Number => number;

    public int Lines => lines;

    public string Text { get; } = string.Join('\n', Enumerable.Range(1, lines).Select(line => $"Line {line} of {lines}"));

    public override string TypeData => lines == 0 ? "Heading" : "Text";
}
