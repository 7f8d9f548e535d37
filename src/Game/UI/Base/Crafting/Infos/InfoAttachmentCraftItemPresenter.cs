/*
 * Adds the details of an attachment to the common craft popup: picture, stars, gains and the slot
 * it takes. The base class decides by state what is shown and calls LoadGeneralInfo on each
 * refresh; it calls NameOf only to list what a locked node still waits for.
 */
using Drellix.Game.UI.Shared;

namespace Drellix.Game.UI.Base;

[PopupInfo("InfoAttachmentCraftItem", isCloseWhenTapOutside: true)]
public sealed class InfoAttachmentCraftItemPresenter(
    SignalBus signalBus, PlayerAttachmentBlueprint attachments, IconRollStatSO rollStatSo)
    : AbstractInfoCraftItemPresenter<InfoAttachmentCraftItemView>(signalBus)
{
    protected override void LoadGeneralInfo()
    {
        var attachment = attachments[_data.ItemID];
        // Init draws the picture, frame and stars and returns the name, so one call serves both.
        View.NameTMP.Text = View.CraftIconInfo.Init(Type, _data.ItemID);
        View.InfoTMP.Text = rollStatSo.GainsOf(attachment);
        View.SlotTMP.Text = string.Format(ScriptLocalization.slot_x, attachment.GetLevelRecord(0).Slot);
    }

    /// <summary>As its card says it: attachments are known by what they improve, and by their stars.</summary>
    protected override string NameOf(int itemID) => $"{PerkOf(attachments[itemID])} {attachments[itemID].Stars}<sprite=0>";

    /// <summary>
    /// Reads the first level's record, the same one that gives the slot above.
    /// </summary>
    string PerkOf(PlayerAttachmentRecord attachment) => rollStatSo.NameOf(attachment.GetLevelRecord(0).GetPerkStatType());
}

public sealed class InfoAttachmentCraftItemView : AbstractInfoCraftItemView
{
    [Setting] public CraftIconInfo CraftIconInfo { get; private set; }
    [Setting] public TextWidget NameTMP { get; private set; }
    [Setting("What it improves.")] public TextWidget InfoTMP { get; private set; }
    [Setting("The room that it takes.")] public TextWidget SlotTMP { get; private set; }
}
