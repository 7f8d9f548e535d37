/*
 * Holds the widgets of a building's overview, which OverviewFacilityInfoPresenter fills and
 * listens to. The base class has what all buildings share, and the derived views name the screen
 * of one building, two of them with extra rows. Nothing here decides what is visible: the
 * presenter switches the parts by rank and by work under way.
 */
using Drellix.Game.UI.Shared;

namespace Drellix.Game.UI.Base;

public abstract class OverviewFacilityInfoView : BaseView
{
    /// <summary>
    /// Every question the presenter puts to the records uses this type, so a wrong setting shows
    /// another building's data under this screen.
    /// </summary>
    [Setting("The building that it shows.")] public FacilityType Type { get; private set; }
    [Setting] public Button BackBtn { get; private set; }
    [Setting] public Facility3DViewer FacilityViewer { get; private set; }
    [Setting] public TextWidget NameTMP { get; private set; }
    [Setting] public TextWidget RankTMP { get; private set; }
    [Setting] public TextWidget LevelTMP { get; private set; }
    [Setting] public TextWidget DescriptionTMP { get; private set; }
    [Setting("How many work there, and how many could.")] public TextWidget QuantityTMP { get; private set; }
    [Setting] public Button StaffMngBtn { get; private set; }
    [Setting] public FacilitySeats Seats { get; private set; }
    [Setting("All about the next rank.")] public UIRect ExpansionArea { get; private set; }
    [Setting] public CapacityGauge Capacity { get; private set; }
    /// <summary>
    /// Takes turns with ExpandingNotice: exactly one of them is shown after a refresh.
    /// </summary>
    [Setting("What the next rank needs; hidden while it is built.")] public UIRect ContainerRequireList { get; private set; }
    [Setting] public ListScrollView RequireResourceScroll { get; private set; }
    [Setting("How long the next rank takes.")] public TextWidget TimeTMP { get; private set; }
    /// <summary>
    /// Switched as a group, on below the highest rank and off at it, opposite to MaxRankNoticeTMP.
    /// </summary>
    [Setting("What speaks of the next rank; hidden at the highest.")] UIRect[] _nextRank = [];
    [Setting("Shown at the highest rank.")] public TextWidget MaxRankNoticeTMP { get; private set; }
    [Setting] public CustomButton ExpandBtn { get; private set; }
    /// <summary>
    /// Shown only while a next rank is on offer and something blocks it.
    /// </summary>
    [Setting("Why the next rank cannot be built yet.")] public TextWidget MissingTMP { get; private set; }
    [Setting("Shown while the next rank is built.")] public UIRect ExpandingNotice { get; private set; }
    [Setting] public TimeFiller ExpandTimeFiller { get; private set; }

    public IReadOnlyList<UIRect> NextRank => _nextRank;
}

public sealed class OverviewBarrackInfoView : OverviewFacilityInfoView;

public sealed class OverviewTechLabInfoView : OverviewFacilityInfoView;

/// <summary>Also tells what the factory makes in an hour.</summary>
public sealed class OverviewFactoryInfoView : OverviewFacilityInfoView
{
    [Setting] public UIRect ResourceTable { get; private set; }
    /// <summary>
    /// Each row carries its own resource type, so their order here is free.
    /// </summary>
    [Setting] FactoryConversionInfoView[] _processResourceInfo = [];

    public IReadOnlyList<FactoryConversionInfoView> ProcessResourceInfo => _processResourceInfo;
}

/// <summary>Also tells what the squad has of the service centre.</summary>
public sealed class OverviewServiceCenterInfoView : OverviewFacilityInfoView
{
    /// <summary>
    /// Filled by position from the list of bonuses; rows beyond its end are hidden.
    /// </summary>
    [Setting] SrvCenterBonusStatInfoView[] _statInfo = [];

    public IReadOnlyList<SrvCenterBonusStatInfoView> StatInfo => _statInfo;
}
