namespace Drellix.Game.UI.Garage.Panels;

/// <summary>One kind of equipment as the card of its panel describes it. Items are named by their map ids.</summary>
public abstract class EquipmentKind(UserRecordManager player)
{
    protected UserRecordManager Player => player;

    public abstract ItemType Type { get; }

    /// <summary>The item fitted in a slot; -1 for none.</summary>
    public abstract int FittedAt(int slot);

    public abstract ItemFacts Describe(int mapID);
}
