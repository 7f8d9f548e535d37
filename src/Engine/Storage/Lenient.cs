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
    public override bool HandleNull => true;

    public override T Read(ref Utf8JsonReader reader, Type type, JsonSerializerOptions options)
    {
        object? value = reader.TokenType switch
        {
            JsonTokenType.Null => null,
            JsonTokenType.True => true,
            JsonTokenType.False => false,
            JsonTokenType.String => reader.GetString(),
            JsonTokenType.Number => reader.TryGetInt64(out long whole) ? whole : reader.GetDouble(),
            _ => Skip(ref reader),
        };
        if (value is null) return default;
        try
        {
            return convert(value, CultureInfo.InvariantCulture);
        }
        catch (Exception error) when (error is FormatException or OverflowException or InvalidCastException)
        {
            Log.Warning($"A stored value cannot be read as {typeof(T).Name} and counts as 0: {error.Message}");
            return default;
        }
    }

    static string Skip(ref Utf8JsonReader reader)
    {
        reader.Skip();
        return "an object or list";
    }
}

public sealed class LenientBooleanJsonConverter() : LenientJsonConverter<bool>(Convert.ToBoolean)
{
    public override void Write(Utf8JsonWriter writer, bool value, JsonSerializerOptions options) => writer.WriteBooleanValue(value);
}

public sealed class LenientInt16JsonConverter() : LenientJsonConverter<short>(Convert.ToInt16)
{
    public override void Write(Utf8JsonWriter writer, short value, JsonSerializerOptions options) => writer.WriteNumberValue(value);
}

public sealed class LenientInt32JsonConverter() : LenientJsonConverter<int>(Convert.ToInt32)
{
    public override void Write(Utf8JsonWriter writer, int value, JsonSerializerOptions options) => writer.WriteNumberValue(value);
}

public sealed class LenientInt64JsonConverter() : LenientJsonConverter<long>(Convert.ToInt64)
{
    public override void Write(Utf8JsonWriter writer, long value, JsonSerializerOptions options) => writer.WriteNumberValue(value);
}

public sealed class LenientSingleJsonConverter() : LenientJsonConverter<float>(Convert.ToSingle)
{
    public override void Write(Utf8JsonWriter writer, float value, JsonSerializerOptions options)
    {
        if (float.IsFinite(value)) writer.WriteNumberValue(value);
        else writer.WriteNumberValue(0);
    }
}

static class LenientConverters
{
    static readonly Dictionary<Type, JsonConverter> _byType = new JsonConverter[]
    {
        new LenientBooleanJsonConverter(), new LenientInt16JsonConverter(), new LenientInt32JsonConverter(),
        new LenientInt64JsonConverter(), new LenientSingleJsonConverter(),
    }.ToDictionary(converter => converter.Type!);

    public static JsonConverter Of(Type type) => _byType[type];
}
