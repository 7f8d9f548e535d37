/*
 * Checks the digests of texts and files and the encoding of version strings. Texts are normalised
 * before hashing, while files are hashed as they are.
 */
namespace Drellix.Game.Tests.App.Services;

public sealed class SecurityServicesTests : IDisposable
{
    const string Empty = "e3b0c44298fc1c149afbf4c8996fb92427ae41e4649b934ca495991b7852b855";

    readonly World _world = new();

    public void Dispose() => _world.Dispose();

    [Fact]
    public void Line_ends_do_not_change_the_digest_of_a_text_but_that_of_a_file()
    {
        Assert.Equal(Empty, SecurityServices.GetHashString(" \r\n"));
        // A Windows line end counts as a plain one and the last one is dropped, but spaces between
        // words still matter.
        Assert.Equal(SecurityServices.GetHashString("a b\nc"), SecurityServices.GetHashString("a b\r\nc\n"));
        Assert.NotEqual(SecurityServices.GetHashString("a b"), SecurityServices.GetHashString("ab"));

        string path = Path.GetTempFileName();
        // GetTempFileName creates a file of zero bytes, which must match the digest of a text made
        // only of white space.
        Assert.Equal(Empty, SecurityServices.GetHashFromFile(path));
        File.WriteAllText(path, "\n");
        Assert.NotEqual(Empty, SecurityServices.GetHashFromFile(path));
        File.Delete(path);
        // The file is gone by now, and the call must return instead of throwing.
        Assert.Equal("", SecurityServices.GetHashFromFile(path));
    }

    /// <summary>
    /// Each part is followed by the separator, so 1.20.3 becomes 1xyz20xyz3xyz. Decode is not told
    /// the separator, and an empty part is lost: 1..3 comes back as 1.3.
    /// </summary>
    [Theory]
    [InlineData("1.20.3", "1xyz20xyz3xyz", "1.20.3")]
    [InlineData("1..3", "1xyzxyz3xyz", "1.3")]
    [InlineData("", "xyz", "")]
    public void Versions_are_written_without_dots(string version, string encoded, string decoded)
    {
        Assert.Equal(encoded, SimpleEncode.Encode(version, "xyz"));
        Assert.Equal(decoded, SimpleEncode.Decode(encoded));
    }
}
