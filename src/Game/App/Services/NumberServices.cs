using System.Globalization;

namespace Drellix.Game.App.Services;

/// <summary>Short texts for large numbers: 1.23 K, 12.34 M.</summary>
public static class NumberServices
{
    static readonly string[] _suffixes = ["K", "M", "B", "T"];

    /// <summary>0 to 999, which battles show again and again.</summary>
    static readonly string[] _optimizedNumberToStringArray =
        [.. Enumerable.Range(0, 1000).Select(number => number.ToString(CultureInfo.InvariantCulture))];

    public static string ToStringScientific(float number) => FormatNumber(number);

    /// <summary>Digits beyond the hundredths are cut, never rounded, so that nobody reads more than there is.</summary>
    public static string FormatNumber(float number)
    {
        float size = MathF.Abs(MathF.Floor(number));
        string sign = number < 0 ? "-" : "";
        if (size < 1000) return number < 0 ? sign + GetNumberOptimized((int)size) : GetNumberOptimized((int)size);

        float unit = 1000;
        int group = 0;
        for (; group < _suffixes.Length - 1 && size >= unit * 1000; group++) unit *= 1000;
        float share = size / unit, whole = MathF.Floor(share);
        return string.Create(Figures.Culture, $"{sign}{whole + MathF.Floor((share - whole) * 100) / 100:0.00} {_suffixes[group]}");
    }

    /// <summary>The text of a number from 0 to 999, empty for any other.</summary>
    public static string GetNumberOptimized(int number) =>
        (uint)number < (uint)_optimizedNumberToStringArray.Length ? _optimizedNumberToStringArray[number] : "";
}
