namespace Drellix.Engine.Content;

/// <summary>Where the content files of a working copy or of an installed game are.</summary>
public static class ContentFolder
{
    /// <summary>The first one upwards from the program. Folders for code about content may have the same name, but no "ui".</summary>
    public static string Find() =>
        TryFind() ?? throw new DirectoryNotFoundException("There is no folder \"content\" beside or above the program.");

    public static string? TryFind()
    {
        for (var at = new DirectoryInfo(AppContext.BaseDirectory); at is not null; at = at.Parent)
        {
            string folder = Path.Combine(at.FullName, "content");
            if (Directory.Exists(Path.Combine(folder, "ui"))) return folder;
        }
        return null;
    }

    /// <summary>Its XML files whose path begins so, such as "battle/units".</summary>
    public static IEnumerable<string> Trees(string folder, string only) =>
        Directory.EnumerateFiles(folder, "*.xml", SearchOption.AllDirectories).Select(path => Path.GetRelativePath(folder, path).Replace('\\', '/'))
            .Where(file => file.StartsWith(only, StringComparison.Ordinal));
}
