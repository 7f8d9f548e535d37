/*
 * Carries news of vehicles, equipment, staff, facilities and rewards, along with a few states of
 * the interface such as a loading wait. The sender fills the public fields, and nothing here
 * checks them.
 */
using Drellix.Game.UI.Garage;

namespace Drellix.Game.App.Signals;

// Signals of the meta-game that every scene can use.

/// <summary>The player has a new vehicle.</summary>
public sealed class UnlockSuccessSignal
{
    /// <summary>
    /// Stays -1 until the sender sets it, so an unfilled signal cannot pass for vehicle 0.
    /// </summary>
    public int vehicleID = -1;
}

public sealed class AddEquipmentSignal
{
    public int id;
    public ResourceType resourceType;
    public Notify notifyType;
    public string where = "";
}

public sealed class RevealItemSignal
{
    public Notify itemType;
}

public sealed class ClaimedRewardAdsSignal;

public sealed class AdsWatchSignal;

public sealed class AwaitLoadingSignal
{
    public bool isAwaiting;
    public bool transparentHover;
}

public sealed class ChangePlayerNameSignal;

public sealed class BuyBaseExpansionPackSignal
{
    /// <summary>
    /// Starts empty and not null, so a receiver can loop over it even when nothing was filled in.
    /// </summary>
    public ResourceRecord[] resources = [];
}

public sealed class AddNewStaffSignal
{
    public FacilityType facilityType;
    public int rank;
}

public sealed class FacilityChangeLevelSignal
{
    public FacilityType type;
    /// <summary>
    /// With both levels a receiver can work out the step: from 3 to 5, levelAfter - levelBefore
    /// gives 2.
    /// </summary>
    public int levelBefore;
    public int levelAfter;
}

public sealed class ResourceProcessAmountSignal
{
    public ResourceType type;
    public float amountProcess;
}

public sealed class FacilityQuantityStaffChangeSignal
{
    public FacilityType facilityType;
    public int changeAmount;
}

public sealed class ReloadTabStaffMng;

public sealed class ChangeEndMissionSignal;

public sealed class ChooseItemSignal
{
    public BaseItem baseItem = null!;
}

public sealed class UnlockBaseSupplementSignal;
