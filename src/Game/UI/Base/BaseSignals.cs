/*
 * Carries the messages between the screens of the base, one class for one event. The sender fills
 * the public fields before it fires, as the crafting tabs do with their type. A class without
 * fields says only that something has changed, and the listener reads the rest from the records.
 * Fields set to null! start as null in spite of their type, so a sender that leaves one out hands
 * null on.
 */
namespace Drellix.Game.UI.Base;

// Signals of facilities, staff, deployments, crafting and supplements.

public sealed class OnSelectFacility
{
    public FacilityType type;
}

public sealed class CloseFacilityBox;

public sealed class ChangeStateBasementArea
{
    public bool isHide;
}

public sealed class StartUpRankFacilitySignal
{
    public FacilityType type;
}

public sealed class ShowInfoStaffSignal
{
    /// <summary>Null when nobody is meant: the options of all cards close.</summary>
    public DataStaffItem? data;
}

public sealed class ChangeStaffMngTabSignal
{
    public FacilityType type;
}

public sealed class SelectStaffToListSignal
{
    public int staffId;
}

public sealed class RemoveStaffFromListSignal
{
    public int staffId;
}

public sealed class ChoosingFacilityToAssignSignal
{
    public FacilityType type;
}

public sealed class SelectDeploymentSignal
{
    public DataDeployment data = null!;
}

public sealed class SelectPresetSignal
{
    public DataPreset data = null!;
}

public sealed class DispatchDeploymentSignal
{
    public DataDeployment dataDpl = null!;
    public DataPreset dataPreset = null!;
}

public sealed class UpdateDeploymentScrollListSignal;

public sealed class DeploymentChangeStateSignal
{
    public int deploymentID;
}

public sealed class CraftItemSignal
{
    /// <summary>
    /// The state of this record is already CRAFTING when the craft popup fires the signal.
    /// </summary>
    public CraftItemRecord DataCraft = null!;
}

public sealed class ChangeCraftTypeTabSignal
{
    public ItemType type;
}

public sealed class RefreshCraftItemUI;

public sealed class RefreshSupplementItemUI;
