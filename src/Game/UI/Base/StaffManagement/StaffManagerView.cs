namespace Drellix.Game.UI.Base;

public sealed class StaffManagerView : BaseView
{
    [Setting] TextWidget _nameSelectedFacility;
    [Setting] ListScrollView _staffScrollView;
    [Setting("Shown where nobody is.")] UIRect _nobodyText;
    [Setting("What it says.")] TextWidget _nobodyTMP;
    [Setting("The one whose card was tapped.")] StaffDetailInfoView _staffDetailInfoView;
    [Setting] Button _backBtn;
    [Setting] Button _manualAssignBtn;
    [Setting] Button _arrangeBtn;
    [Setting] Button _reAutoAssignBtn;
    [Setting] TextWidget _facilityLevelNumberTMP;
    [Setting] TextWidget _staffQuantityTMP;
    [Setting("Holds the level of the place.")] UIRect _levelFacility;
    [Setting("What the one above can do.")] UIRect _statTable;
    [Setting("Tells what has changed.")] NewsCenter _newsCenter;
    [Setting("Shows a model with a PlaceModels.")] Stage _yard;
    [Setting("The tabs, in the order of the places.")] Button[] _facilityBtns = [];

    public TextWidget NameSelectedFacility => _nameSelectedFacility;

    public ListScrollView StaffScrollView => _staffScrollView;

    public UIRect NobodyText => _nobodyText;

    public TextWidget NobodyTMP => _nobodyTMP;

    public StaffDetailInfoView StaffDetailInfoView => _staffDetailInfoView;

    public Button BackBtn => _backBtn;

    public Button ManualAssignBtn => _manualAssignBtn;

    public Button ArrangeBtn => _arrangeBtn;

    public Button ReAutoAssignBtn => _reAutoAssignBtn;

    public TextWidget FacilityLevelNumberTMP => _facilityLevelNumberTMP;

    public TextWidget StaffQuantityTMP => _staffQuantityTMP;

    public UIRect LevelFacility => _levelFacility;

    public UIRect StatTable => _statTable;

    public IReadOnlyList<StaffStatItemView> StatItems => _statTable.Object.GetAllBelow<StaffStatItemView>(withInactive: true);

    public NewsCenter NewsCenter => _newsCenter;

    public IReadOnlyList<Button> FacilityBtns => _facilityBtns;

    /// <summary>The place itself behind the one who is looked at, and how many people are in each.</summary>
    public void ShowPlace(FacilityType place)
    {
        _yard.Model?.GetBelow<PlaceModels>()?.Show(place);
        foreach (var tab in _facilityBtns) tab.Get<StaffMngTabButton>()?.ShowCount();
    }
}
