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
        Assert.NotEmpty(index.Names("Template"));
        Assert.Equal("", string.Join("\n", ContentCheck.Run(index, _classes)));
    }

    [Fact]
    public void Examples_of_the_pages_work_when_they_are_pasted()
    {
        string content = ContentFolder.Find(), project = Path.GetDirectoryName(content)!;
        var files = Directory.GetFiles(content, "*", SearchOption.AllDirectories)
            .Select(path => (File: Path.GetRelativePath(content, path).Replace('\\', '/'), Path: path))
            .Where(file => file.File.EndsWith(".xml") || file.File.StartsWith("to-make/"))
            .Select(file => (file.File, Text: File.ReadAllText(file.Path)));
        string[] pages = ["README.md", "docs/content.md"];
        var examples = pages.SelectMany(page => Example().Matches(File.ReadAllText(Path.Combine(project, page))).Select((match, i) =>
            (File: $"~{page} example {i + 1}",
                Text: $"<Content>{match.Groups[1].Value.Replace("<Content>", "").Replace("</Content>", "")}</Content>"))).ToArray();
        Assert.True(examples.Length > pages.Length);
        // They stand last, so that a name that is taken is their fault.
        var faults = ContentCheck.Run(ContentIndex.Of([.. files, .. examples]), _classes);
        Assert.Equal("", string.Join("\n", faults.Where(fault => fault.File.StartsWith('~'))));
    }

    [GeneratedRegex("```xml\n(.*?)```", RegexOptions.Singleline)]
    private static partial Regex Example();
}
