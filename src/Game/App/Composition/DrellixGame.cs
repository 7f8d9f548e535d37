namespace Drellix.Game.App.Composition;

/// <summary>Where the program enters the game.</summary>
public sealed class DrellixGame : IGame
{
    public string FirstScene => SceneNames.Loading;

    public void Prepare(World world)
    {
        GameBooster.Booster();
        LocalLoadData.Practise();
        world.ProjectInstaller = new ProjectInstaller();
        LocalizationManager.Restore(world);
    }
}
