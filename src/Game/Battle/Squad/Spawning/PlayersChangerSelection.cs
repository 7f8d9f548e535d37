/*
 * Takes the vehicle and drone of each slot from the selections in _tracker, and moves the
 * tracker's index along with the slot that is spawned.
 */
namespace Drellix.Game.Battle.Squad;

/// <summary>For a squad that was chosen for one run.</summary>
public sealed class PlayersChangerSelection : PlayersChanger
{
    [Inject] readonly GameClientTracker _tracker;

    protected override void OnStarted()
    {
        // Must precede the base call, which copies CurrentSlot into _currentSquadSlot.
        _stats.ChangeSlotIndex(0);
        _tracker.SetSelectionIndex(0);
        base.OnStarted();
    }

    protected override int NextSlot()
    {
        // Scans from slot 0, not from the lost one: healths of 0, 0 and 50 give slot 2.
        for (int slot = 0; slot < _tracker.Selections.Count; slot++)
            if (_stats.GetTotalStatsAtSlot(slot) is { health: > 0 }) return slot;
        return -1;
    }

    protected override void SpawnVehicle(int slot)
    {
        _tracker.SetSelectionIndex(slot);
        var selection = _tracker.Selections[slot];
        _spawner.SpawnNextVehicle(slot, selection.VehicleID, forceHideGun: selection.WeaponID < 0);
    }

    /// <summary>
    /// When no item matches the map id the result is -1, for which the Spawner makes no drone.
    /// </summary>
    protected override int DroneIn(int slot) => _record.GetDroneItemByMapID(_tracker.Selections[slot].DroneID)?.ID ?? -1;
}
