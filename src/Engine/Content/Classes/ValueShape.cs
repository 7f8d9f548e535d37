using System.Collections.Concurrent;

namespace Drellix.Engine.Content.Classes;

/// <summary>What content sees of a member's type: a list or map of something, a link, a record, or a plain value.</summary>
sealed class ValueShape
{
    static readonly ConcurrentDictionary<Type, ValueShape> _shapes = new();

    /// <summary>Asked for by several threads at once. A nullable would be written in two steps, and read between them.</summary>
    readonly Lazy<bool> _isPlain;

    ValueShape(Type type)
    {
        Type = Nullable.GetUnderlyingType(type) ?? type;
        if (Type.IsArray) Item = Type.GetElementType();
        else if (Type.IsGenericType)
        {
            var general = Type.GetGenericTypeDefinition();
            var arguments = Type.GetGenericArguments();
            if (general == typeof(Dictionary<,>) || general == typeof(IReadOnlyDictionary<,>) || general == typeof(IDictionary<,>))
                (Key, Item) = (arguments[0], arguments[1]);
            else if (general == typeof(List<>) || general == typeof(IReadOnlyList<>) || general == typeof(IList<>) || general == typeof(IEnumerable<>)
                || general == typeof(IReadOnlyCollection<>) || general == typeof(HashSet<>)) Item = arguments[0];
        }
        IsLink = typeof(Component).IsAssignableFrom(Type) || Type == typeof(SceneObject) || typeof(Transform).IsAssignableFrom(Type);
        Parse = ParserOf(Type);
        _isPlain = new(FindPlain, LazyThreadSafetyMode.PublicationOnly);
    }

    public static ValueShape Of(Type type) => _shapes.GetOrAdd(type, static each => new ValueShape(each));

    public Type Type { get; }

    /// <summary>Of a list or of the values of a map.</summary>
    public Type? Item { get; }

    public Type? Key { get; }

    public bool IsList => Item is not null;

    /// <summary>Points to an object or component, in the same tree or of another template.</summary>
    public bool IsLink { get; }

    /// <summary>A class or struct of our own whose members are set one by one.</summary>
    public bool IsRecord => !IsList && !IsLink && Type != typeof(string) && !Type.IsPrimitive && !Type.IsEnum && !Type.IsInterface && !Type.IsAbstract
        && Type.Namespace?.StartsWith("System") != true && SettingSheet.Of(Type).All.Count > 0;

    /// <summary>Holds nothing that a copy would have to re-point or make anew.</summary>
    public bool IsPlain => _isPlain.Value;

    /// <summary>The type's own <c>TryParse(string, out T)</c>.</summary>
    public Func<string, object?>? Parse { get; }

    bool FindPlain() => Type == typeof(string) || (Type.IsValueType && (!IsRecord || SettingSheet.Of(Type).All.All(static setting => setting.IsPlain)));

    static Func<string, object?>? ParserOf(Type type)
    {
        if (type.IsPrimitive || type.IsEnum || type.IsInterface) return null;
        var method = type.GetMethod("TryParse", [typeof(string), type.MakeByRefType()]);
        if (method is not { IsStatic: true } || method.ReturnType != typeof(bool)) return null;
        return text =>
        {
            object?[] arguments = [text, null];
            return method.Invoke(null, arguments) is true ? arguments[1] : null;
        };
    }
}
