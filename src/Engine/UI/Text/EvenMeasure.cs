namespace Drellix.Engine.UI.Text;

/// <summary>Every letter is half as wide as high; for programs without a window.</summary>
public sealed class EvenMeasure : ITextMeasure
{
    public float Width(ReadOnlySpan<char> text, in FontLook font) => text.Length * font.Size / 2;

    public float LineHeight(in FontLook font) => font.Size * 1.2f;
}
