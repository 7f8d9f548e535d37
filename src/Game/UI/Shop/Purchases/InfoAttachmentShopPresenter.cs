/*
 * Fills the purchase popup for one attachment, while ItemShopPresenter handles opening, price and
 * payment. The id in the model picks both what Show describes and what Goods hands to the till, so
 * the two stay in step.
 */
using Drellix.Game.UI.Shared;

namespace Drellix.Game.UI.Shop;

/// <summary>Sells an attachment.</summary>
[PopupInfo("InfoAttachmentShop", isCloseWhenTapOutside: true)]
public sealed class InfoAttachmentShopPresenter(
    SignalBus signalBus, Till till, ReceiveResourceManager receiver, PlayerAttachmentBlueprint playerAttachmentBlueprint,
    AttachmentSO attachmentSo, IconRollStatSO rollStatSo, ItemBGSO itemBgso)
    : ItemShopPresenter<InfoAttachmentShopView>(signalBus, till, receiver)
{
    protected override ResourceRecord Goods => new(ResourceType.Attachment, Model!.ID, 1);

    protected override string Where => "buy_attachment";

    protected override void Show(int id)
    {
        var attachment = playerAttachmentBlueprint[id];
        // Level record 0 is the first level, so slot and rank are those of a new attachment.
        var level = attachment.GetLevelRecord(0);
        // The name field carries the gains of the attachment here.
        View.TmpName.Text = rollStatSo.GainsOf(attachment);
        View.TmpLevel.Text = View.World.Texts.Format("slot_x", level.Slot);
        View.VisualImg.Icon = attachmentSo.GetItemWithID(id);
        View.ImgBGAttachment.Style = itemBgso.GetAttachmentBGWithStar(level.Rank);
    }
}

public sealed class InfoAttachmentShopView : ItemShopView
{
    [Setting("How much room it takes.")] public TextWidget TmpLevel { get; private set; }
    [Setting("Its style tells the rank.")] public Widget ImgBGAttachment { get; private set; }
}
