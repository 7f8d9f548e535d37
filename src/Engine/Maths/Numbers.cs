using System.Globalization;

namespace Drellix.Engine.Maths;

/// <summary>Numbers as content files write them. What is infinite or no number at all would spread through everything that reckons with it.</summary>
static class Numbers
{
    public static bool TryRead(ReadOnlySpan<char> text, out double number) =>
        double.TryParse(text, NumberStyles.Float, CultureInfo.InvariantCulture, out number) && double.IsFinite(number);

    public static bool TryRead(ReadOnlySpan<char> text, out float number) =>
        float.TryParse(text, NumberStyles.Float, CultureInfo.InvariantCulture, out number) && float.IsFinite(number);

    /// <summary>At least one number, with spaces between them.</summary>
    public static bool TryReadAll(string text, out float[] numbers)
    {
        var parts = text.Split(' ', StringSplitOptions.RemoveEmptyEntries);
        numbers = new float[parts.Length];
        for (int i = 0; i < parts.Length; i++)
            if (!TryRead(parts[i], out numbers[i])) return false;
        return parts.Length > 0;
    }

    public static string Write(float[] numbers) => string.Join(' ', numbers.Select(number => number.ToString(CultureInfo.InvariantCulture)));
}
