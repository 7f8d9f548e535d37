namespace Drellix.Game.DevTools;

/// <summary>Puts vehicles into the player's squad before it is dropped in, to look at them in a scene.</summary>
[Order(-500)]
public sealed class TrialSquad : Component
{
    [Setting("Rows in the table of vehicles, by slot.")] int[] _vehicles = [0, 2, 8];
    [Setting("Of those that the player does not own yet.")] int _level = 9;
    [Inject] readonly UserRecordManager _record;

    protected override void OnCreated()
    {
        for (int slot = 0; slot < _vehicles.Length; slot++) Put(_record, _vehicles[slot], slot, _level);
    }

    /// <param name="level">If the player does not own the vehicle yet.</param>
    public static void Put(UserRecordManager record, int vehicle, int slot = 0, int level = 0)
    {
        if (!record.IsVehicleInInventory(vehicle)) record.AddVehicleToInventory(vehicle, level, "trial");
        record.SetVehicleMapIDAtSlot(vehicle, slot);
    }
}
