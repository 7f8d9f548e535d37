namespace Drellix.Game.UI.Home;

/// <summary>Lets the player drive with something before he has it.</summary>
public sealed class TestDrive(GameClientTracker tracker, SceneDirector director)
{
    /// <summary>Takes the keys of what is tried; -1 leaves what the player has.</summary>
    public void Begin(int vehicle = -1, int gun = -1, int drone = -1)
    {
        tracker.SetTrySelection(vehicle, gun, drone);
        director.LoadInnerLoadingScene(SceneNames.Try);
    }
}
