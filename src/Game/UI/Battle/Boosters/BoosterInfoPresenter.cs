/*
 * Runs a popup of fixed content: BindData has nothing to fill in, so the presenter only ties the
 * close button to CloseView once the view is ready.
 */
namespace Drellix.Game.UI.Battle;

public sealed class BoosterInfoView : BaseView
{
    [Setting] public Button CloseButton { get; private set; }
}

/// <summary>What the boosters do.</summary>
[PopupInfo("BoosterInfo", isCloseWhenTapOutside: true)]
public sealed class BoosterInfoPresenter(SignalBus signalBus) : BasePopupPresenter<BoosterInfoView>(signalBus)
{
    public override void BindData()
    {
    }

    protected override void OnViewReady()
    {
        base.OnViewReady();
        View.CloseButton.OnClick.Add(CloseView);
    }
}
