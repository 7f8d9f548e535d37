using Drellix.Game.UI.Shared;

namespace Drellix.Game.UI.Base;

public abstract class OverviewFacilityInfoView : BaseView
{
    [Setting("The building that it shows.")] FacilityType _type;
    [Setting] Button _backBtn;
    [Setting] Facility3DViewer _facilityViewer;
    [Setting] TextWidget _nameTMP;
    [Setting] TextWidget _rankTMP;
    [Setting] TextWidget _levelTMP;
    [Setting] TextWidget _descriptionTMP;
    [Setting("How many work there, and how many could.")] TextWidget _quantityTMP;
    [Setting] Button _staffMngBtn;
    [Setting] FacilitySeats _seats;
    [Setting("All about the next rank.")] UIRect _expansionArea;
    [Setting] CapacityGauge _capacity;
    [Setting("What the next rank needs; hidden while it is built.")] UIRect _containerRequireList;
    [Setting] ListScrollView _requireResourceScroll;
    [Setting("How long the next rank takes.")] TextWidget _timeTMP;
    [Setting("What speaks of the next rank; hidden at the highest.")] UIRect[] _nextRank = [];
    [Setting("Shown at the highest rank.")] TextWidget _maxRankNoticeTMP;
    [Setting] CustomButton _expandBtn;
    [Setting("Why the next rank cannot be built yet.")] TextWidget _missingTMP;
    [Setting("Shown while the next rank is built.")] UIRect _expandingNotice;
    [Setting] TimeFiller _expandTimeFiller;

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

    public IReadOnlyList<UIRect> NextRank => _nextRank;

    public TextWidget MaxRankNoticeTMP => _maxRankNoticeTMP;

    public CustomButton ExpandBtn => _expandBtn;

    public TextWidget MissingTMP => _missingTMP;

    public UIRect ExpandingNotice => _expandingNotice;

    public TimeFiller ExpandTimeFiller => _expandTimeFiller;
}

public sealed class OverviewBarrackInfoView : OverviewFacilityInfoView;

public sealed class OverviewTechLabInfoView : OverviewFacilityInfoView;

/// <summary>Also tells what the factory makes in an hour.</summary>
public sealed class OverviewFactoryInfoView : OverviewFacilityInfoView
{
    [Setting] UIRect _resourceTable;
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
