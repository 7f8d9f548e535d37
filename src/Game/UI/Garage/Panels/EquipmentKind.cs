using Drellix.Game.UI.Home.Cells;

namespace Drellix.Game.UI.Garage.Panels;

/// <summary>One kind of equipment: which items there are, where they fit and what makes them better. Items are named by their map ids.</summary>
public abstract class EquipmentKind(UserRecordManager player)
{
    protected UserRecordManager Player => player;

    public abstract ItemType Type { get; }

    /// <summary>The item fitted in a slot; -1 for none.</summary>
    public abstract int FittedAt(int slot);

    /// <summary>What is fitted in the slot first, then the other items, the newest first.</summary>
    public abstract List<Data> List(int slot);

    /// <summary>Why the item does not fit; null after it was fitted.</summary>
    public abstract string? Fit(int mapID, int slot);

    public abstract void Remove(int mapID, int slot);

    /// <summary>The price of the next level; null when there is none.</summary>
    public virtual ResourceRecord? UpgradeCost(int mapID) => null;

    public virtual bool Upgrade(int mapID) => false;

    protected static List<Data> ChooseFirst(List<Data> sorted)
    {
        if (sorted is [DataEquipment first, ..]) first.isChoose = true;
        return sorted;
    }

    protected static List<Data> Sort(IEnumerable<DataEquipment> items, int slot) =>
        ChooseFirst([.. items.Reverse().OrderBy(item => item.slot == slot ? 0 : item is DataWeaponMod { canSelect: false } ? 2 : 1)]);
}
