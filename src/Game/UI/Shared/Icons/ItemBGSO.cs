/*
 * Gives the frames, colours and grounds of an item for its number of stars. The getters use that
 * number as the position in one list and return one part of the entry there. Nothing is clamped,
 * unlike the covers that go through Nearest, so the list needs an entry for each number of stars
 * in use.
 */
namespace Drellix.Game.UI.Shared;

/// <summary>How the frames of items look for each number of stars, from 0. Frames are names of styles.</summary>
public sealed class ItemBGSO
{
    /// <summary>
    /// The order carries the meaning: 6 entries serve 0 to 5 stars, while 6 or -1 throws
    /// ArgumentOutOfRangeException.
    /// </summary>
    [Setting] public List<BGItem> Items { get; private set; } = [];

    public string? GetItemBGInfoWithStar(int star) => Items[star].ImageBGInfo;

    public string? GetItemEnhancePanelWithStar(int star) => Items[star].ImageEnhancePanel;

    public string? GetAttachmentBGWithStar(int star) => Items[star].ImageAttachmentBG;

    public string? GetAttachmentBtnWithStar(int star) => Items[star].AttachmentBtn;

    /// <summary>
    /// Hands out the catalogue's own array, not a copy; writing to it would change the colours for
    /// all items with as many stars.
    /// </summary>
    public Colour[] GetColorTextWithStar(int star) => Items[star].Color32;

    public Colour GetColorOLWithStar(int star) => Items[star].ColorOutline;

    public Colour GetColorAttachmentWithStar(int star) => Items[star].AttachmentColor32;

    public Paint GetItemGroundWithStar(int star) => Items[star].ItemGround;

    public Paint GetAttachmentGroundWithStar(int star) => Items[star].AttachmentGround;
}

public sealed class BGItem
{
    [Setting("Of an info card.", Names = "Style")] public string? ImageBGInfo { get; private set; }

    [Setting("Of the enhance screen.", Names = "Style")] public string? ImageEnhancePanel { get; private set; }

    [Setting("Of an attachment.", Names = "Style")] public string? ImageAttachmentBG { get; private set; }

    [Setting("Of an attachment's button.", Names = "Style")] public string? AttachmentBtn { get; private set; }

    [Setting("Of texts, from top to foot.")] public Colour[] Color32 { get; private set; } = [];

    [Setting] public Colour AttachmentColor32 { get; private set; } = Colour.White;

    [Setting("Behind the picture of a drone or mod.")] public Paint ItemGround { get; private set; }

    [Setting("Behind the picture of an attachment.")] public Paint AttachmentGround { get; private set; }

    [Setting] public Colour ColorOutline { get; private set; } = Colour.White;
}
