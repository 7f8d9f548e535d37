namespace Drellix.Game.UI.Shared;

public abstract class BaseNotifyView : BaseView
{
    readonly List<UIRect> _hits = [];

    [Setting] NotifyAnimation _notifyAnimation;
    [Setting("The message.")] TextWidget _tmpToast;
    [Setting("Text of the button.")] TextWidget _tmpConfirm;
    [Setting] Button? _confirmBtn;
    [Setting] Button? _closeBtn;
    [Setting("The panel; a tap beside it counts as outside.")] UIRect _popup;

    public NotifyAnimation NotifyAnimation => _notifyAnimation;

    public TextWidget TmpToast => _tmpToast;

    public TextWidget TmpConfirm => _tmpConfirm;

    public Button? ConfirmBtn => _confirmBtn;

    public Button? CloseBtn => _closeBtn;

    /// <summary>What a tap outside does.</summary>
    public Action? PointerOverAction { get; set; }

    /// <summary>A notice shows without opening as a screen.</summary>
    public void UpdateAlpha() => SetAlpha(1);

    protected override void OnFrame()
    {
        if (PointerOverAction is not { } act || !World.Input.PointerWentDown) return;
        _hits.Clear();
        World.UI.FindAll(UITree.FromScreen(World.Input.PointerPosition), _hits);
        if (!_hits.Contains(_popup)) act();
    }
}
