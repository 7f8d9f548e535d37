/*
 * Holds the squad slots and the map ids of what is fitted in each. Init builds a garage with only
 * the first slot open, while Validate repairs a loaded one, so that readers find at least three
 * slots and no null lists. PlayerData creates its slots through NewSlot and leaves the mending of
 * each to VehicleSlot.Validate.
 */
namespace Drellix.Game.PlayerData.Records;

/// <summary>The garage: three squad slots.</summary>
public sealed class PlayerData : IData
{
    public const int SlotCount = 3;

    public VehicleSlot[] Garage { get; set; }

    public void Init()
    {
        Garage = new VehicleSlot[SlotCount];
        // All slots start locked and empty; the first is then opened and given vehicle 0, which is
        // a real map id here.
        for (int i = 0; i < SlotCount; i++) Garage[i] = NewSlot();
        (Garage[0].VehicleMapID, Garage[0].IsUnlock) = (0, true);
    }

    public void Validate()
    {
        if (Garage is null)
        {
            Init();
            return;
        }
        // Every reader counts on three slots.
        if (Garage.Length < SlotCount) Garage = [.. Garage, .. new VehicleSlot[SlotCount - Garage.Length]];
        // Also fills the nulls that the padding added: a garage of one slot gets two, which become
        // locked, empty slots here. Slots beyond the third are kept.
        for (int i = 0; i < Garage.Length; i++) (Garage[i] ??= NewSlot()).Validate();
    }

    public override string ToString() => $"G: {Garage.Length}";

    /// <summary>
    /// Init is needed because a bare slot has ids of 0, which would not mean empty.
    /// </summary>
    static VehicleSlot NewSlot()
    {
        var slot = new VehicleSlot();
        slot.Init();
        return slot;
    }
}

/// <summary>A squad slot and what is fitted in it, by map ids; -1 is none.</summary>
public sealed class VehicleSlot : IFitting
{
    public int VehicleMapID { get; set; }

    /// <summary>A gun of the older kind.</summary>
    public int WeaponMapID { get; set; }

    public int DroneMapID { get; set; }

    public List<int> ModMapIDs { get; set; }

    public List<int> AttachmentMapIDs { get; set; }

    public int SkinID { get; set; }

    public bool IsUnlock { get; set; }

    public void Init()
    {
        ResetIDs();
        IsUnlock = false;
    }

    public void Validate()
    {
        ModMapIDs ??= [];
        AttachmentMapIDs ??= [];
    }

    /// <summary>Empties the slot; it stays open.</summary>
    public void ResetIDs()
    {
        (VehicleMapID, WeaponMapID, DroneMapID, SkinID) = (-1, -1, -1, -1);
        ModMapIDs = [];
        AttachmentMapIDs = [];
    }

    /// <summary>
    /// A type without a case changes nothing. The vehicle id is not among the cases; ResetIDs
    /// clears it.
    /// </summary>
    public void ResetID(ItemType type)
    {
        switch (type)
        {
            case ItemType.Mod: ModMapIDs = []; break;
            case ItemType.Drone: DroneMapID = -1; break;
            case ItemType.Attachment: AttachmentMapIDs = []; break;
            case ItemType.Skin: SkinID = -1; break;
            case ItemType.Weapon: WeaponMapID = -1; break;
        }
    }
}
