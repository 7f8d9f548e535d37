namespace Drellix.Game.UI.Shared;

/// <summary>The pieces of a kind of resource that comes in several, by their ids.</summary>
public abstract class ItemResourceSO
{
    [Setting] public List<ItemResource> Items { get; private set; } = [];

    public string? GetItemWithID(int id) => Find(id)?.Image;

    /// <summary>In the player's language.</summary>
    public virtual string? GetNameWithID(int id) => Find(id) is { } found ? LocalizationManager.GetTranslation(found.Name) : null;

    protected ItemResource? Find(int id) => Items.FindBy(id, static (item, id) => item.Id == id);
}

public sealed class ItemResource
{
    [Setting] public int Id { get; private set; }

    [Setting("Term.", Names = "Term")] public string Name { get; private set; } = "";

    [Setting(Names = "Icon")] public string? Image { get; private set; }
}
