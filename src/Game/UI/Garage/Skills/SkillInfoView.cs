using Drellix.Game.UI.Home.Widgets;
using Drellix.Game.UI.Home.Widgets.Scrolling;

namespace Drellix.Game.UI.Garage.Skills;

public sealed class SkillInfoView : ConfirmWindowBaseView
{
    [Setting] Button _closeBtn = null!;
    [Setting("Shows the vehicle of the turntable.")] Image _imgCar = null!;
    [Setting("The tabs, the squad's bonus last.")] OnlyOneToggleGroup _tabButtons = null!;
    [Setting] PassiveTabGroupAnim _passiveTabGroupAnim = null!;
    [Setting] TabPassiveInfo _tabPassiveInfo = null!;
    [Setting] TabPartyBuffInfo _tabPartyBuffInfo = null!;
    [Setting("Leads from tab to tab.")] UISwipeDetector _content = null!;

    public Button CloseBtn => _closeBtn;

    public Image ImgCar => _imgCar;

    public OnlyOneToggleGroup TabButtons => _tabButtons;

    public PassiveTabGroupAnim PassiveTabGroupAnim => _passiveTabGroupAnim;

    public TabPassiveInfo TabPassiveInfo => _tabPassiveInfo;

    public TabPartyBuffInfo TabPartyBuffInfo => _tabPartyBuffInfo;

    public UISwipeDetector Content => _content;

    public PassiveToggle[] Tabs => field ??= [.. _tabButtons.Object.GetAllBelow<PassiveToggle>(withInactive: true)];
}
