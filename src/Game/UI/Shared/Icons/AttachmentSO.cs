namespace Drellix.Game.UI.Shared;

/// <summary>Attachments by their perks, and by their ids where they are shown as rewards.</summary>
public sealed class AttachmentSO : CollectionIconImgSO
{
    [Setting] public List<IconResourceEquipment> AttachmentIcons { get; private set; } = [];

    public string? GetResourceItemWithID(int id) => AttachmentIcons.Find(icon => icon.Id == id)?.ResourceImage;
}
