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
        var level = attachment.GetLevelRecord(0);
        string perk = LocalizationManager.GetTranslation(rollStatSo.GetNameWithID((int)level.GetPerkStatType()) ?? "");
        View.NameTMP.Text = View.CraftIconInfo.Init(Type, _data.ItemID);
        View.InfoTMP.Text = $"{perk} +{Figures.Share(attachment.GetPerkValue(0))}";
        View.SlotTMP.Text = string.Format(ScriptLocalization.slot_x, level.Slot);
    }

    /// <summary>The ranks of a family share their name.</summary>
    protected override string NameOf(int itemID) =>
        $"{LocalizationManager.GetTranslation(attachments[itemID].Name)} {attachments[itemID].Stars}<sprite=0>";
}

public sealed class InfoAttachmentCraftItemView : AbstractInfoCraftItemView
{
    [Setting] CraftIconInfo _craftIconInfo;
    [Setting] TextWidget _nameTMP;
    [Setting("What it improves.")] TextWidget _infoTMP;
    [Setting("The room that it takes.")] TextWidget _slotTMP;

    public CraftIconInfo CraftIconInfo => _craftIconInfo;

    public TextWidget NameTMP => _nameTMP;

    public TextWidget InfoTMP => _infoTMP;

    public TextWidget SlotTMP => _slotTMP;
}
