/*
 * Declares the signal types through which the screens of the base talk to each other; the classes
 * themselves stand in BaseSignals. The crafting screens rely on it: a popup fires CraftItemSignal,
 * a finished node fires RefreshCraftItemUI, and the map nodes listen to both. RevealItemSignal,
 * which those screens fire too, is not declared here.
 */
namespace Drellix.Game.UI.Base;

/// <summary>What the screens of the base tell.</summary>
public sealed class BaseScreensInstaller : IInstaller
{
    public void Install(Container container)
    {
        var signals = container.Signals;
        signals.Declare<ShowInfoStaffSignal>();
        signals.Declare<ChangeStaffMngTabSignal>();
        signals.Declare<SelectDeploymentSignal>();
        signals.Declare<SelectPresetSignal>();
        signals.Declare<DispatchDeploymentSignal>(optional: true);
        signals.Declare<UpdateDeploymentScrollListSignal>(optional: true);
        signals.Declare<DeploymentChangeStateSignal>(optional: true);
        signals.Declare<OnSelectFacility>();
        signals.Declare<CloseFacilityBox>();
        signals.Declare<CraftItemSignal>();
        signals.Declare<ChangeCraftTypeTabSignal>();
        signals.Declare<ChoosingFacilityToAssignSignal>();
        signals.Declare<SelectStaffToListSignal>();
        signals.Declare<RemoveStaffFromListSignal>();
        signals.Declare<ChooseItemInListSignal>();
        signals.Declare<RefreshCraftItemUI>();
        signals.Declare<RefreshSupplementItemUI>();
        signals.Declare<ChangeStateBasementArea>();
        signals.Declare<StartUpRankFacilitySignal>();
    }
}
