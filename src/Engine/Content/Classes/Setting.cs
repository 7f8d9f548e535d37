using System.Collections;
using System.Reflection;

namespace Drellix.Engine.Content.Classes;

/// <summary>One member that content may set.</summary>
sealed class Setting
{
    readonly FieldInfo? _field;
    readonly PropertyInfo? _property;
    readonly Lazy<bool> _mayBeNull;

    public Setting(MemberInfo member)
    {
        (_field, _property, Member) = (member as FieldInfo, member as PropertyInfo, member);
        Mark = member.GetCustomAttribute<SettingAttribute>();
        Name = Mark?.Name ?? Plain(member.Name);
        Type = _field?.FieldType ?? _property!.PropertyType;
        CanCopy = _property is null || _property.CanWrite;
        _mayBeNull = new(MayBeNull);
    }

    /// <summary>Without a leading "_" or "m_"; capitals do not matter.</summary>
    public string Name { get; }

    public Type Type { get; }

    public MemberInfo Member { get; }

    public SettingAttribute? Mark { get; }

    public bool CanCopy { get; }

    /// <summary>Its values hold no references that a copy would have to change.</summary>
    public bool IsPlain => ValueShape.Of(Type).IsPlain;

    /// <summary>Its class counts on a value: it is marked so, or its type holds no null.</summary>
    public bool IsNeeded => Mark is { Required: true } || !_mayBeNull.Value;

    /// <summary>Whether nothing has set what the class counts on.</summary>
    public bool IsMissing(object target) => Get(target) switch
    {
        null => IsNeeded,
        "" or ICollection { Count: 0 } => Mark is { Required: true },
        _ => false,
    };

    /// <summary>The effects that would play for ever, though nobody stops them.</summary>
    public IEnumerable<SceneObject> FindEndless(object target) => Mark is not { PlaysOnce: true } ? [] : Get(target) switch
    {
        SceneObject effect => FindEndless([effect]),
        IEnumerable<SceneObject> effects => FindEndless(effects),
        _ => [],
    };

    public object? Get(object target) => _field is not null ? _field.GetValue(target) : _property!.GetValue(target);

    public void Set(object target, object? value)
    {
        if (_field is not null) _field.SetValue(target, value);
        else _property!.SetValue(target, value);
    }

    static IEnumerable<SceneObject> FindEndless(IEnumerable<SceneObject> effects) =>
        effects.Where(static effect => effect.Get<IOneShot>() is not { IsEndless: false });

    bool MayBeNull()
    {
        if (Type.IsValueType) return Nullable.GetUnderlyingType(Type) is not null;
        var context = new NullabilityInfoContext();
        return (_field is not null ? context.Create(_field) : context.Create(_property!)).ReadState == NullabilityState.Nullable;
    }

    static string Plain(string name) => name.StartsWith("m_") ? name[2..] : name.TrimStart('_');
}
