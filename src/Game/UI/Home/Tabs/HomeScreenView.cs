namespace Drellix.Game.UI.Home;

public sealed class HomeScreenView : BaseView
{
    [Setting("By tab, from left to right.")] NavigateButton[] btnNavigates = [];
    [Setting("The panels of the tabs.")] SlidablePanelContainer _slidingPanelContainer;
    [Setting] UIRect _baseViewPanel;
    [Setting] HomePanelView _homeViewPanel;
    [Setting] UIRect _garageViewPanel;

    public IReadOnlyList<NavigateButton> BtnNavigates => btnNavigates;

    public SlidablePanelContainer SlidingPanelContainer => _slidingPanelContainer;

    public UIRect BaseViewPanel => _baseViewPanel;

    public HomePanelView HomeViewPanel => _homeViewPanel;

    public UIRect GarageViewPanel => _garageViewPanel;
}
