using System.Buffers;
using System.Collections;
using System.Reflection;
using System.Text.Encodings.Web;
using System.Text.Json;
using System.Text.Json.Serialization;
using System.Text.Json.Serialization.Metadata;

namespace Drellix.Engine.Storage;

/// <summary>
/// The one way of writing objects as text: compact, members in the order of their declaration with the base class first,
/// nulls written. Reading passes over unknown members, and a null leaves a plain number as it is.
/// </summary>
public static class Json
{
    /// <summary>Writing needs nothing that <see cref="Adapt"/> does, which would put each number into an object of its own.</summary>
    static readonly JsonSerializerOptions _reading = MakeOptions(Adapt), _writing = MakeOptions(static (_, member) => member);

    static readonly JsonWriterOptions _layout = new() { Encoder = _writing.Encoder, SkipValidation = true };

    /// <summary>Long enough to be written as long texts are.</summary>
    const string ExampleText = "Somebody wrote this here.";

    public static string Write<T>(T value) => JsonSerializer.Serialize(value, value?.GetType() ?? typeof(T), _writing);

    /// <summary>The same text in UTF-8, behind what is there already.</summary>
    public static void Write(object value, IBufferWriter<byte> target)
    {
        using var writer = new Utf8JsonWriter(target, _layout);
        JsonSerializer.Serialize(writer, value, value.GetType(), _writing);
    }

    public static T Read<T>(string text) => JsonSerializer.Deserialize<T>(text, _reading) ?? throw new JsonException("The text holds no object.");

    public static T Read<T>(ReadOnlySpan<byte> text) => JsonSerializer.Deserialize<T>(text, _reading) ?? throw new JsonException("The text holds no object.");

    /// <summary>Reads the value at which the reader stands.</summary>
    public static object? Read(ref Utf8JsonReader reader, Type type) => JsonSerializer.Deserialize(ref reader, type, _reading);

    /// <summary>A second object with the same saved members.</summary>
    public static T Copy<T>(T value) where T : class => Read<T>(Write(value));

    /// <summary>An object that has an entry in each list, as one that has been in use for long.</summary>
    public static T Example<T>() where T : class => (T)Example(typeof(T), [])!;

    static object? Example(Type type, HashSet<Type> around)
    {
        if (type.IsValueType) return Activator.CreateInstance(type);
        if (type == typeof(string)) return ExampleText;
        var info = _reading.GetTypeInfo(type);
        object? made = type.IsArray ? Array.CreateInstance(info.ElementType!, 1) : info.CreateObject?.Invoke();
        // A class may hold others of its kind.
        if (made is null || !around.Add(type)) return null;
        if (made is Array array) array.SetValue(Example(info.ElementType!, around), 0);
        else if (made is IList list) list.Add(Example(info.ElementType!, around));
        else if (made is IDictionary map && Example(info.KeyType!, around) is { } key) map.Add(key, Example(info.ElementType!, around));
        else if (info.Kind == JsonTypeInfoKind.Object)
            foreach (var member in info.Properties)
                if (Example(member.PropertyType, around) is { } value) member.Set?.Invoke(made, value);
        around.Remove(type);
        return made;
    }

    static JsonSerializerOptions MakeOptions(Func<JsonTypeInfo, JsonPropertyInfo, JsonPropertyInfo> adapt) => new()
    {
        IncludeFields = true,
        Encoder = JavaScriptEncoder.UnsafeRelaxedJsonEscaping,
        NumberHandling = JsonNumberHandling.AllowNamedFloatingPointLiterals,
        TypeInfoResolver = new DefaultJsonTypeInfoResolver { Modifiers = { type => Arrange(type, adapt) } },
    };

    static void Arrange(JsonTypeInfo type, Func<JsonTypeInfo, JsonPropertyInfo, JsonPropertyInfo> adapt)
    {
        if (type.Kind != JsonTypeInfoKind.Object) return;
        var members = type.Properties.OrderBy(member => DepthOf(member)).ToArray();
        type.Properties.Clear();
        foreach (var member in members)
        {
            bool isLenient = member.AttributeProvider is MemberInfo info && info.IsDefined(typeof(LenientAttribute));
            if (isLenient) member.CustomConverter = LenientConverters.Of(member.PropertyType);
            type.Properties.Add(isLenient ? member : adapt(type, member));
        }
    }

    static int DepthOf(JsonPropertyInfo member)
    {
        int depth = 0;
        for (var at = (member.AttributeProvider as MemberInfo)?.DeclaringType; at is not null; at = at.BaseType) depth++;
        return depth;
    }

    /// <summary>A null leaves the number as it is.</summary>
    static JsonPropertyInfo Adapt(JsonTypeInfo type, JsonPropertyInfo member)
    {
        if (member.PropertyType is { IsGenericType: true } list && list.GetGenericTypeDefinition() == typeof(List<>)
            && list.GenericTypeArguments[0].IsDefined(typeof(GaplessAttribute), inherit: true)) CloseGaps(member);
        if (!member.PropertyType.IsValueType || Nullable.GetUnderlyingType(member.PropertyType) is not null || member.Set is not { } set) return member;

        var nullable = type.CreateJsonPropertyInfo(typeof(Nullable<>).MakeGenericType(member.PropertyType), member.Name);
        nullable.Get = member.Get;
        nullable.Set = (target, value) =>
        {
            if (value is not null) set(target, value);
        };
        nullable.AttributeProvider = member.AttributeProvider;
        return nullable;
    }

    static void CloseGaps(JsonPropertyInfo member)
    {
        if (member.Set is not { } set) return;
        member.Set = (target, value) =>
        {
            var list = (IList?)value;
            for (int i = list?.Count - 1 ?? -1; i >= 0; i--)
                if (list![i] is null) list.RemoveAt(i);
            set(target, value);
        };
    }
}
