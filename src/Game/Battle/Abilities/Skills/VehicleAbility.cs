namespace Drellix.Game.Battle.Abilities;

/// <summary>The skill of a vehicle. It runs for its time once the player has pressed its button, and tells how much is left.</summary>
[Coming]
public abstract class VehicleAbility : Component
{
    [Setting("Seconds that it runs.")] protected float _abilityTime = 5;
    [Inject] protected readonly SignalBus _signalBus;

    /// <summary>One of <see cref="VehicleConstants"/>.</summary>
    public abstract int VehicleID { get; }

    /// <summary>Seconds left. Some vehicles prolong it.</summary>
    public float Timer { get; set; }

    /// <summary>Starts it, or gives it its full time again.</summary>
    public abstract void ActiveAbility();
}

/// <summary>The player has pressed the skill's button.</summary>
public sealed class ActiveAbilitySignal;

public sealed class AbilityCountDownSignal
{
    public int vehicleID;
    public float timeLeft;
    public float maxTimer;

    /// <summary>It holds the vehicle: nobody can swap meanwhile.</summary>
    public bool isChanneling;
}

public sealed class AbilityEndSignal;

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
