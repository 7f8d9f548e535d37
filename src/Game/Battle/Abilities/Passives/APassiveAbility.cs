namespace Drellix.Game.Battle.Abilities;

/// <summary>
/// One of the five passives of a vehicle. It keeps the level that it has at the start, and works only when the player has
/// unlocked it. Classes derived from it decide when it is on.
/// </summary>
/// <param name="vehicleID">One of <see cref="VehicleConstants"/>.</param>
/// <param name="passiveID">0 to 4.</param>
public abstract class APassiveAbility(int vehicleID, int passiveID) : Component
{
    protected SignalBus _signalBus;
    protected SquadStats _squadStats;
    [Inject] protected readonly KitValues _kitValues;
    PlayerSkillBlueprint _skillBlueprint;
    IndexDriver _driver;
    int _level;

    [Inject]
    void Init(SignalBus signalBus, PlayerSkillBlueprint skillBlueprint, IndexDriver driver, SquadStats stats)
    {
        _signalBus = signalBus;
        _skillBlueprint = skillBlueprint;
        _driver = driver;
        _squadStats = stats;
        _level = driver.TryGetLevelPassive(vehicleID, passiveID);
        SubscribeSignals();
    }

    protected int VehicleID => vehicleID;

    protected bool IsUnlockPassive => _driver.TryGetIsUnlockPassive(vehicleID, passiveID);

    /// <summary>Its vehicle is on the field, too.</summary>
    protected bool IsPassiveAvailable => _squadStats.GetCurrentVehicleId() == VehicleID && IsUnlockPassive;

    /// <summary>The slot of its vehicle.</summary>
    protected int Slot => _driver.TryGetSlotByVehicleMapID(VehicleID);

    /// <summary>Of its vehicle, on the field or not.</summary>
    protected TotalStats? OwnerStats => _squadStats.GetTotalStatsAtSlot(Slot);

    /// <param name="stat">One of <see cref="SkillConstants"/>.</param>
    protected float GetStat(int stat) => _skillBlueprint.GetStat(vehicleID, passiveID, stat, _level);

    /// <summary>Before the vehicle tells of its life.</summary>
    protected virtual void SubscribeSignals()
    {
    }
}
