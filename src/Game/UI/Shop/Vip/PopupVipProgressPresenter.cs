/*
 * Hands both totals of the model to VipProgress, which plays the animation and calls CloseView as
 * its last step.
 */
namespace Drellix.Game.UI.Shop;

public sealed class VipProgressModel
{
    /// <summary>
    /// Totals, not gains: 40 before and 100 now is shown as +60.
    /// </summary>
    public int previousVipPoint;
    public int currentVipPoint;
}

/// <summary>New VIP points in a popup, which closes by itself.</summary>
[PopupInfo("PopupVipProgress", isCloseWhenTapOutside: true)]
public sealed class PopupVipProgressPresenter(SignalBus signalBus) : BasePopupPresenter<PopupVipProgressView, VipProgressModel>(signalBus)
{
    protected override void BindData(VipProgressModel model) => View.VipProgress.Show(model.previousVipPoint, model.currentVipPoint, CloseView);
}

public sealed class PopupVipProgressView : BaseView
{
    [Setting] public VipProgress VipProgress { get; private set; }
}
