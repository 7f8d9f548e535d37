namespace Drellix.Game.App.Screens.Presenters;

/// <summary>The base of all popups: what lies below stays visible, blurred if the popup asks for it.</summary>
public abstract class BasePopupPresenter<TView>(SignalBus signalBus) : BaseScreenPresenter<TView>(signalBus) where TView : class, IScreenView
{
    public sealed override bool IsPopup => true;

    /// <summary>The view stays as it is, under the ground of the popup that covers it.</summary>
    public override void HideView()
    {
        if (ScreenStatus is ScreenStatus.Closed or ScreenStatus.Hide || !View.IsAlive()) return;
        ScreenStatus = ScreenStatus.Hide;
        CanvasOrder = OriginOrder;
        Dispose();
    }

    protected override void OnViewReady()
    {
        base.OnViewReady();
        View.ViewDidOpen += OnViewDidOpen;
        View.ViewDidClose += OnViewDidClose;
    }

    protected override void OnViewDestroyed()
    {
        base.OnViewDestroyed();
        OnViewDidClose();
    }

    void OnViewDidOpen() => SignalBus.Fire(new PopupShowedSignal { ScreenPresenter = this });

    void OnViewDidClose() => SignalBus.Fire(new PopupHiddenSignal { ScreenPresenter = this });
}

/// <summary>A popup that shows something it is given.</summary>
public abstract class BasePopupPresenter<TView, TModel>(SignalBus signalBus)
    : BasePopupPresenter<TView>(signalBus), IScreenPresenter<TModel> where TView : class, IScreenView
{
    protected TModel? Model { get; set; }

    public override void SetModel(object? model)
    {
        if (model is TModel given) Model = given;
    }

    public void OpenView(TModel? model)
    {
        if (model is not null) Model = model;
        OpenView();
    }

    public override void OpenView()
    {
        base.OpenView();
        if (Model is { } model) BindData(model);
        else Log.Warning($"{GetType().Name} don't have Model!!! Open it with a {typeof(TModel).Name}.");
    }

    public sealed override void BindData()
    {
    }

    /// <summary>Fills the view, after it has opened and each time it gets something new.</summary>
    protected abstract void BindData(TModel model);
}
