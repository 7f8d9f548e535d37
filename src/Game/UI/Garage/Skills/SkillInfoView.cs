using Drellix.Game.UI.Shared;

namespace Drellix.Game.UI.Garage;

public sealed class SkillInfoView : ConfirmWindowBaseView
{
    [Setting] Button _closeBtn;
    [Setting("Shows the vehicle of the turntable.")] Image _imgCar;
    [Setting("The tabs, the squad's bonus last.")] OnlyOneToggleGroup _tabButtons;
    [Setting] PassiveTabGroupAnim _passiveTabGroupAnim;
    [Setting] TabPassiveInfo _tabPassiveInfo;
    [Setting] TabPartyBuffInfo _tabPartyBuffInfo;
    [Setting("Leads from tab to tab.")] UISwipeDetector _content;

    public Button CloseBtn => _closeBtn;

    public Image ImgCar => _imgCar;

    public OnlyOneToggleGroup TabButtons => _tabButtons;

    public PassiveTabGroupAnim PassiveTabGroupAnim => _passiveTabGroupAnim;

    public TabPassiveInfo TabPassiveInfo => _tabPassiveInfo;

    public TabPartyBuffInfo TabPartyBuffInfo => _tabPartyBuffInfo;

    public UISwipeDetector Content => _content;

    public PassiveToggle[] Tabs => field ??= [.. _tabButtons.Object.GetAllBelow<PassiveToggle>(withInactive: true)];
}
