namespace Drellix.Benchmarks;

static class ContentFolder
{
    /// <summary>The content of the working copy that holds the program.</summary>
    public static string Find()
    {
        var folder = new DirectoryInfo(AppContext.BaseDirectory);
        while (!Directory.Exists(Path.Combine(folder!.FullName, "content"))) folder = folder.Parent;
        return Path.Combine(folder.FullName, "content");
    }
}
