namespace Drellix.Game.App.Screens.Views;

/// <summary>
/// The base of all views, on the top node of a template. Derived classes name their nodes. A view wakes invisible; its
/// presenter opens and closes it.
/// </summary>
public abstract class BaseView : Component, IScreenView
{
    /// <summary>A view that stays active counts as hidden up to this opacity.</summary>
    const float HiddenAlpha = 0.1f;

    /// <summary>Enough to be drawn, too little to be seen.</summary>
    const float FaintAlpha = 0.001f;

    /// <summary>Canvas units to the right.</summary>
    static readonly Vector2 _aside = new(3000, 0);

    [Setting("What is shown and hidden; the view's own node unless another one is given.")] UIRect? _viewRoot;

    bool? _hits;
    bool _isAside;

    public event Action? ViewDidClose;

    public event Action? ViewDidOpen;

    public event Action? ViewDidDestroy;

    public UIRect RectTransform => (UIRect)Transform;

    public IScreenPresenter? Presenter { get; private set; }

    public bool IsReadyToUse { get; private set; }

    public virtual bool BindViewBeforeOpen => false;

    public virtual bool SetInActiveAtClose => true;

    protected virtual UIRect ViewRoot
    {
        get => _viewRoot ??= RectTransform;
        set => _viewRoot = value;
    }

    public virtual void Open()
    {
        float before = ViewRoot.Alpha;
        SetAlpha(1);
        if (SetInActiveAtClose) Object.SetActive(true);
        else if (before <= HiddenAlpha) OnViewEnabled();
        ViewDidOpen?.Invoke();
    }

    public virtual void Close()
    {
        SetAlpha(0);
        if (SetInActiveAtClose) Object.SetActive(false);
        ViewDidClose?.Invoke();
    }

    public void Hide() => SetAlpha(0);

    public void StepAside()
    {
        SetAlpha(FaintAlpha);
        RectTransform.AnchoredPosition += _aside;
        _isAside = true;
    }

    public void SetPresenter(IScreenPresenter presenter) => Presenter = presenter;

    public void DestroySelf() => Object.Destroy();

    protected override void OnCreated()
    {
        _hits = ViewRoot.Hits;
        SetAlpha(0);
        OnViewCreated();
        IsReadyToUse = true;
    }

    protected override void OnEnabled()
    {
        if (SetInActiveAtClose) OnViewEnabled();
    }

    protected override void OnStarted() => OnViewStarted();

    protected override void OnDestroyed()
    {
        OnViewDestroying();
        ViewDidDestroy?.Invoke();
    }

    protected virtual void OnViewCreated()
    {
    }

    /// <summary>Each time it becomes visible after it was closed.</summary>
    protected virtual void OnViewEnabled()
    {
    }

    protected virtual void OnViewStarted()
    {
    }

    protected virtual void OnViewDestroying()
    {
    }

    /// <summary>Only a fully visible view takes taps.</summary>
    protected void SetAlpha(float alpha)
    {
        if (_isAside) RectTransform.AnchoredPosition -= _aside;
        _isAside = false;
        ViewRoot.Alpha = alpha;
        ViewRoot.Hits = alpha >= 1 ? _hits : false;
    }
}
