namespace Drellix.Game.App.Composition;

/// <summary>Finds classes by their family, so that nobody keeps lists of them.</summary>
public static class ReflectionUtils
{
    /// <summary>All concrete classes of a kind in its own assembly.</summary>
    public static IEnumerable<Type> GetAllDriveType<T>() =>
        ClassRegistry.TypesOf(typeof(T).Assembly).Where(static type => type is { IsClass: true, IsAbstract: false } && typeof(T).IsAssignableFrom(type));
}
