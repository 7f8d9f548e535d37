using Drellix.Game.UI.Base.Widgets;
using Drellix.Game.UI.Home.Buttons;

namespace Drellix.Game.UI.Base.Overviews;

public abstract class OverviewFacilityInfoView : BaseView
{
    [Setting("The building that it shows.")] FacilityType _type;
    [Setting] Button _backBtn = null!;
    [Setting] Facility3DViewer _facilityViewer = null!;
    [Setting] TextWidget _nameTMP = null!;
    [Setting] TextWidget _rankTMP = null!;
    [Setting] TextWidget _levelTMP = null!;
    [Setting] TextWidget _descriptionTMP = null!;
    [Setting("How many work there, and how many could.")] TextWidget _quantityTMP = null!;
    [Setting] Button _staffMngBtn = null!;
    [Setting] FacilitySeats _seats = null!;
    [Setting("All about the next rank.")] UIRect _expansionArea = null!;
    [Setting] CapacityGauge _capacity = null!;
    [Setting("What the next rank needs; hidden while it is built.")] UIRect _containerRequireList = null!;
    [Setting] ListScrollView _requireResourceScroll = null!;
    [Setting("How long the next rank takes.")] TextWidget _timeTMP = null!;
    [Setting("Shown at the highest rank.")] TextWidget _maxRankNoticeTMP = null!;
    [Setting] CustomButton _expandBtn = null!;
    [Setting("Shown while the next rank is built.")] UIRect _expandingNotice = null!;
    [Setting] TimeFiller _expandTimeFiller = null!;

    public FacilityType Type => _type;

    public Button BackBtn => _backBtn;

    public Facility3DViewer FacilityViewer => _facilityViewer;

    public TextWidget NameTMP => _nameTMP;

    public TextWidget RankTMP => _rankTMP;

    public TextWidget LevelTMP => _levelTMP;

    public TextWidget DescriptionTMP => _descriptionTMP;

    public TextWidget QuantityTMP => _quantityTMP;

    public Button StaffMngBtn => _staffMngBtn;

    public FacilitySeats Seats => _seats;

    public UIRect ExpansionArea => _expansionArea;

    public CapacityGauge Capacity => _capacity;

    public UIRect ContainerRequireList => _containerRequireList;

    public ListScrollView RequireResourceScroll => _requireResourceScroll;

    public TextWidget TimeTMP => _timeTMP;

    public TextWidget MaxRankNoticeTMP => _maxRankNoticeTMP;

    public CustomButton ExpandBtn => _expandBtn;

    public UIRect ExpandingNotice => _expandingNotice;

    public TimeFiller ExpandTimeFiller => _expandTimeFiller;
}

public sealed class OverviewBarrackInfoView : OverviewFacilityInfoView;

public sealed class OverviewTechLabInfoView : OverviewFacilityInfoView;

/// <summary>Also tells what the factory makes in an hour.</summary>
public sealed class OverviewFactoryInfoView : OverviewFacilityInfoView
{
    [Setting] UIRect _resourceTable = null!;
    [Setting] FactoryConversionInfoView[] _processResourceInfo = [];

    public UIRect ResourceTable => _resourceTable;

    public IReadOnlyList<FactoryConversionInfoView> ProcessResourceInfo => _processResourceInfo;
}

/// <summary>Also tells what the squad has of the service centre.</summary>
public sealed class OverviewServiceCenterInfoView : OverviewFacilityInfoView
{
    [Setting] SrvCenterBonusStatInfoView[] _statInfo = [];

    public IReadOnlyList<SrvCenterBonusStatInfoView> StatInfo => _statInfo;
}
