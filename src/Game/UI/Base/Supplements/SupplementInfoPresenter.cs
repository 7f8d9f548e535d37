/*
 * Fills the popup for one supplement and carries out its purchase. BindData finds the row and the
 * record of the node, and RefreshUI derives the view from the record's state. A press on the buy
 * button leads to UnlockSupplement, which checks the needs, has the till take the price, unlocks
 * the record and starts the effect. Closing is refused while that effect runs; a close that goes
 * through fires RefreshSupplementItemUI, on which the nodes of the map redraw themselves.
 */
using Drellix.Game.UI.Shared;

namespace Drellix.Game.UI.Base;

/// <summary>Tells what a supplement does and needs, and sells it.</summary>
[PopupInfo("SupplementInfo", isCloseWhenTapOutside: true)]
public sealed class SupplementInfoPresenter(
    SignalBus signalBus, BasementRecordManager basement, UserRecordManager player, IScreenManager screenManager, SupplementSO supplementSo, Till till)
    : BasePopupPresenter<SupplementInfoView, SupplementDataModel>(signalBus)
{
    const string Where = "unlock_supplement";

    /// <summary>Seconds until the garage shows the slot that was bought.</summary>
    const float GarageDelay = 3;

    /// <summary>
    /// BindData sets this and the record; until then both are null in spite of their types.
    /// </summary>
    SupplementItemData _data = null!;
    SupplementItemRecord _record = null!;
    FacilityType _facility;

    /// <summary>
    /// Made anew at each use, so it fits the node that was bound last.
    /// </summary>
    Requirement Needed => new(_data.RequireResources, _facility, _data.FacilityLevelReq, _data.StaffSkillRequired);

    public override bool EscapeAction() => !View.Effects.IsCrafting;

    public override void CloseView()
    {
        // Returns before the base call and the signal, so a refused close leaves the popup as it
        // is and redraws no node.
        if (View.Effects.IsCrafting) return;
        base.CloseView();
        SignalBus.Fire<RefreshSupplementItemUI>();
    }

    protected override void OnViewReady()
    {
        base.OnViewReady();
        View.BuyBtn.SetListener(UnlockSupplement);
        View.CloseBtn.OnClick.Add(CloseView);
    }

    protected override void BindData(SupplementDataModel model)
    {
        _facility = model.Type;
        _data = basement.GetSupplementData(model.NodeID)!;
        // Where the base has no record of this node yet, one is created, because RefreshUI reads
        // its state straight away.
        _record = basement.GetSupplementItemRecord(model.NodeID, _facility) ?? basement.CreateNewSupplementItemRecord(_data, _facility);
        RefreshUI();
    }

    void RefreshUI()
    {
        var type = (SupplementItemType)_data.TypeID;
        bool isLocked = _record.State == SupplementItemState.LOCK;
        View.Icon.Setup(type);
        View.NameTMP.Text = supplementSo.GetName(type);
        View.LevelTMP.Text = Figures.Level(_data.Level);
        View.DescriptionTMP.Text = string.Format(Figures.Culture, supplementSo.GetDescription(type), _data.Info);
        View.LockNotice.Object.SetActive(isLocked);
        View.LockTMP.Text = isLocked ? GetRequirementsWithNode() : "";
        View.BoughtNotice.Object.SetActive(_record.State == SupplementItemState.UNLOCKED);
        View.Requirements.Object.SetActive(_record.State == SupplementItemState.PENDING);
        if (_record.State == SupplementItemState.PENDING) View.Requirements.Show(Needed);
        ShowBuyButton();
    }

    void ShowBuyButton()
    {
        switch (_record.State)
        {
            case SupplementItemState.LOCK: View.BuyBtn.HideButton(); break;
            case SupplementItemState.UNLOCKED: View.BuyBtn.SetBtnDeActive(); break;
            default:
                View.BuyBtn.SetBtnActive();
                // A lack does not hide the button; it is given a function that names what is
                // missing instead.
                if (!Needed.IsMet(player, basement)) View.BuyBtn.SetBtnChangeFunction(OpenNoticeNotEnoughResource);
                break;
        }
    }

    string GetRequirementsWithNode()
    {
        if (_data.SupplementRequired is not { Length: > 0 } required) return "";
        return LockedNode.Describe(required.Select(nodeID =>
        {
            var row = basement.GetSupplementData(nodeID)!;
            // A node without a record counts as not bought, and none is created for it here. With
            // two required nodes, one of them bought, the list holds one pair with true and one
            // with false.
            bool isBought = basement.GetSupplementItemRecord(nodeID, _facility) is { State: SupplementItemState.UNLOCKED };
            return ($"{supplementSo.GetName((SupplementItemType)row.TypeID)} {Figures.Level(row.Level)}", isBought);
        }));
    }

    void OpenNoticeNotEnoughResource() => screenManager.OpenScreen<ToastCWPresenter, ConfirmWindowBaseModel>(
        new ConfirmWindowBaseModel { title = Needed.DescribeUnmet(player, basement) });

    void UnlockSupplement()
    {
        // Only a pending node can be bought; a press on a locked or bought one ends here, before
        // anything is paid.
        if (_record.State != SupplementItemState.PENDING) return;
        // The needs are checked again at the press, since the button shows only what held at the
        // last RefreshUI.
        if (!Needed.IsMet(player, basement))
        {
            ToastManager.Warn(ScriptLocalization.not_enough_resource);
            RefreshUI();
            return;
        }
        // Payment comes after the checks and before the unlock: if the till refuses, the record
        // stays as it was and no signal is fired.
        if (!till.Buy(_data.RequireResources, Where)) return;
        basement.UnlockSupplement(_record, _facility);
        SignalBus.Fire<UnlockBaseSupplementSignal>();
        TakeEffect((SupplementItemType)_data.TypeID);
        // IsCrafting is true from this call on, so the popup cannot be closed until the sparks are
        // through.
        View.Effects.StartCraft();
        AudioManager.Play2DSfx("ui_open_card");
        RefreshUI();
    }

    void TakeEffect(SupplementItemType type)
    {
        if (type == SupplementItemType.MaximumEnergyIncrease) SignalBus.Fire(new EnergyChangedSignal());
        // The order matters: a slot number below 0 ends the chain before UnlockSlot is tried, and
        // only a slot that was really opened leads to the garage.
        if (type == SupplementItemType.SquadSizeIncrease && player.GetNotUnlockSlot() is >= 0 and var slot && player.UnlockSlot(slot))
            View.Later(Wait.Seconds(GarageDelay), ShowGarage);
    }

    void ShowGarage()
    {
        CloseView();
        // The supplement screen listens for this signal too and closes itself on it.
        SignalBus.Fire(new ChangeTabSignal { targetTab = NavigateBtnEnum.Garage });
    }
}

public sealed class SupplementInfoView : BaseView
{
    [Setting] public SupplementFXController Effects { get; private set; }
    [Setting] public IconWithSubIcon Icon { get; private set; }
    [Setting] public TextWidget LevelTMP { get; private set; }
    [Setting] public TextWidget NameTMP { get; private set; }
    [Setting] public TextWidget DescriptionTMP { get; private set; }
    [Setting("Shown while others must be bought first.")] public UIRect LockNotice { get; private set; }
    [Setting] public TextWidget LockTMP { get; private set; }
    [Setting("Shown once it is bought.")] public UIRect BoughtNotice { get; private set; }
    [Setting] public RequirementContainerController Requirements { get; private set; }
    [Setting] public CustomButton BuyBtn { get; private set; }
    [Setting] public Button CloseBtn { get; private set; }
}
