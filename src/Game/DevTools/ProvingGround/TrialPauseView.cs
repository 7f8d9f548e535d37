namespace Drellix.Game.DevTools.ProvingGround;

public sealed class TrialPauseView : BaseView
{
    [Setting] Button _resume = null!;
    [Setting] Button _widgets = null!;
    [Setting] Button _list = null!;
    [Setting] Button _popups = null!;
    [Setting] Button _vehicle = null!;
    [Setting] Button _combat = null!;

    public Button Resume => _resume;

    public Button Widgets => _widgets;

    public Button List => _list;

    public Button Popups => _popups;

    public Button Vehicle => _vehicle;

    public Button Combat => _combat;

    public Button[] Buttons => [Resume, Widgets, List, Popups, Vehicle, Combat];
}
