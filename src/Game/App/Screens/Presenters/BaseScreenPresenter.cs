namespace Drellix.Game.App.Screens.Presenters;

/// <summary>
/// The base of all screens: a plain object beside its view. What <see cref="BindData"/> begins, <see cref="Dispose"/> ends;
/// both run many times, as the presenter lives as long as its scene.
/// </summary>
public abstract class BaseScreenPresenter<TView>(SignalBus signalBus) : IScreenPresenter where TView : class, IScreenView
{
    const int NotRead = -100, NoOrder = -1;

    readonly List<Action> _subscriptions = [];

    int _originOrder = NotRead;

    public virtual bool IsClosePrevious { get; protected set; }

    public virtual bool IsPopup => false;

    public ScreenStatus ScreenStatus { get; protected set; } = ScreenStatus.Closed;

    public TView View { get; private set; } = null!;

    public int ViewSiblingIndex
    {
        get => View.RectTransform.SiblingIndex;
        set => View.RectTransform.SiblingIndex = value;
    }

    public int OriginOrder => _originOrder == NotRead ? _originOrder = View.RectTransform.Order ?? NoOrder : _originOrder;

    public int CanvasOrder
    {
        set
        {
            if (View.RectTransform.Order is not null) View.RectTransform.Order = value;
        }
    }

    protected SignalBus SignalBus { get; } = signalBus;

    public void SetView(IUIView viewInstance)
    {
        View = (TView)viewInstance;
        if (View.IsReadyToUse) OnViewReady();
        else AwaitView().Forget(this);
    }

    public void SetViewParent(Transform? parent)
    {
        if (parent is null) Log.Error($"The parent for {GetType().Name} is null");
        else if (View.IsAlive()) View.RectTransform.SetParent(parent);
    }

    public virtual void Initialize()
    {
    }

    public virtual void SetModel(object? model)
    {
    }

    /// <summary>Fills the view.</summary>
    public abstract void BindData();

    public virtual void OpenView()
    {
        bool isBound = View.BindViewBeforeOpen;
        if (isBound) BindData();
        if (ScreenStatus == ScreenStatus.Opened) return;
        ScreenStatus = ScreenStatus.Opened;
        View.Open();
        if (!isBound) BindData();
        SignalBus.Fire(new ScreenShowSignal { ScreenPresenter = this });
    }

    public virtual void FirstLook()
    {
    }

    public virtual void CloseView()
    {
        if (ScreenStatus == ScreenStatus.Closed || !View.IsAlive()) return;
        ScreenStatus = ScreenStatus.Closed;
        View.Close();
        SignalBus.Fire(new ScreenHideSignal { ScreenPresenter = this });
        Dispose();
    }

    public virtual void HideView()
    {
        if (ScreenStatus == ScreenStatus.Hide || !View.IsAlive()) return;
        ScreenStatus = ScreenStatus.Hide;
        View.Hide();
        Dispose();
    }

    public virtual bool EscapeAction() => true;

    public virtual void DestroyView()
    {
        if (ScreenStatus == ScreenStatus.Destroyed) return;
        ScreenStatus = ScreenStatus.Destroyed;
        if (!View.IsAlive()) return;
        Dispose();
        View.DestroySelf();
    }

    public virtual void OnOverlap()
    {
    }

    public virtual void OnFocus()
    {
    }

    /// <summary>Releases what <see cref="BindData"/> set up. It may be called several times in a row.</summary>
    public virtual void Dispose()
    {
        foreach (var end in _subscriptions) end();
        _subscriptions.Clear();
    }

    /// <summary>A scene may end before the view of a screen exists; then there is nothing to release.</summary>
    void IDisposable.Dispose()
    {
        if (View is not null) Dispose();
    }

    /// <summary>Hears a signal until <see cref="Dispose"/>.</summary>
    protected void Listen<T>(Action<T> handler) where T : class
    {
        SignalBus.Subscribe(handler);
        _subscriptions.Add(() => SignalBus.Unsubscribe(handler));
    }

    /// <inheritdoc cref="Listen{T}(Action{T})"/>
    protected void Listen<T>(Action handler) where T : class
    {
        SignalBus.Subscribe<T>(handler);
        _subscriptions.Add(() => SignalBus.Unsubscribe<T>(handler));
    }

    /// <summary>Once, when the view can be used: wire what stays for its whole life.</summary>
    protected virtual void OnViewReady() => View.ViewDidDestroy += OnViewDestroyed;

    protected virtual void OnViewDestroyed() => SignalBus.Fire(new ScreenSelfDestroyedSignal { ScreenPresenter = this });

    async Task AwaitView()
    {
        await Delay.Until(() => View.IsReadyToUse);
        OnViewReady();
    }
}

/// <summary>A screen that shows something it is given.</summary>
public abstract class BaseScreenPresenter<TView, TModel>(SignalBus signalBus)
    : BaseScreenPresenter<TView>(signalBus), IScreenPresenter<TModel> where TView : class, IScreenView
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
    protected abstract void BindData(TModel screenModel);
}
