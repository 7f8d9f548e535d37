using System.Reflection;
using System.Runtime.CompilerServices;

namespace Drellix.Engine.Content;

/// <summary>Finds classes by the short names that content and tables use.</summary>
public sealed class ClassRegistry
{
    readonly Dictionary<string, List<Type>> _byName = new(StringComparer.Ordinal);

    public ClassRegistry(params IEnumerable<System.Reflection.Assembly> assemblies)
    {
        foreach (var assembly in assemblies.Distinct())
            foreach (var type in TypesOf(assembly))
                if (type.IsClass && !type.ContainsGenericParameters && !typeof(Attribute).IsAssignableFrom(type)
                    && !type.IsDefined(typeof(CompilerGeneratedAttribute), false))
                    Add(type);
    }

    public void Add(Type type)
    {
        string name = NameOf(type);
        if (!_byName.TryGetValue(name, out var types)) _byName.Add(name, types = []);
        types.Add(type);
    }

    public static string NameOf(Type type) => type.GetCustomAttribute<ContentNameAttribute>(false)?.Name ?? type.Name;

    /// <summary>A concrete class of this name that is of the wanted kind, or null.</summary>
    public Type? Find(string name, Type? kind = null)
    {
        if (!_byName.TryGetValue(name, out var types)) return null;
        foreach (var type in types)
            if (!type.IsAbstract && (kind is null || kind.IsAssignableFrom(type))) return type;
        return null;
    }

    /// <summary>An abstract class or an interface of this name, capitals aside.</summary>
    public Type? FindKind(string name) =>
        _byName.Values.SelectMany(types => types).SelectMany(type => type.GetInterfaces().Append(type))
            .FirstOrDefault(type => type.IsAbstract && type.Name.Equals(name, StringComparison.OrdinalIgnoreCase));

    /// <summary>Whether there is a concrete class of this name that derives from the kind, or implements it.</summary>
    /// <param name="kind">The short name of a class or an interface.</param>
    public bool Has(string kind, string name)
    {
        return _byName.TryGetValue(name, out var types) && types.Exists(type => !type.IsAbstract && IsOfKind(type));

        bool IsOfKind(Type type)
        {
            if (Array.Exists(type.GetInterfaces(), face => face.Name == kind)) return true;
            for (Type? each = type; each is not null; each = each.BaseType)
                if (each.Name == kind) return true;
            return false;
        }
    }

    /// <summary>All concrete classes of a kind.</summary>
    public IEnumerable<Type> All(Type kind) => _byName.Values.SelectMany(types => types).Where(type => !type.IsAbstract && kind.IsAssignableFrom(type));

    public IEnumerable<string> Names => _byName.Keys;

    /// <summary>All types that can be loaded; one broken type does not hide the others.</summary>
    public static IEnumerable<Type> TypesOf(System.Reflection.Assembly assembly)
    {
        try
        {
            return assembly.GetTypes();
        }
        catch (ReflectionTypeLoadException error)
        {
            return error.Types.OfType<Type>();
        }
    }
}
