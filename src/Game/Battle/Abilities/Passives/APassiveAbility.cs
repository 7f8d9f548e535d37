namespace Drellix.Game.Battle.Abilities;

/// <summary>
/// One of the five passives of a vehicle. It reads its numbers once, for the level that it has then, and works only when the
/// player has unlocked it. Classes derived from it decide when it is on.
/// </summary>
[Coming]
public abstract class APassiveAbility : Component
{
    [Inject] protected readonly SignalBus _signalBus;
    [Inject] protected readonly PlayerSkillBlueprint _skillBlueprint;
    [Inject] protected readonly SquadStats _squadStats;

    /// <summary>One of <see cref="VehicleConstants"/>.</summary>
    public abstract int VehicleID { get; }

    /// <summary>0 to 4.</summary>
    public abstract int PassiveID { get; }

    protected abstract void BindData();
}
