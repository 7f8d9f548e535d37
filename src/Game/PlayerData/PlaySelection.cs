/*
 * Holds the vehicle, weapon and drone picked for one squad member, which SetSquad replaces
 * together, and a list of boosters.
 */
namespace Drellix.Game.PlayerData;

/// <summary>One member of a chosen squad; -1 is none.</summary>
public sealed class PlaySelection
{
    public int VehicleID { get; private set; } = -1;

    public int WeaponID { get; private set; } = -1;

    public int DroneID { get; private set; } = -1;

    public List<int> BoosterIDs { get; } = [];

    /// <summary>
    /// A weapon alone does not count as a selection.
    /// </summary>
    public bool IsSelectSomething => VehicleID >= 0 || DroneID >= 0;

    public void SetSquad(int vehicle, int weapon, int drone) => (VehicleID, WeaponID, DroneID) = (vehicle, weapon, drone);
}
