namespace Drellix.Game.Net.Flows.Windows;

/// <summary>A question that has to be answered before the game goes on.</summary>
public abstract class PausingWindowPresenter<TView, TModel>(SignalBus signalBus, TimeWrapper timeWrapper) : ConfirmWindowBasePresenter<TView, TModel>(signalBus)
    where TView : ConfirmWindowBaseView where TModel : ConfirmWindowBaseModel
{
    public override bool EscapeAction() => false;

    public override void CloseView()
    {
        timeWrapper.UnpauseFor(this);
        base.CloseView();
    }

    protected override void BindData(TModel model)
    {
        base.BindData(model);
        timeWrapper.PauseFor(this);
    }
}
