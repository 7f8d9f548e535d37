namespace Drellix.Engine.UI.Widgets;

/// <summary>Text on its own. It wraps at the width that it is given, and else is as large as its text.</summary>
public sealed class Label : TextWidget
{
    [Setting("Long texts go on in another line.")] public bool Wrap { get; set; } = true;

    [Setting("Gives each digit the same width, for running counters.")] public bool EvenDigits { get; set; }

    /// <summary>How many letters are shown, for text that is being typed.</summary>
    public int Shown { get; set; } = int.MaxValue;

    /// <summary>Letters without markup.</summary>
    public int LetterCount
    {
        get
        {
            LayOut();
            return Block.Count;
        }
    }

    /// <summary>Told when a new text is about to be drawn.</summary>
    public event Action? TextChanged;

    protected internal override bool CatchesTaps => false;

    protected internal override Vector2 NaturalSize => TextSize + Look.Pad.Size;

    protected override bool Wraps => Wrap;

    protected override void OnTextChanged() => TextChanged?.Invoke();

    internal bool IsSpace(int letter) => char.IsWhiteSpace(Block.Letters[letter]);

    protected internal override void Draw(IPainter painter)
    {
        // Its plate belongs to the text.
        if (LetterCount == 0) return;
        base.Draw(painter);
        DrawText(painter, TextArea, Shown);
    }
}
