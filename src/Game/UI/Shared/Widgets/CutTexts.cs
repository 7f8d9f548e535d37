namespace Drellix.Game.UI.Shared;

/// <summary>Texts that end with dots where their place ends.</summary>
public static class CutTexts
{
    const string Dots = "...";

    /// <summary>Shows as much of a text as fits into one line of the label.</summary>
    public static void ShowCut(this Label label, string? text)
    {
        text = string.Join(' ', (text ?? "").Split((char[]?)null, StringSplitOptions.RemoveEmptyEntries));
        label.Text = text;
        float room = label.Rect.Width;
        if (label.TextSize.X <= room) return;
        int fits = 0, tooLong = text.Length;
        while (tooLong - fits > 1)
        {
            int length = (fits + tooLong) / 2;
            label.Text = Begin(text, length);
            if (label.TextSize.X <= room) fits = length;
            else tooLong = length;
        }
        label.Text = fits > 0 ? Begin(text, fits) : "";
    }

    /// <summary>Never half of a letter.</summary>
    static string Begin(string text, int length) => text[..(char.IsHighSurrogate(text[length - 1]) ? length - 1 : length)].TrimEnd() + Dots;
}
