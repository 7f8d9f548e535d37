namespace Drellix.Game.UI.Shared;

/// <summary>Pictures that players choose for themselves, by number.</summary>
public sealed class AvatarPlayerSO
{
    [Setting] public List<ItemAvatar> Items { get; private set; } = [];

    public string? GetItemWithID(int id) => id >= 0 && id < Items.Count ? Items[id].Image : null;
}

public sealed class ItemAvatar
{
    [Setting(Names = "Icon")] public string? Image { get; private set; }
}
