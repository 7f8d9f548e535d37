using Drellix.Engine.Content.Checking;

namespace Drellix.Game.Tests.Content;

public class ContentFilesTests
{
    [Fact]
    public void All_content_is_without_fault()
    {
        var folder = new DirectoryInfo(AppContext.BaseDirectory);
        while (!Directory.Exists(Path.Combine(folder.FullName, "content", "tables"))) folder = folder.Parent!;
        var index = ContentIndex.Read(Path.Combine(folder.FullName, "content"));
        Assert.NotEmpty(index.Names("Template"));
        Assert.Equal("", string.Join("\n", ContentCheck.Run(index, new ClassRegistry(typeof(World).Assembly, typeof(LocalizationManager).Assembly))));
    }
}
