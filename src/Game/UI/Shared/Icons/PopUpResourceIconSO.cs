/*
 * Finds the large picture of a resource, along with its size, by kind and id together.
 */
namespace Drellix.Game.UI.Shared;

/// <summary>Large pictures of resources in the offers of a battle.</summary>
public sealed class PopUpResourceIconSO
{
    [Setting] public List<PopUpResourceIconItem> Items { get; private set; } = [];

    public PopUpResourceIconItem? GetPopUpResourceIconInfo(ResourceRecord record) => GetPopUpResourceIconInfo(record.Type, record.ItemID);

    /// <summary>
    /// Both must match, so one id can stand under several kinds. The first match counts; without
    /// one the result is null, with no fallback to the icons of ResourceIconSO.
    /// </summary>
    public PopUpResourceIconItem? GetPopUpResourceIconInfo(ResourceType type, int itemID) => Items.Find(item => item.Type == type && item.Id == itemID);
}

public sealed class PopUpResourceIconItem
{
    [Setting] public int Id { get; private set; }

    [Setting] public ResourceType Type { get; private set; }

    [Setting(Names = "Icon")] public string? Image { get; private set; }

    [Setting("Canvas units.")] public float Width { get; private set; }

    [Setting("Canvas units.")] public float Height { get; private set; }

    /// <summary>
    /// At the default of 1 the picture is as large as its room.
    /// </summary>
    [Setting("Size of the picture as a share of its room.")] public float NormalizedRatio { get; private set; } = 1;
}
