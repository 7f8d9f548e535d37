/*
 * Splits text at spaces into floats and joins floats back, with the invariant culture both ways,
 * so "1.5" reads alike on every machine.
 */
using System.Globalization;

namespace Drellix.Engine.Content.Classes;

/// <summary>Numbers with spaces between them.</summary>
static class Numbers
{
    public static bool TryRead(string text, out float[] numbers)
    {
        var parts = text.Split(' ', StringSplitOptions.RemoveEmptyEntries);
        numbers = new float[parts.Length];
        for (int i = 0; i < parts.Length; i++)
            if (!float.TryParse(parts[i], NumberStyles.Float, CultureInfo.InvariantCulture, out numbers[i])) return false;
        // Blank text gives false and an empty array.
        return parts.Length > 0;
    }

    public static string Write(float[] numbers) => string.Join(' ', numbers.Select(number => number.ToString(CultureInfo.InvariantCulture)));
}
