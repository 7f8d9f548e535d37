/*
 * Holds the widgets of a notice and reports presses beside its panel. The presenter fills the
 * widgets, sets PointerOverAction and decides in it whether such a press closes the notice yet.
 * The view only tells where the press fell.
 */
namespace Drellix.Game.UI.Shared;

public abstract class BaseNotifyView : BaseView
{
    /// <summary>
    /// Kept between presses so that a check needs no new list.
    /// </summary>
    readonly List<UIRect> _hits = [];

    [Setting] public NotifyAnimation NotifyAnimation { get; private set; }
    [Setting("The message.")] public TextWidget TmpToast { get; private set; }
    [Setting("Text of the button.")] public TextWidget TmpConfirm { get; private set; }
    /// <summary>
    /// Either button may be missing; the presenter adds its handlers only to those that are set.
    /// </summary>
    [Setting] public Button? ConfirmBtn { get; private set; }
    [Setting] public Button? CloseBtn { get; private set; }
    [Setting("The panel; a tap beside it counts as outside.")] UIRect _popup;

    /// <summary>What a tap outside does.</summary>
    public Action? PointerOverAction { get; set; }

    /// <summary>A notice shows without opening as a screen.</summary>
    public void UpdateAlpha() => SetAlpha(1);

    protected override void OnFrame()
    {
        if (PointerOverAction is not { } act || !World.Input.PointerWentDown) return;
        // Hits of an earlier press must not count for this one.
        _hits.Clear();
        World.UI.FindAll(UITree.FromScreen(World.Input.PointerPosition), _hits);
        if (!_hits.Contains(_popup)) act();
    }
}
