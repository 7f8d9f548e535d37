using System.Reflection;

namespace Drellix.Game.App.Composition;

/// <summary>Finds classes by their family, so that nobody keeps lists of them.</summary>
public static class ReflectionUtils
{
    /// <summary>All types that can be loaded; one broken type does not hide the others.</summary>
    public static IEnumerable<Type> GetTypesSafely(System.Reflection.Assembly assembly)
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

    /// <summary>All concrete classes of a kind in its own assembly.</summary>
    public static IEnumerable<Type> GetAllDriveType<T>() =>
        GetTypesSafely(typeof(T).Assembly).Where(static type => type is { IsClass: true, IsAbstract: false } && typeof(T).IsAssignableFrom(type));
}
