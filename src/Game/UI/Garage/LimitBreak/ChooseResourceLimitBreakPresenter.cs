/*
 * Runs the window in which the player picks the material for a limit break. The cells fire
 * ChooseResourceLimitBreakSignal on a tap, and the window listens to it just to switch Yes on or
 * off. Whoever opened it hears the same signal, so Yes has nothing more to send.
 */
namespace Drellix.Game.UI.Garage;

public sealed class LimitBreakResourceModel : ConfirmWindowBaseModel
{
    public List<Data> data = [];

    /// <summary>One of them is chosen already.</summary>
    public bool isActive;
}

/// <summary>Offers the materials for a limit break. A tap on one tells of the choice at once; closing without Yes takes it back.</summary>
[PopupInfo("ChooseResourceLimitBreak", isCloseWhenTapOutside: true)]
public sealed class ChooseResourceLimitBreakPresenter(SignalBus signalBus)
    : ConfirmWindowBasePresenter<ChooseResourceLimitBreakView, LimitBreakResourceModel>(signalBus)
{
    /// <summary>
    /// True once Yes was accepted; CloseView then leaves the choice standing.
    /// </summary>
    bool _isChoose;

    public override void CloseView()
    {
        // The status test keeps a second close from firing again. A choice that stood before the
        // window opened is taken back too.
        if (ScreenStatus != ScreenStatus.Closed && !_isChoose) SignalBus.Fire(new ChooseResourceLimitBreakSignal { mapID = -1 });
        base.CloseView();
    }

    protected override void BindData(LimitBreakResourceModel model)
    {
        base.BindData(model);
        _isChoose = false;
        View.EquipmentScrollView.LoadData(model.data);
        View.EmptyObj.Object.SetActive(model.data.Count == 0);
        View.BtnYes?.IsOff = !model.isActive;
    }

    protected override void OnClick_Yes()
    {
        if (View.BtnYes is { IsOff: true }) return;
        // Set before the base call, so that a close within it does not take the choice back.
        _isChoose = true;
        base.OnClick_Yes();
    }

    protected override void OnViewReady()
    {
        base.OnViewReady();
        View.Listen<ChooseResourceLimitBreakSignal>(OnChooseItem);
    }

    void OnChooseItem(ChooseResourceLimitBreakSignal signal) => View.BtnYes?.IsOff = signal.mapID < 0;
}

public sealed class ChooseResourceLimitBreakView : ConfirmWindowBaseView
{
    [Setting("Lists the materials.")] public ChooseResourceScrollView EquipmentScrollView { get; private set; }
    [Setting("Shown when the player has none.")] public UIRect EmptyObj { get; private set; }
}
