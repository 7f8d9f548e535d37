/*
 * Sends messages through the static word filter and compares both the cleaned text and the
 * verdict, with a fresh game run around each case.
 */
namespace Drellix.Game.Tests.App.Util;

public sealed class WordFilterTests : IDisposable
{
    readonly GameRun _game = new();

    public void Dispose() => _game.Dispose();

    [Theory]
    [InlineData("  Well played!  ", "Well played!")]
    [InlineData("What a Bastard.", "What a *******.")]
    [InlineData("Greetings from Scunthorpe", "Greetings from Scunthorpe")]
    [InlineData("cheap coins at shady-coins.com/now", "cheap coins at *******************")]
    [InlineData("你这个傻逼！", "你这个**！")]
    [InlineData("See you.Come back", "See you.Come back")]
    [InlineData(null, "")]
    public void Messages_are_cleaned(string? message, string shown)
    {
        Assert.Equal(shown, WordFilterWrapper.GetRefineText(message));
        // Trimming alone is no offence: the padded "Well played!" changes but must still give
        // false, and so must null.
        Assert.Equal(message is not null && message.Trim() != shown, WordFilterWrapper.CheckBadWord(message));
    }
}
