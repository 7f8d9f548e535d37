namespace Drellix.Game.App.Signals;

// What powers, buffs and abilities tell the battle screen and the vehicles.

public sealed class PowerActiveSignal
{
    public BuffType buffType;
    /// <summary>Percent; 0 takes the bonus of the power's first row.</summary>
    public float buffValue;
}

public sealed class ActiveBuffSignal
{
    public int ID;
    public bool FromBuffSystem;
    public Battle.Combat.BuffSystem.BuffType BuffType;
    public BuffHUDType BuffHUDType;
}

public sealed class BuffCountDownSignal
{
    public int ID;
    /// <summary>-1 when the buff ended.</summary>
    public float timeRemaining;
    public int stackCount;
}

public sealed class DeActiveBuffSignal
{
    public int ID;
}

public sealed class UpdateShieldSignal
{
    public int shieldCount;
}

public sealed class PlayerExecuteSignal
{
    public bool execute;
}

public sealed class PlayerCloneDroneSignal
{
    public bool clone;
}

public sealed class PlayerComboSignal;

public sealed class PlayerDetectRangeChangedSignal
{
    public bool isPercent;
    /// <summary>A factor of the usual range, or a distance.</summary>
    public float value;
}

public sealed class DroneLockTargetSignal
{
    public object target = null!;
}

public sealed class DroneReleaseTargetSignal
{
    public object target = null!;
}

public sealed class ActiveVehicleAbilitySignal
{
    public int vehicleID;
}

public sealed class DeActiveVehicleAbilitySignal
{
    public int vehicleID;
}

public sealed class OnVehicleAliveSignal
{
    public int vehicleID;
}
