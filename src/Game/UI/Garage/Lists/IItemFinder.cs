namespace Drellix.Game.UI.Garage;

/// <summary>Leads to an item of a list, for those who show it to the player.</summary>
public interface IItemFinder
{
    void MoveScrollWithMapID(int mapID);

    /// <summary>Its cell, if it is in view.</summary>
    BaseItem? GetItemWithMapID(int mapID);

    /// <summary>What puts the item to use; null until it is chosen.</summary>
    Button? GetFitButton(int mapID);
}
