namespace Drellix.Game.App.Composition;

/// <summary>Where the program enters the game.</summary>
public sealed class DrellixGame : IGame
{
    public string FirstScene => "FakeLoading";

    public void Prepare(World world) => world.ProjectInstaller = new ProjectInstaller();
}
