namespace Drellix.Game.DevTools;

/// <summary>Fits a drone to the first vehicle before the squad is dropped in, to look at it in a scene.</summary>
[Order(-500)]
public sealed class TrialDrone : Component
{
    [Setting("Row in the table of drones.")] int _drone;
    [Inject] readonly UserRecordManager _record;

    protected override void OnCreated() => _record.SetDroneMapIDAtSlot(_record.AddDroneToInventory(_drone, 0, "trial"), 0);
}
