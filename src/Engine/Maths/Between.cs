/*
 * Reads a range from text through Numbers, which refuses infinite values and NaN, and writes it in
 * a form that TryParse takes back.
 */
using System.Globalization;

namespace Drellix.Engine.Maths;

/// <summary>A range of numbers, written as one number or as two: "0.3 0.8".</summary>
public readonly record struct Between(float Low, float High)
{
    public Between(float value) : this(value, value)
    {
    }

    public static implicit operator Between(float value) => new(value);

    public static bool TryParse(string? text, out Between range)
    {
        range = default;
        var parts = (text ?? "").Split(' ', StringSplitOptions.RemoveEmptyEntries);
        // With one part, parts[^1] is parts[0] again, so "0.3" gives 0.3 at both ends; null or
        // blank text has no parts and fails.
        if (parts.Length is < 1 or > 2 || !Numbers.TryRead(parts[0], out float low) || !Numbers.TryRead(parts[^1], out float high)) return false;
        range = new Between(low, high);
        return true;
    }

    /// <summary>
    /// A single number comes out twice, as "0.3 0.3".
    /// </summary>
    public override string ToString() => string.Create(CultureInfo.InvariantCulture, $"{Low} {High}");
}
