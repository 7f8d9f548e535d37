namespace Drellix.Game.UI.Garage;

/// <summary>Leads to an item of a list, for those who show it to the player.</summary>
public interface IItemFinder
{
    void MoveScrollWithMapID(int mapID);

    /// <summary>Its cell, if it is in view.</summary>
    BaseItem? GetItemWithMapID(int mapID);
}
