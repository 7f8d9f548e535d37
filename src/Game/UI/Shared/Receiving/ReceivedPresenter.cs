namespace Drellix.Game.UI.Shared;

/// <summary>The base of the windows that present something new. However they close, their callback gets true.</summary>
public abstract class ReceivedPresenter<TView, TModel>(SignalBus signalBus) : ConfirmWindowBasePresenter<TView, TModel>(signalBus)
    where TView : ReceivedView where TModel : ConfirmWindowBaseModel
{
    public override bool EscapeAction() => View.IsRevealed;

    public override void CloseView()
    {
        if (Answer(true)) base.CloseView();
    }

    protected override void BindData(TModel model)
    {
        _confirmActionCallback = model.callback;
        Show(model);
        View.Reveal();
        AudioManager.Play2DSfx("ui_claim_equip");
    }

    protected abstract void Show(TModel model);

    protected override void OnClick_Yes() => CloseView();

    protected override void OnClick_No() => CloseView();
}
