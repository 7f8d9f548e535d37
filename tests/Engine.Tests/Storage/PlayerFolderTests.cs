namespace Drellix.Engine.Tests.Storage;

public class PlayerFolderTests
{
    /// <summary>A full or protected disk, or no home at all, is no reason not to start.</summary>
    [Fact]
    public void The_usual_place_may_be_impossible_to_make()
    {
        // Elsewhere the environment doesn't name the place.
        if (!OperatingSystem.IsLinux()) return;
        const string place = "XDG_DATA_HOME";
        using var folder = new TestFolder();
        File.WriteAllText(folder["home"], "no folder");
        string? usual = Environment.GetEnvironmentVariable(place);
        Environment.SetEnvironmentVariable(place, folder["home/share"]);
        try
        {
            var saved = PlayerFolder.OfGame("Game");
            Assert.Equal(folder["home/share/Game"], saved.Path);
            Assert.False(saved.CanTake(1));
        }
        finally
        {
            Environment.SetEnvironmentVariable(place, usual);
        }
    }
}
