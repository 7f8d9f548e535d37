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

    public void EndPlay(World world)
    {
        world.Project.TryResolve<SignalBus>()?.Fire<StartLoadingNewSceneSignal>();
        world.Project.TryResolve<GameClientTracker>()?.ForgetPlay();
    }

    /// <summary>Units, shots and vehicles live only in a battle, and screens ask for the services of home.</summary>
    public string? ShowroomOf(SceneObject template) =>
        template.Transform is UIRect ? "ScreenShowroom"
        : template.GetAllBelow<Component>(withInactive: true).Exists(IsOfBattle) ? "BattleShowroom"
        : null;

    static bool IsOfBattle(Component component) => component.GetType().Namespace?.StartsWith("Drellix.Game.Battle", StringComparison.Ordinal) == true;
}
