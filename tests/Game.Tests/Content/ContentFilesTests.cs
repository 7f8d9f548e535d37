/*
 * Checks the content folder, and the XML examples in the documentation, against the classes that
 * content may name. Files reads the folder, and Example finds the fenced XML blocks in the pages.
 * ContentCheck then reports faults, and a test passes when none are left that concern it.
 */
using System.Text.RegularExpressions;
using Drellix.Engine.Content.Checking;

namespace Drellix.Game.Tests.Content;

public partial class ContentFilesTests
{
    static readonly ClassRegistry _classes = new(typeof(World).Assembly, typeof(LocalizationManager).Assembly);

    [Fact]
    public void All_content_is_without_fault()
    {
        var index = ContentIndex.Read(ContentFolder.Find());
        // An empty index would have no faults either, so it must be ruled out first.
        Assert.NotEmpty(index.Names("Template"));
        Assert.Empty(ContentCheck.Run(index, _classes));
    }

    /// <summary>All but the folder "dev" is published.</summary>
    [Fact]
    public void Players_get_no_tools_of_developers()
    {
        var files = Files().Where(file => !file.File.StartsWith("dev/")).ToArray();
        Assert.NotEmpty(files);
        // The space or slash after the name keeps a tool from being found in a longer name that
        // begins the same way.
        foreach (var tool in typeof(DrellixGame).Assembly.GetTypes().Where(static type => type.Namespace?.StartsWith("Drellix.Game.DevTools") == true))
            Assert.DoesNotContain(files, file => file.Text.Contains($"<{tool.Name} ") || file.Text.Contains($"<{tool.Name}/"));
    }

    [Fact]
    public void Examples_of_the_pages_work_when_they_are_pasted()
    {
        string project = Path.GetDirectoryName(ContentFolder.Find())!;
        string[] pages = ["README.md", "docs/content.md"];
        // An example may be a whole file or a fragment. Its own Content tags are taken off and one
        // pair put around it, so both have a single root. The ~ marks its faults for the filter
        // below.
        var examples = pages.SelectMany(page => Example().Matches(File.ReadAllText(Path.Combine(project, page))).Select((match, i) =>
            (File: $"~{page} example {i + 1}",
                Text: $"<Content>{match.Groups[1].Value.Replace("<Content>", "").Replace("</Content>", "")}</Content>"))).ToArray();
        Assert.True(examples.Length > pages.Length);
        // They stand last, so that a name that is taken is their fault.
        var faults = ContentCheck.Run(ContentIndex.Of([.. Files(), .. examples]), _classes);
        Assert.Equal("", string.Join("\n", faults.Where(fault => fault.File.StartsWith('~'))));
    }

    static IEnumerable<(string File, string Text)> Files()
    {
        string content = ContentFolder.Find();
        // Slashes are made the same on every system, because the tests for dev/ and to-make/ rely
        // on them.
        return Directory.GetFiles(content, "*", SearchOption.AllDirectories)
            .Select(path => (File: Path.GetRelativePath(content, path).Replace('\\', '/'), Path: path))
            .Where(file => file.File.EndsWith(".xml") || file.File.StartsWith("to-make/"))
            .Select(file => (file.File, Text: File.ReadAllText(file.Path)));
    }

    /// <summary>
    /// Singleline lets the dot cross line breaks, and the lazy match stops at the nearest closing
    /// fence.
    /// </summary>
    [GeneratedRegex("```xml\n(.*?)```", RegexOptions.Singleline)]
    private static partial Regex Example();
}
