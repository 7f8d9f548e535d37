/*
 * Gives the presenter access to the parts of the skill window; it holds no logic of its own beyond
 * collecting the tabs.
 */
using Drellix.Game.UI.Shared;

namespace Drellix.Game.UI.Garage;

public sealed class SkillInfoView : ConfirmWindowBaseView
{
    [Setting] public Button CloseBtn { get; private set; }
    [Setting("Shows the vehicle of the turntable.")] public Image ImgCar { get; private set; }
    [Setting("The tabs, the squad's bonus last.")] public OnlyOneToggleGroup TabButtons { get; private set; }
    [Setting] public PassiveTabGroupAnim PassiveTabGroupAnim { get; private set; }
    [Setting] public TabPassiveInfo TabPassiveInfo { get; private set; }
    [Setting] public TabPartyBuffInfo TabPartyBuffInfo { get; private set; }
    [Setting("Leads from tab to tab.")] public UISwipeDetector Content { get; private set; }

    /// <summary>
    /// Collected at the first read, inactive tabs included, and then kept. The presenter uses the
    /// toggle group's index on this array, so both must have the same order.
    /// </summary>
    public PassiveToggle[] Tabs => field ??= [.. TabButtons.Object.GetAllBelow<PassiveToggle>(withInactive: true)];
}
