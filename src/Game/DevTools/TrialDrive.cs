using Drellix.Game.UI.Home;

namespace Drellix.Game.DevTools;

/// <summary>Takes a vehicle to the proving road, owned or not.</summary>
public sealed class TrialDrive : Component
{
    [Setting("Row in the table of vehicles.")] int _vehicle;
    [Inject] readonly GameClientTracker _tracker;
    [Inject] readonly SceneDirector _director;

    public void Begin() => new TestDrive(_tracker, _director).Begin(_vehicle);
}
