/*
 * Turns the text of a setting into a value of the type it wants. TryRead tries the types known
 * here, then the parser that the type's shape brings, then a static TryParse on the type that
 * takes a palette. Throughout, null means "cannot be read this way" and lets the next attempt have
 * its turn, so the helpers return null for bad text instead of throwing. Whole numbers are parsed
 * with the invariant culture, so the machine's language does not matter.
 */
using System.Globalization;
using System.Text.RegularExpressions;
using Drellix.Engine.Content.Classes;

namespace Drellix.Engine.Content.Building;

/// <summary>Plain values: all that is neither a link nor made of other things.</summary>
sealed partial class ValueReader(Palette palette)
{
    public bool TryRead(Type wanted, string text, out object? value)
    {
        var shape = ValueShape.Of(wanted);
        // The results are boxed, so 0 and false are not null and count as read.
        value = Read(shape.Type, text) ?? shape.Parse?.Invoke(text) ?? ReadWithPalette(shape.Type, text);
        return value is not null;
    }

    object? Read(Type type, string text)
    {
        // Breaks go first: a written \n turned into a real one beforehand would be swallowed
        // together with four or more spaces behind it. Fewer than five white spaces in a row stay
        // as they are.
        if (type == typeof(string)) return Break().Replace(text, " ").Replace("\\n", "\n");
        // Cast before boxing, since a boxed double cannot be unboxed as a float.
        if (type == typeof(float)) return Number(text) is { } number ? (float)number : null;
        // A number is taken as it stands, so "3" is 3 and not the bit of layer 3. Only text that
        // is no int is tried as names of layers.
        if (type == typeof(int)) return int.TryParse(text, NumberStyles.AllowLeadingSign, CultureInfo.InvariantCulture, out int whole) ? whole : ReadMask(text);
        if (type == typeof(bool)) return bool.TryParse(text, out bool flag) ? flag : null;
        if (type.IsEnum) return ReadChoice(type, text);
        if (type == typeof(double)) return Number(text);
        if (type == typeof(long)) return long.TryParse(text, NumberStyles.AllowLeadingSign, CultureInfo.InvariantCulture, out long big) ? big : null;
        if (type == typeof(Colour)) return palette.TryRead(text, out Colour colour) ? colour : null;
        if (type == typeof(Paint)) return palette.TryRead(text, out Paint paint) ? paint : null;
        if (type == typeof(Quaternion)) return ReadTurn(text);
        if (type == typeof(object)) return ReadAny(text);
        return type.IsPrimitive ? Convertible(type, text) : ReadVector(type, text);
    }

    /// <summary>For settings that take whatever is written: a number, a switch, else the text.</summary>
    static object ReadAny(string text)
    {
        // The narrowest reading wins: "5" becomes an int, "5.5" a float, "true" a bool, and
        // anything else stays text, so this gives no null.
        if (int.TryParse(text, NumberStyles.AllowLeadingSign, CultureInfo.InvariantCulture, out int whole)) return whole;
        if (Number(text) is { } real) return (float)real;
        return bool.TryParse(text, out bool flag) ? flag : text;
    }

    /// <summary>One number counts for all sides, missing ones are 0. Null when it is no vector.</summary>
    static object? ReadVector(Type type, string text)
    {
        // 0 marks a type that is no vector.
        int sides = type == typeof(Vector2) ? 2 : type == typeof(Vector3) ? 3 : type == typeof(Vector4) ? 4 : 0;
        if (sides == 0 || !Numbers.TryReadAll(text, out var parts) || parts.Length > sides) return null;
        // Four long for all three types, as each constructor takes only what it needs from the
        // front. For a Vector3, "2" gives 2 2 2 and "1 2" gives 1 2 0.
        Span<float> all = stackalloc float[4];
        if (parts.Length == 1) all.Fill(parts[0]);
        else parts.CopyTo(all);
        return sides switch { 2 => new Vector2(all), 3 => new Vector3(all), _ => new Vector4(all) };
    }

    /// <summary>Three angles in degrees, one about z, or a named rotation.</summary>
    public static object? ReadTurn(string text) => text switch
    {
        "up" => Rotations.OnMapUp,
        "down" => Rotations.OnMapDown,
        "shot" => Rotations.Shot,
        _ => Numbers.TryReadAll(text, out var angles) ? angles switch
        {
            [var z] => Rotations.FromEuler(0, 0, z),
            [var x, var y, var z] => Rotations.FromEuler(x, y, z),
            _ => null,
        } : null,
    };

    static double? Number(string text) => Numbers.TryRead(text, out double number) ? number : null;

    static object? Convertible(Type type, string text)
    {
        // ChangeType reports bad text by throwing. These three errors only mean that the text does
        // not fit the type; others pass through.
        try
        {
            return Convert.ChangeType(text, type, CultureInfo.InvariantCulture);
        }
        catch (Exception error) when (error is FormatException or OverflowException or InvalidCastException)
        {
            return null;
        }
    }

    /// <summary>Names of layers give their mask.</summary>
    static object? ReadMask(string text)
    {
        int mask = 0;
        foreach (var name in text.Split([' ', ','], StringSplitOptions.RemoveEmptyEntries))
        {
            // One unknown name spoils the whole text, so a misspelt layer does not yield a smaller
            // mask.
            if (!Layers.TryGetNumber(name, out int layer)) return null;
            mask |= Layers.Bit(layer);
        }
        // No bit set means that no name was given, which counts as unreadable and not as a mask of
        // 0.
        return mask == 0 ? null : mask;
    }

    /// <summary>One name, or several of a flag set. "in-out-quad" is InOutQuad.</summary>
    static object? ReadChoice(Type type, string text)
    {
        bool isSet = type.IsDefined(typeof(FlagsAttribute), false);
        var names = text.Replace("-", "");
        // Enum.TryParse wants commas between flags: "fire, ice" and "fire ice" both become
        // "fire,ice".
        if (isSet) names = string.Join(',', names.Split([' ', ','], StringSplitOptions.RemoveEmptyEntries));
        // Enum.TryParse also accepts numbers, even those without a name, so a leading digit is
        // refused. "-3" is refused as well, since its sign went with the hyphens.
        return names.Length > 0 && !char.IsDigit(names[0]) && Enum.TryParse(type, names, ignoreCase: true, out var value) ? value : null;
    }

    object? ReadWithPalette(Type type, string text)
    {
        if (type.IsPrimitive || type.IsEnum || type.IsInterface) return null;
        // An out parameter has a by-reference type in reflection, hence MakeByRefType; without it
        // the method would not be found.
        var method = type.GetMethod("TryParse", [typeof(string), typeof(Palette), type.MakeByRefType()]);
        object?[] arguments = [text, palette, null];
        // Invoke writes the out value back into the array, so the result is in the last slot.
        return method is { IsStatic: true } && method.Invoke(null, arguments) is true ? arguments[2] : null;
    }

    /// <summary>Where a text goes on in the next line of its file: XML makes the break a space before those of the next line.</summary>
    [GeneratedRegex(@"\s{5,}")]
    private static partial Regex Break();
}
