/*
 * Offers the next squad slot and shows the squad with a gap where that slot will be. The model
 * brings the price, whether it can be paid and the free level, while ShowSquad reads the slots
 * from the player's record. CloseView turns closing into a "no".
 */
using Drellix.Game.UI.Shared;

namespace Drellix.Game.UI.Garage;

/// <summary>Offers the next slot of the squad. It gives one answer, however it closes; who opened it decides what that means.</summary>
[PopupInfo("UnlockSlot", isCloseWhenTapOutside: true)]
public sealed class UnlockSlotPresenter(SignalBus signalBus, UserRecordManager userRecordManager, VehicleSO vehicleSo)
    : ConfirmWindowBasePresenter<UnlockSlotView, UnlockCWModel>(signalBus)
{
    public override void CloseView()
    {
        // The window closes only if Answer returns true.
        if (Answer(false)) base.CloseView();
    }

    protected override void BindData(UnlockCWModel model)
    {
        base.BindData(model);
        View.BtnYes?.IsOff = !model.canUnlock;
        // Crafting comes before a price, and an empty price leaves a plain confirmation.
        View.TmpPrice.Text = model.craft ? ScriptLocalization.goto_craft : model.price.Length > 0 ? model.price : ScriptLocalization.confirm;
        View.TmpNotice.Text = View.World.Texts.Format("unlock_slot_free", model.unlockLv);
        View.GroupButtonChanger?.OnChangeLanguage();
        ShowSquad();
    }

    /// <summary>The squad as it stands, with the gap that is offered.</summary>
    void ShowSquad()
    {
        // The number of open slots is also the index of the first locked one. With 2 open, slots 0
        // and 1 are unlocked, slot 2 is hidden and the gap takes its place, and slot 3 shows as
        // locked.
        int open = userRecordManager.GetCountAvailableSlot();
        for (int slot = 0; slot < View.Squad.Length; slot++)
        {
            int vehicle = userRecordManager.GetVehicleIDAtSlot(slot);
            // A negative number means an empty slot, which gets no picture.
            View.Squad[slot].SetImage(vehicle < 0 ? null : vehicleSo.GetItemWithID(vehicle));
            View.Squad[slot].Unlock(slot < open);
            View.Squad[slot].SetNotify(vehicle < 0 && slot < open);
            View.Squad[slot].Object.SetActive(slot != open);
        }
        // With all slots open there is no button to take a position from, and the index would be
        // out of range.
        if (open < View.Squad.Length) View.Gap.AnchoredPosition = ((UIRect)View.Squad[open].Transform).AnchoredPosition;
    }
}

public sealed class UnlockSlotView : ConfirmWindowBaseView
{
    [Setting] public TextWidget TmpPrice { get; private set; }
    [Setting("Says when the slot is free.")] public TextWidget TmpNotice { get; private set; }
    [Setting] GroupButtonChanger? groupButtonChanger;
    [Setting("By slot.")] public ChooseCarButton[] Squad { get; private set; } = [];
    [Setting("Stands where the next vehicle will.")] public UIRect Gap { get; private set; }

    public GroupButtonChanger? GroupButtonChanger => groupButtonChanger;
}
