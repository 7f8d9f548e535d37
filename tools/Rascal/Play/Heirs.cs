namespace Drellix.Rascal.Play;

/// <summary>The classes of a folder, which nothing else names.</summary>
static class Heirs
{
    /// <summary>One of each, always in the same order.</summary>
    public static IEnumerable<T> Find<T>() => typeof(T).Assembly.GetTypes().Where(static type => type.IsSubclassOf(typeof(T)) && !type.IsAbstract)
        .OrderBy(static type => type.FullName, StringComparer.Ordinal).Select(static type => (T)Activator.CreateInstance(type)!);
}
