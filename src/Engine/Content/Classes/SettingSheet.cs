/*
 * Collects by reflection the members of a type that content may set, and keeps one sheet per type
 * for all callers. The constructor walks the classes from the base down and has Read gather the
 * marked members; only if that finds none may a second walk take the open ones. Both fill the list
 * and the name lookup together.
 */
using System.Collections.Concurrent;
using System.Reflection;

namespace Drellix.Engine.Content.Classes;

/// <summary>
/// The settings of a class, base class first. A plain record without a single marked member offers all its public ones.
/// </summary>
sealed class SettingSheet
{
    /// <summary>
    /// DeclaredOnly leaves each level its own members, so private ones of base classes are found
    /// and none is read twice.
    /// </summary>
    const BindingFlags Declared = BindingFlags.Instance | BindingFlags.Public | BindingFlags.NonPublic | BindingFlags.DeclaredOnly;

    static readonly ConcurrentDictionary<Type, SettingSheet> _sheets = new();

    readonly Dictionary<string, Setting> _byName = new(StringComparer.OrdinalIgnoreCase);
    readonly List<Setting> _all = [];

    SettingSheet(Type type)
    {
        IsWidget = type.IsDefined(typeof(WidgetAttribute), true);
        IsSeveral = type.IsDefined(typeof(SeveralAttribute), true);
        IsPartner = type.IsDefined(typeof(PartnerAttribute), true);
        var chain = new Stack<Type>();
        for (var at = type; at is not null && at != typeof(object) && at != typeof(ValueType); at = at.BaseType) chain.Push(at);
        foreach (var level in chain) Read(level, static member => member.IsDefined(typeof(SettingAttribute), false));
        // Components and transforms without marks keep an empty sheet.
        if (_all.Count > 0 || typeof(Component).IsAssignableFrom(type) || typeof(Transform).IsAssignableFrom(type)) return;
        foreach (var level in chain) Read(level, IsOpen);
    }

    public IReadOnlyList<Setting> All => _all;

    /// <summary>Whether the class carries the mark of that name.</summary>
    public bool IsWidget { get; }

    public bool IsSeveral { get; }

    public bool IsPartner { get; }

    public static SettingSheet Of(Type type) => _sheets.GetOrAdd(type, static each => new SettingSheet(each));

    public Setting? Find(string name) => _byName.GetValueOrDefault(name);

    void Read(Type level, Func<MemberInfo, bool> isWanted)
    {
        foreach (var member in level.GetMembers(Declared))
        {
            if (member is not (FieldInfo or PropertyInfo) || !isWanted(member)) continue;
            var setting = new Setting(member);
            // The later member wins: a derived Speed replaces a base _speed, as both names match,
            // and moves to the end.
            if (_byName.TryGetValue(setting.Name, out var hidden)) _all.Remove(hidden);
            _byName[setting.Name] = setting;
            _all.Add(setting);
        }
    }

    static bool IsOpen(MemberInfo member) => member switch
    {
        FieldInfo field => field is { IsPublic: true, IsInitOnly: false },
        PropertyInfo property => property.SetMethod is { IsPublic: true } && property.GetIndexParameters().Length == 0,
        _ => false,
    };
}
