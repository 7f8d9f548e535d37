/*
 * Checks that NewTerm writes a term into the folder of each language and refuses file names that
 * lead elsewhere. Each test works in a temporary folder of its own with two languages, deleted
 * afterwards.
 */
using Drellix.Desktop.Tools;

namespace Drellix.Desktop.Tests.Tools;

public sealed class NewTermTests : IDisposable
{
    readonly string _content = Directory.CreateTempSubdirectory().FullName;

    public NewTermTests()
    {
        foreach (string folder in new[] { "texts/en", "texts/de" }) Directory.CreateDirectory(Path.Combine(_content, folder));
    }

    public void Dispose() => Directory.Delete(_content, recursive: true);

    [Theory]
    [InlineData("../../battle")]
    [InlineData("..")]
    [InlineData("other/friends")]
    [InlineData("other\\friends")]
    [InlineData("/tmp/friends")]
    [InlineData("")]
    public void A_term_never_leaves_the_folders_of_the_languages(string file)
    {
        Assert.Throws<OptionException>(() => NewTerm.Write(_content, file, "friend_add", "Add"));
        // The refusal must come before anything is written, even for the first language.
        Assert.Empty(Directory.GetFiles(_content, "*", SearchOption.AllDirectories));
    }

    [Fact]
    public void A_term_comes_into_every_language()
    {
        NewTerm.Write(_content, "friends-more", "friend_add", "Add");
        // The file did not exist before, and its line ends with \n on any system.
        foreach (string language in new[] { "en", "de" })
            Assert.Equal("friend_add = Add\n", File.ReadAllText(Path.Combine(_content, "texts", language, "friends-more.txt")));
    }
}
