namespace Drellix.Game.App.Signals;

// Parts of the saved records that changed, so that the server's copy can follow.

public enum UpdateDataAction { Add, Update, Remove }

/// <summary>There was no saved player, so a new one was made.</summary>
public sealed class InitDataSignal;

/// <summary>In the middle of the game another player, or a newer copy of this one, has taken the place of the one here.</summary>
public sealed class PlayerReplacedSignal;

/// <summary>The squad's battle stats must be worked out anew.</summary>
public sealed class StatsChangedSignal;

public sealed class UpdateVehicleSlotSignal
{
    public int Slot;
}

public sealed class UpdateInventoryItemSignal
{
    public ItemType Type;
    public UpdateDataAction Action;

    /// <summary>Of a skin its id.</summary>
    public int MapID;

    public bool EqualsValue(UpdateInventoryItemSignal? other) => other is not null && (other.Type, other.Action, other.MapID) == (Type, Action, MapID);
}

/// <summary>A result in the campaign; a new object for every one.</summary>
public sealed class UpdateLevelNodeSignal
{
    public int IndexNode;
    public LevelNode Node = null!;
}

/// <summary>One entry of a list of the base, or the whole list when the id is -1.</summary>
public abstract class BaseListChangedSignal
{
    public int ID = -1;
    public UpdateDataAction Action;
}

public sealed class UpdateBmStaffSignal : BaseListChangedSignal
{
    public bool EqualsValue(UpdateBmStaffSignal? other) => other is not null && (other.ID, other.Action) == (ID, Action);
}

public sealed class UpdateBarrackDeploymentSignal : BaseListChangedSignal;

public sealed class UpdateBarrackNoDeploymentSignal;

public sealed class UpdateFactorySupplementItemSignal : BaseListChangedSignal;

public sealed class UpdateFactoryNoSupplementItemSignal;

public sealed class UpdateTechLabCraftItem : BaseListChangedSignal;

public sealed class UpdateTechLabNoCraftItem;

public sealed class UpdateServiceCenterSupplement : BaseListChangedSignal;

public sealed class UpdateServiceCenterNoSupplement;

public sealed class UpdateMedicalBayStaffRecord : BaseListChangedSignal;
