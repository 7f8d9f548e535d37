/*
 * Holds the navigation buttons and tab panels that HomeScreenPresenter works with; it has no logic
 * of its own.
 */
namespace Drellix.Game.UI.Home;

public sealed class HomeScreenView : BaseView
{
    /// <summary>
    /// The order must follow the numbers of NavigateBtnEnum, by which the presenter picks a button.
    /// </summary>
    [Setting("By tab, from left to right.")] NavigateButton[] btnNavigates = [];
    [Setting("The panels of the tabs.")] public SlidablePanelContainer SlidingPanelContainer { get; private set; }
    [Setting] public UIRect BaseViewPanel { get; private set; }
    [Setting] public HomePanelView HomeViewPanel { get; private set; }
    [Setting] public UIRect GarageViewPanel { get; private set; }

    public IReadOnlyList<NavigateButton> BtnNavigates => btnNavigates;
}
