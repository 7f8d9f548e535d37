/*
 * Shows the player's attachments with a filter and a sort order on top of what
 * BaseEquipmentPresenter does. Both settings live in CachedAttachmentFilter.Current, outside the
 * presenter; the buttons change them or open the window for them, and FilterData then redraws
 * buttons and list. The Tutorial_ methods hand out parts of the view for a lesson to point at.
 */
using Drellix.Game.UI.Shared;

namespace Drellix.Game.UI.Garage;

[ScreenInfo("AttachmentPanel")]
public sealed class AttachmentPanelPresenter(
    SignalBus signalBus, IScreenManager screenManager, UserRecordManager userRecordManager, Till till,
    EquipmentInfos infos, IconRollStatSO rollStatSo, PlayerVehicleBlueprint playerVehicleBlueprint)
    : BaseEquipmentPresenter<AttachmentPanelView>(signalBus, userRecordManager, till, playerVehicleBlueprint)
{
    protected override ItemType Kind => ItemType.Attachment;

    protected override IItemInfo ItemInfo { get; } = infos.MakeAttachments();

    /// <summary>Lists the attachments again as the player has filtered and sorted them. The card stays.</summary>
    public void FilterData()
    {
        ShowFilter();
        // LoadList rather than LoadData, which would also change the card.
        LoadList(-1);
        // The list was loaded without a chosen item, so the one on the card has to be marked
        // again.
        View.ItemScrollView.Choose(CurrentID);
    }

    public UIRect Tutorial_GetAttachmentTable() => RowsOf((UIRect)View.ItemScrollView.Transform);

    /// <summary>The first one in the list; null while the player owns none.</summary>
    public BaseItem? Tutorial_GetOneAttachment() => View.ItemScrollView.Data is [ItemData first, ..] ? GetItemWithMapID(first.MapID) : null;

    public UIRect Tutorial_GetAttachmentInfo() => View.AttachmentInfo;

    public UIRect Tutorial_GetCurrentAttachmentSlotArea() => View.CurrentAttachmentSlotArea;

    public Button Tutorial_GetEquipAttachmentBtn() => View.AttachmentEquipBtn;

    public UIRect Tutorial_GetBonusStatsArea() => RowsOf(View.BonusStatsArea);

    public UIRect Tutorial_GetCapacityText() => View.CapacitySlotText;

    protected override void OnViewReady()
    {
        base.OnViewReady();
        View.FilterBtn.OnClick.Add(OnClick_FilterBtn);
        View.SortBtn.OnClick.Add(ChooseSortType);
    }

    protected override void BindData(SlotModel model)
    {
        base.BindData(model);
        // The filter outlives the panel, so the buttons must be labelled on each opening and not
        // only after a change.
        ShowFilter();
    }

    /// <summary>What a list holds, without the room that is left in it.</summary>
    static UIRect RowsOf(UIRect list) => list.Object.Get<RecyclingList>()?.Content ?? list;

    void OnClick_FilterBtn() => screenManager.OpenScreen<FilterCWPresenter, ConfirmWindowBaseModel>(new ConfirmWindowBaseModel
    {
        callback = isYes =>
        {
            // Any answer but yes leaves the list as it is.
            if (isYes) FilterData();
        },
    });

    void ChooseSortType()
    {
        // Turn has to come first, because FilterData reads the order that it sets.
        CachedAttachmentFilter.Current.Turn();
        FilterData();
    }

    void ShowFilter()
    {
        var filter = CachedAttachmentFilter.Current;
        // AllPerks is -1 and names no perk, so it gets a text of its own.
        View.FilterBtn.Text = LocalizationManager.GetTranslation(filter.PerkType == CachedAttachmentFilter.AllPerks
            ? "all_perks"
            : rollStatSo.GetNameWithID(filter.PerkType) ?? "");
        View.SortBtn.Icon = filter.SortType == SortType.Ascending ? "sort-up" : "sort";
    }
}
