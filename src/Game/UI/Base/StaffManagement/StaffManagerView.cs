/*
 * Holds the widgets of the staff screen for whoever fills them from outside. Its one action of its
 * own is ShowPlace, which turns the model on the stage to a place and then has the tabs write
 * their head counts anew through StaffMngTabButton.
 */
namespace Drellix.Game.UI.Base;

public sealed class StaffManagerView : BaseView
{
    [Setting] public TextWidget NameSelectedFacility { get; private set; }
    [Setting] public ListScrollView StaffScrollView { get; private set; }
    [Setting("Shown where nobody is.")] public UIRect NobodyText { get; private set; }
    [Setting("What it says.")] public TextWidget NobodyTMP { get; private set; }
    [Setting("The one whose card was tapped.")] public StaffDetailInfoView StaffDetailInfoView { get; private set; }
    [Setting] public Button BackBtn { get; private set; }
    [Setting] public Button ManualAssignBtn { get; private set; }
    [Setting] public Button ArrangeBtn { get; private set; }
    [Setting] public Button ReAutoAssignBtn { get; private set; }
    [Setting] public TextWidget FacilityLevelNumberTMP { get; private set; }
    [Setting] public TextWidget StaffQuantityTMP { get; private set; }
    [Setting("Holds the level of the place.")] public UIRect LevelFacility { get; private set; }
    [Setting("What the one above can do.")] public UIRect StatTable { get; private set; }
    [Setting("Tells what has changed.")] public NewsCenter NewsCenter { get; private set; }
    [Setting("Shows a model with a PlaceModels.")] Stage _yard;
    [Setting("The tabs, in the order of the places.")] Button[] _facilityBtns = [];

    /// <summary>
    /// Searches below StatTable again at each read, inactive items included, so keep the result in
    /// a variable when looping over it.
    /// </summary>
    public IReadOnlyList<StaffStatItemView> StatItems => StatTable.Object.GetAllBelow<StaffStatItemView>(withInactive: true);

    public IReadOnlyList<Button> FacilityBtns => _facilityBtns;

    /// <summary>The place itself behind the one who is looked at, and how many people are in each.</summary>
    public void ShowPlace(FacilityType place)
    {
        _yard.Model?.GetBelow<PlaceModels>()?.Show(place);
        // A tab reads its number only when ShowCount is called and does not follow later changes,
        // so call ShowPlace again once people have moved.
        foreach (var tab in _facilityBtns) tab.Get<StaffMngTabButton>()?.ShowCount();
    }
}
