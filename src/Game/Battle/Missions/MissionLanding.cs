namespace Drellix.Game.Battle.Missions;

/// <summary>Drops the squad that was chosen into a mission. At the end the stats of the garage come back.</summary>
public class MissionLanding : Component
{
    [Setting("Drops in the squad.")] PlayerSpawnerCustom _custom;
    [Inject] protected readonly SignalBus _bus;
    [Inject] protected readonly GameClientTracker _tracker;
    [Inject] protected readonly SquadStats _squadStats;
    [Inject] protected readonly UserRecordManager _userRecordManager;
    [Inject] protected readonly MissionBlueprint _missionBlueprint;

    protected MissionLevelRecord LevelRecord => _missionBlueprint[_tracker.CurrentMission].GetLevelRecord(_tracker.CurrentLevelMission);

    /// <summary>The garage has worked out the stats of a squad that is just its own.</summary>
    protected virtual bool NeedsOwnStats =>
        _tracker.Selections.Count != _userRecordManager.GetNumberVehiclesInSlot() || !Enumerable.Range(0, _tracker.Selections.Count).All(IsSameAsSlot);

    protected override void OnStarted()
    {
        _squadStats.ChangeSlotIndex(0);
        if (NeedsOwnStats) SetStats();
        RaiseContactDamage();
        StartRoutine(DropIn([.. _tracker.Selections]));
    }

    protected override void OnDestroyed() => _bus.Fire<StatsChangedSignal>();

    /// <summary>The garage has the same vehicle and drone in the slot.</summary>
    bool IsSameAsSlot(int slot) => _tracker.Selections[slot].VehicleID == _userRecordManager.GetVehicleMapIDAtSlot(slot)
        && _tracker.Selections[slot].DroneID == _userRecordManager.GetDroneMapIDAtSlot(slot);

    void SetStats()
    {
        int[] vehicles = [.. _tracker.Selections.Select(static selection => selection.VehicleID)];
        for (int slot = 0; slot < vehicles.Length; slot++)
        {
            if (!IsSameAsSlot(slot))
            {
                _squadStats.CustomVehicleAtSlot(slot, vehicles[slot], _userRecordManager.GetVehicleItemByMapID(vehicles[slot])?.Level ?? 0);
                var drone = _userRecordManager.GetDroneItemByMapID(Math.Max(0, _tracker.Selections[slot].DroneID));
                _squadStats.CustomDroneAtSlot(slot, drone?.ID ?? -1, drone?.Level ?? 0);
            }
            float[] bonuses = new float[Enum.GetValues<BuffType>().Length];
            _squadStats.CalculateCustomPartyBuff(slot, bonuses, vehicles);
            _squadStats.CalculateFinalStatCustomAtSlot(slot, vehicles[slot], bonuses);
        }
    }

    void RaiseContactDamage()
    {
        float percent = LevelRecord.ContactDMGPercentMultiplier;
        if (percent <= 0) return;
        for (int slot = 0; slot < _tracker.Selections.Count; slot++)
            _squadStats.GetTotalStatsAtSlot(slot)?.contactDamage.AddModifier(new StatModifier(percent, StatModType.PercentMult));
    }

    /// <param name="squad">Its own list: the tracker may forget them for the next scene while they still land in this one.</param>
    IEnumerator<Wait> DropIn(PlaySelection[] squad)
    {
        _custom.PreSetup();
        for (int slot = 0; slot < squad.Length; slot++)
        {
            var selection = squad[slot];
            yield return Wait.For(StartRoutine(_custom.SpawnOne(slot, selection.VehicleID, forceHideGun: selection.WeaponID < 0)));
        }
        int drone = _userRecordManager.GetDroneItemByMapID(squad[0].DroneID)?.ID ?? -1;
        yield return Wait.For(StartRoutine(_custom.Appear(squad[0].VehicleID, drone)));
    }
}
