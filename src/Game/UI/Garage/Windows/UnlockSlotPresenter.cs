using Drellix.Game.UI.Home.Buttons;

namespace Drellix.Game.UI.Garage.Windows;

/// <summary>Offers the next slot of the squad. It gives one answer, however it closes; who opened it decides what that means.</summary>
[PopupInfo("UnlockSlot", isCloseWhenTapOutside: true)]
public sealed class UnlockSlotPresenter(SignalBus signalBus) : ConfirmWindowBasePresenter<UnlockSlotView, UnlockCWModel>(signalBus)
{
    public override void CloseView()
    {
        if (Answer(false)) base.CloseView();
    }

    protected override void BindData(UnlockCWModel model)
    {
        base.BindData(model);
        View.BtnYes?.IsOff = !model.canUnlock;
        View.TmpPrice.Text = model.craft ? ScriptLocalization.goto_craft : model.price;
        View.TmpNotice.Text = View.World.Texts.Format("unlock_slot_free", model.unlockLv);
        View.GroupButtonChanger?.OnChangeLanguage();
    }
}

public sealed class UnlockSlotView : ConfirmWindowBaseView
{
    [Setting] TextWidget _tmpPrice = null!;
    [Setting("Says when the slot is free.")] TextWidget _tmpNotice = null!;
    [Setting] GroupButtonChanger? groupButtonChanger;

    public TextWidget TmpPrice => _tmpPrice;

    public TextWidget TmpNotice => _tmpNotice;

    public GroupButtonChanger? GroupButtonChanger => groupButtonChanger;
}
