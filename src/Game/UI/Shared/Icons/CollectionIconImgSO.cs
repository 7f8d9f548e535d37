/*
 * Finds the picture or the name of an item by its id, for catalogues such as VehicleSO and
 * DroneSO, which add only a type of their own to bind them by.
 */
namespace Drellix.Game.UI.Shared;

/// <summary>Pictures and names of things by their ids.</summary>
public abstract class CollectionIconImgSO
{
    [Setting] public List<Item> Items { get; private set; } = [];

    /// <summary>
    /// Null for an id that is not listed, as for an item without a picture.
    /// </summary>
    public string? GetItemWithID(int id) => Items.FindBy(id, static (item, id) => item.Id == id)?.Image;

    /// <summary>In the player's language.</summary>
    public string? GetNameWithID(int id) => Items.Find(item => item.Id == id) is { } found ? LocalizationManager.GetTranslation(found.Name) : null;
}

public sealed class Item
{
    [Setting] public int Id { get; private set; }

    [Setting("Term.", Names = "Term")] public string Name { get; private set; } = "";

    [Setting(Names = "Icon")] public string? Image { get; private set; }
}
