namespace Drellix.Game.App.Screens.Presenters;

/// <summary>
/// A screen that is still to be built. A tap that would open it shows a short message. Queues of screens pass over it: for
/// them it closes at once.
/// </summary>
public abstract class ComingPresenter : IScreenPresenter
{
    [Inject] readonly SignalBus _signalBus;

    public bool IsClosePrevious => false;

    public ScreenStatus ScreenStatus => ScreenStatus.Closed;

    public int ViewSiblingIndex { get; set; }

    public int OriginOrder => -1;

    public int CanvasOrder { set { } }

    public void OpenView()
    {
        ToastManager.Say(ScriptLocalization._feature_coming_soon);
        _signalBus.Fire(new ScreenHideSignal { ScreenPresenter = this });
    }

    public bool EscapeAction() => true;

    public void Initialize() { }

    public void Dispose() { }

    public void SetView(IUIView viewInstance) { }

    public void SetViewParent(Transform? parent) { }

    public void SetModel(object? model) { }

    public void BindData() { }

    public void FirstLook() { }

    public void CloseView() { }

    public void HideView() { }

    public void DestroyView() { }

    public void OnOverlap() { }

    public void OnFocus() { }
}
