/*
 * Lets marked numbers and switches take whatever JSON value is stored for them, so that one odd
 * value does not stop the whole object from being read. Json.Arrange finds the attribute on a
 * member, asks LenientConverters.Of for the converter of the member's type and sets it, for
 * reading and writing alike. The shared base class turns the token into a boxed value and hands
 * that to the Convert method its subclass passed in. A failed conversion is logged and gives the
 * default. The subclasses add only the writing.
 */
using System.Globalization;
using System.Text.Json;
using System.Text.Json.Serialization;

namespace Drellix.Engine.Storage;

/// <summary>Marks a number or switch that is read from any number, switch or text; what cannot be read counts as 0 or false.</summary>
[AttributeUsage(AttributeTargets.Property | AttributeTargets.Field)]
public sealed class LenientAttribute : Attribute;

/// <summary>Converts to the nearest whole number, halves to the even one.</summary>
public abstract class LenientJsonConverter<T>(Func<object, IFormatProvider, T> convert) : JsonConverter<T> where T : struct
{
    /// <summary>
    /// A null reaches Read and becomes 0 or false without a warning, whereas members that went
    /// through Json.Adapt keep the value they had.
    /// </summary>
    public override bool HandleNull => true;

    public override T Read(ref Utf8JsonReader reader, Type type, JsonSerializerOptions options)
    {
        object? value = reader.TokenType switch
        {
            JsonTokenType.Null => null,
            JsonTokenType.True => true,
            JsonTokenType.False => false,
            JsonTokenType.String => reader.GetString(),
            JsonTokenType.Number => ReadNumber(ref reader),
            _ => Skip(ref reader),
        };
        if (value is null) return default;
        try
        {
            // The invariant culture makes the text "1.5" mean the same on every system. For an
            // int, the number 2.5 gives 2 and 3.5 gives 4, but the text "2.5" is no whole number
            // and ends below as 0. So does 300 for a byte, by overflow.
            return convert(value, CultureInfo.InvariantCulture);
        }
        catch (Exception error) when (error is FormatException or OverflowException or InvalidCastException)
        {
            Log.Warning($"A stored value cannot be read as {typeof(T).Name} and counts as 0: {error.Message}");
            return default;
        }
    }

    /// <summary>Boxed one by one: a common type would be double, which cannot hold every long.</summary>
    static object ReadNumber(ref Utf8JsonReader reader)
    {
        // The order matters: 9007199254740993 fits a long exactly but would lose its last digit as
        // a double. Fractions and numbers beyond ulong fail both tries and are left to the double.
        if (reader.TryGetInt64(out long whole)) return whole;
        if (reader.TryGetUInt64(out ulong large)) return large;
        return reader.GetDouble();
    }

    static string Skip(ref Utf8JsonReader reader)
    {
        // A converter has to leave the reader on the last token of its value, or the serializer
        // throws.
        reader.Skip();
        // No Convert method used here can parse these words, so the value takes the path of a
        // failed conversion, and the warning can quote them.
        return "an object or list";
    }
}

/// <summary>
/// Any number but 0 counts as true. Of texts, only "true" and "false" are understood, in upper or
/// lower case; "1" as text gives false and a warning.
/// </summary>
public sealed class LenientBooleanJsonConverter() : LenientJsonConverter<bool>(Convert.ToBoolean)
{
    public override void Write(Utf8JsonWriter writer, bool value, JsonSerializerOptions options) => writer.WriteBooleanValue(value);
}

public sealed class LenientByteJsonConverter() : LenientJsonConverter<byte>(Convert.ToByte)
{
    public override void Write(Utf8JsonWriter writer, byte value, JsonSerializerOptions options) => writer.WriteNumberValue(value);
}

public sealed class LenientSByteJsonConverter() : LenientJsonConverter<sbyte>(Convert.ToSByte)
{
    public override void Write(Utf8JsonWriter writer, sbyte value, JsonSerializerOptions options) => writer.WriteNumberValue(value);
}

public sealed class LenientInt16JsonConverter() : LenientJsonConverter<short>(Convert.ToInt16)
{
    public override void Write(Utf8JsonWriter writer, short value, JsonSerializerOptions options) => writer.WriteNumberValue(value);
}

public sealed class LenientUInt16JsonConverter() : LenientJsonConverter<ushort>(Convert.ToUInt16)
{
    public override void Write(Utf8JsonWriter writer, ushort value, JsonSerializerOptions options) => writer.WriteNumberValue(value);
}

public sealed class LenientInt32JsonConverter() : LenientJsonConverter<int>(Convert.ToInt32)
{
    public override void Write(Utf8JsonWriter writer, int value, JsonSerializerOptions options) => writer.WriteNumberValue(value);
}

public sealed class LenientUInt32JsonConverter() : LenientJsonConverter<uint>(Convert.ToUInt32)
{
    public override void Write(Utf8JsonWriter writer, uint value, JsonSerializerOptions options) => writer.WriteNumberValue(value);
}

public sealed class LenientInt64JsonConverter() : LenientJsonConverter<long>(Convert.ToInt64)
{
    public override void Write(Utf8JsonWriter writer, long value, JsonSerializerOptions options) => writer.WriteNumberValue(value);
}

public sealed class LenientUInt64JsonConverter() : LenientJsonConverter<ulong>(Convert.ToUInt64)
{
    public override void Write(Utf8JsonWriter writer, ulong value, JsonSerializerOptions options) => writer.WriteNumberValue(value);
}

/// <summary>
/// Too large a number does not overflow here: 1e39 is read as infinity.
/// </summary>
public sealed class LenientSingleJsonConverter() : LenientJsonConverter<float>(Convert.ToSingle)
{
    /// <summary>
    /// The writer throws on NaN and infinity, so they are stored as 0.
    /// </summary>
    public override void Write(Utf8JsonWriter writer, float value, JsonSerializerOptions options) => writer.WriteNumberValue(float.IsFinite(value) ? value : 0);
}

public sealed class LenientDoubleJsonConverter() : LenientJsonConverter<double>(Convert.ToDouble)
{
    public override void Write(Utf8JsonWriter writer, double value, JsonSerializerOptions options) =>
        writer.WriteNumberValue(double.IsFinite(value) ? value : 0);
}

/// <summary>
/// A number beyond the range of decimal, such as 1e29, overflows and counts as 0.
/// </summary>
public sealed class LenientDecimalJsonConverter() : LenientJsonConverter<decimal>(Convert.ToDecimal)
{
    public override void Write(Utf8JsonWriter writer, decimal value, JsonSerializerOptions options) => writer.WriteNumberValue(value);
}

static class LenientConverters
{
    /// <summary>
    /// One converter serves all members of its type, which works because converters keep no state
    /// between calls.
    /// </summary>
    static readonly Dictionary<Type, JsonConverter> _byType = new JsonConverter[]
    {
        new LenientBooleanJsonConverter(), new LenientByteJsonConverter(), new LenientSByteJsonConverter(), new LenientInt16JsonConverter(),
        new LenientUInt16JsonConverter(), new LenientInt32JsonConverter(), new LenientUInt32JsonConverter(), new LenientInt64JsonConverter(),
        new LenientUInt64JsonConverter(), new LenientSingleJsonConverter(), new LenientDoubleJsonConverter(), new LenientDecimalJsonConverter(),
    }.ToDictionary(converter => converter.Type!);

    /// <summary>
    /// Throws for a type that is not in the table, such as an enum or a nullable number, so the
    /// attribute fits only the types listed above.
    /// </summary>
    public static JsonConverter Of(Type type) => _byType[type];
}
