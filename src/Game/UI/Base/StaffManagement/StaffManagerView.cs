using Drellix.Game.UI.Base.News;
using Drellix.Game.UI.Base.Staff;
using Drellix.Game.UI.Base.Widgets;

namespace Drellix.Game.UI.Base.StaffManagement;

public sealed class StaffManagerView : BaseView
{
    [Setting] TextWidget _nameSelectedFacility = null!;
    [Setting] ListScrollView _staffScrollView = null!;
    [Setting("Shown where nobody is.")] UIRect _nobodyText = null!;
    [Setting("The one whose card was tapped.")] StaffDetailInfoView _staffDetailInfoView = null!;
    [Setting] Button _backBtn = null!;
    [Setting] Button _manualAssignBtn = null!;
    [Setting] Button _arrangeBtn = null!;
    [Setting] Button _reAutoAssignBtn = null!;
    [Setting] TextWidget _facilityLevelNumberTMP = null!;
    [Setting] TextWidget _staffQuantityTMP = null!;
    [Setting("Holds the level of the place.")] UIRect _levelFacility = null!;
    [Setting("What the one above can do.")] UIRect _stats = null!;
    [Setting("Tells what has changed.")] NewsCenter _newsCenter = null!;
    [Setting("The tabs, in the order of the places.")] Button[] _facilityBtns = [];

    public TextWidget NameSelectedFacility => _nameSelectedFacility;

    public ListScrollView StaffScrollView => _staffScrollView;

    public UIRect NobodyText => _nobodyText;

    public StaffDetailInfoView StaffDetailInfoView => _staffDetailInfoView;

    public Button BackBtn => _backBtn;

    public Button ManualAssignBtn => _manualAssignBtn;

    public Button ArrangeBtn => _arrangeBtn;

    public Button ReAutoAssignBtn => _reAutoAssignBtn;

    public TextWidget FacilityLevelNumberTMP => _facilityLevelNumberTMP;

    public TextWidget StaffQuantityTMP => _staffQuantityTMP;

    public UIRect LevelFacility => _levelFacility;

    public UIRect StatTable => _stats;

    public IReadOnlyList<StaffStatItemView> StatItems => _stats.Object.GetAllBelow<StaffStatItemView>(withInactive: true);

    public NewsCenter NewsCenter => _newsCenter;

    public IReadOnlyList<Button> FacilityBtns => _facilityBtns;
}
