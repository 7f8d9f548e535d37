/*
 * Keeps the state of one owned vehicle: the map ids of what is fitted, the unlocked tuning nodes
 * and the passives with their levels. Init prepares a new vehicle and Validate a loaded one; one
 * of them has to run first, because the other methods use the lists without a null check. Methods
 * that change something return whether they did, so a caller can tell a refused step from a done
 * one. The highest level allowed comes from the caller.
 */
namespace Drellix.Game.PlayerData.Records;

/// <summary>A vehicle with what is fitted on it, its tuning and its passives.</summary>
public sealed class ConstrainUpgradableItem : UpgradableItem
{
    const int FirstPassive = 0;

    public int EvoLevel { get; set; }

    public ConstrainMapItem Constrain { get; set; }

    /// <summary>Nodes of the older tuning, read once to refund them.</summary>
    public List<int>? ListNodeID { get; set; }

    /// <summary>Tuning nodes in the order of unlocking.</summary>
    public List<TuningNodeItem> ListNode { get; set; }

    public List<PassiveItem> Passives { get; set; }

    public void Init()
    {
        Constrain = new();
        Constrain.Init();
        ListNode = [];
        Passives = [];
        UnlockPassive(FirstPassive);
    }

    public void Validate()
    {
        if (Constrain is null)
        {
            Constrain = new();
            // Without this the ids would be 0, which is a valid map id, instead of -1 for nothing
            // fitted.
            Constrain.Init();
        }
        Constrain.Validate();
        // The first passive is given here when the list is missing, not when it is merely empty.
        if (Passives is null)
        {
            Passives = [];
            UnlockPassive(FirstPassive);
        }
        Passives = StoredList.Mend(Passives);
        ListNode = StoredList.Mend(ListNode);
    }

    /// <returns>Whether others were fitted.</returns>
    public bool SetModsConstrain(List<int>? mapIDs) => Constrain.SetModsConstrain(mapIDs);

    /// <inheritdoc cref="SetModsConstrain"/>
    public bool SetAttachmentsConstrain(List<int>? mapIDs) => Constrain.SetAttachmentsConstrain(mapIDs);

    public bool AddNode(int nodeID)
    {
        if (IsUnlockNode(nodeID)) return false;
        ListNode.Add(new TuningNodeItem { ID = nodeID });
        return true;
    }

    public bool UpgradeNode(int nodeID, int max)
    {
        // The pattern turns away a node that is not unlocked and one with a negative level. With
        // max 3, level 2 goes to 3 and returns true; the next call returns false.
        if (ListNode.Find(node => node.ID == nodeID) is not { Level: >= 0 } found || found.Level >= max) return false;
        found.Level++;
        return true;
    }

    public bool IsUnlockNode(int nodeID) => ListNode.Exists(node => node.ID == nodeID);

    public bool IsUnlockPassive(int id) => FindPassive(id) is not null;

    /// <returns>Whether it was locked.</returns>
    public bool UnlockPassive(int id)
    {
        if (IsUnlockPassive(id)) return false;
        Passives.Add(new PassiveItem { ID = id, IsNew = true });
        return true;
    }

    public bool UpgradePassive(int id, int max)
    {
        if (FindPassive(id) is not { Level: >= 0 } found || found.Level >= max) return false;
        found.Level++;
        return true;
    }

    /// <summary>
    /// A locked passive also gives 0; IsUnlockPassive tells it from an unlocked one at level 0.
    /// </summary>
    public int GetPassiveLevel(int passiveID) => FindPassive(passiveID)?.Level ?? 0;

    /// <returns>Whether it was new.</returns>
    public bool RevealPassive(int id)
    {
        if (FindPassive(id) is not { IsNew: true } found) return false;
        found.IsNew = false;
        return true;
    }

    PassiveItem? FindPassive(int id) => Passives.FindBy(id, static (passive, key) => passive.ID == key);
}

/// <summary>What is fitted on a vehicle, by map ids; -1 is none.</summary>
public sealed class ConstrainMapItem : IFitting
{
    public int WeaponMapID { get; set; }

    public int DroneMapID { get; set; }

    public List<int> ModMapIDs { get; set; }

    public List<int> AttachmentMapIDs { get; set; }

    public int SkinID { get; set; }

    public void Init()
    {
        (WeaponMapID, DroneMapID, SkinID) = (-1, -1, -1);
        ModMapIDs = [];
        AttachmentMapIDs = [];
    }

    public void Validate()
    {
        ModMapIDs ??= [];
        AttachmentMapIDs ??= [];
    }

    /// <summary>
    /// Null takes off all mods, and gives false if none were fitted.
    /// </summary>
    public bool SetModsConstrain(List<int>? mapIDs) => Replace(ModMapIDs, mapIDs ?? []);

    public bool SetAttachmentsConstrain(List<int>? mapIDs) => Replace(AttachmentMapIDs, mapIDs ?? []);

    static bool Replace(List<int> fitted, List<int> mapIDs)
    {
        // Order counts: [1, 2] against [2, 1] is a change, while the same ids in the same order
        // leave the list alone.
        if (fitted.SequenceEqual(mapIDs)) return false;
        int[] copy = [.. mapIDs];
        // The list object stays and gets new contents, so references to it remain current.
        fitted.Clear();
        fitted.AddRange(copy);
        return true;
    }
}
