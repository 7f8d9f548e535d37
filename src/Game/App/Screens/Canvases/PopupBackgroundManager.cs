namespace Drellix.Game.App.Screens.Canvases;

/// <summary>
/// One blurred, dimmed ground for all popups of a scene. It lies directly below the top one, grows darker with each that
/// is stacked, and a tap on it closes the popup if that allows it.
/// </summary>
public sealed class PopupBackgroundManager : Component
{
    /// <summary>Opacity that each further screen adds, and its limits.</summary>
    const float AlphaStep = 0.08f, MaxAlpha = 0.95f;

    const int MaxSteps = 10;

    /// <summary>Screens that the ground's own opacity is meant for: one popup over one screen.</summary>
    const int UsualScreens = 2;

    /// <summary>Orders above the popup's first one, where popups have orders of their own.</summary>
    const int GroundLift = 4, PopupLift = 5;

    [Setting("Puts the ground below the popup by its place among the nodes, instead of by orders.")] bool _allowReorderSibling;
    [Setting] Blur _imgBlur;
    [Setting] Button _btnClose;

    IScreenPresenter? _currentPopup;
    IScreenManager _screenManager = null!;
    SignalBus _signalBus = null!;
    Paint _fill;
    IScreenPresenter? _below;
    StaysSharp? _sharp;

    [Inject]
    void Init(SignalBus signalBus, IScreenManager screenManager)
    {
        (_signalBus, _screenManager) = (signalBus, screenManager);
        signalBus.Subscribe<PopupShowedSignal>(OnPopupShowed);
        signalBus.Subscribe<PopupHiddenSignal>(OnPopupHidden);
        signalBus.Subscribe<PopupLeavesGroundSignal>(RemoveGround);
        _btnClose.OnClick.Add(OnCloseButton);
    }

    /// <summary>Whether something on the screens can only be made out dimly.</summary>
    public bool Covers(Transform part)
    {
        var ground = _imgBlur.Rect;
        if (!ground.Object.IsActive) return false;
        var at = part;
        while (at.Parent is { } parent && parent != ground.Parent) at = parent;
        return at.Parent is not null && at.SiblingIndex < ground.SiblingIndex;
    }

    protected override void OnCreated() => _fill = _imgBlur.Look.Plate.Face;

    void OnPopupShowed(PopupShowedSignal signal)
    {
        _currentPopup = signal.ScreenPresenter;
        if (InfoOf(_currentPopup).MustHaveBlurBackground) Later(PlaceGround(isShowing: true));
    }

    void OnPopupHidden(PopupHiddenSignal signal)
    {
        var popup = signal.ScreenPresenter;
        if (popup == _currentPopup) _currentPopup = _screenManager.GetPreviousScreenOf(popup) is { IsPopup: true } below ? below : null;
        if (InfoOf(popup).MustHaveBlurBackground) Later(PlaceGround(isShowing: false));
    }

    void RemoveGround()
    {
        _imgBlur.Object.Hide();
        LeaveSharp(null);
    }

    void OnCloseButton()
    {
        // The doors that open a battle lie over it like a popup, but are none.
        if (_currentPopup is { } popup && popup.GetCustomAttribute<PopupInfoAttribute>() is { IsCloseWhenTapOutside: true } && popup.EscapeAction())
            popup.CloseView();
    }

    /// <summary>Popups that end with their scene need no ground.</summary>
    void Later(IEnumerator<Wait> steps)
    {
        if (IsOn) StartRoutine(steps);
    }

    IEnumerator<Wait> PlaceGround(bool isShowing)
    {
        yield return Wait.NextFrame;
        var popup = FindOwner();
        if (popup is null) RemoveGround();
        else
        {
            _imgBlur.Object.Show();
            PutBelow(popup);
            Darken();
            _imgBlur.Renew();
        }
        if (isShowing) _signalBus.Fire<PopupBlurBgShowedSignal>();
    }

    /// <summary>The uppermost popup that wants the ground. Those above it may want none, and any of them may close first.</summary>
    IScreenPresenter? FindOwner()
    {
        var popup = _currentPopup;
        while (popup is { IsPopup: true } && popup.GetCustomAttribute<PopupInfoAttribute>() is not { MustHaveBlurBackground: true })
            popup = _screenManager.GetPreviousScreenOf(popup);
        return popup is { IsPopup: true } ? popup : null;
    }

    void PutBelow(IScreenPresenter popup)
    {
        var ground = _imgBlur.Rect;
        if (_allowReorderSibling)
        {
            PutBelow(popup, ground);
            LeaveSharp(popup);
        }
        else if (popup.OriginOrder >= 0 && ground.Order is not null)
        {
            ground.Order = popup.OriginOrder + GroundLift;
            popup.CanvasOrder = popup.OriginOrder + PopupLift;
        }
    }

    static void PutBelow(IScreenPresenter popup, Transform part)
    {
        int at = popup.ViewSiblingIndex;
        part.SiblingIndex = part.SiblingIndex > at ? at : at - 1;
    }

    /// <summary>Of the screen that lies below all popups.</summary>
    /// <param name="popup">The top one; null when there is none left.</param>
    void LeaveSharp(IScreenPresenter? popup)
    {
        var screen = popup;
        while (screen is { IsPopup: true }) screen = _screenManager.GetPreviousScreenOf(screen);
        if (screen != _below)
        {
            if (_sharp.IsAlive()) _sharp.MoveBack();
            _below = screen;
            _sharp = screen is null ? null : _imgBlur.Rect.Parent!.Children[screen.ViewSiblingIndex].Object.GetBelow<StaysSharp>();
        }
        if (popup is null || _sharp is null) return;
        _sharp.MoveTo(_imgBlur.Rect.Parent!);
        PutBelow(popup, _sharp.Transform);
    }

    void Darken()
    {
        float more = Math.Clamp(_screenManager.GetNumberOfScreenCurrentlyActive - UsualScreens, 0, MaxSteps) * AlphaStep;
        _imgBlur.Fill = new Paint(Darker(_fill.Top), Darker(_fill.Foot));

        Colour Darker(Colour colour) => colour.WithAlpha(MathF.Max(colour.A, MathF.Min(colour.A + more, MaxAlpha)));
    }

    static PopupInfoAttribute InfoOf(IScreenPresenter popup) =>
        popup.GetCustomAttribute<PopupInfoAttribute>() ?? throw new InvalidOperationException($"{popup.GetType().Name} does not say what kind of popup it is.");
}
