namespace Drellix.Game.DevTools.ProvingGround;

public sealed class TrialPauseView : BaseView
{
    [Setting] Button _resume;
    [Setting] Button _widgets;
    [Setting] Button _list;
    [Setting] Button _popups;
    [Setting] Button _vehicle;
    [Setting] Button _combat;

    public Button Resume => _resume;

    public Button Widgets => _widgets;

    public Button List => _list;

    public Button Popups => _popups;

    public Button Vehicle => _vehicle;

    public Button Combat => _combat;

    public Button[] Buttons => [Resume, Widgets, List, Popups, Vehicle, Combat];
}
