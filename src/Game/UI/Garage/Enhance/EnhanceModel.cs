namespace Drellix.Game.UI.Garage;

/// <summary>The item that an enhance screen shows.</summary>
public sealed class EnhanceModel : ConfirmWindowBaseModel
{
    /// <summary>Which of the owned items it is.</summary>
    public int mapId;

    public ItemType itemType;

    /// <summary>The slot of the squad that the garage shows.</summary>
    public int slot;

    /// <summary>Opens the first tab; the screen clears it.</summary>
    public bool resetTab;
}
