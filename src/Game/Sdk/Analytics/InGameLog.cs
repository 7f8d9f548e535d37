/*
 * Gathers figures about a battle from signals and sends them as properties through IClientLog.
 * Initialize notes the vehicles once and subscribes; from then on signals raise the counts, and a
 * change of the level state sends them. Nothing sets the counts back, so they run for the life of
 * the object.
 */
namespace Drellix.Game.Sdk;

/// <summary>Tells at the start and the end of a campaign battle which vehicles the player brought and how he used them.</summary>
public sealed class InGameLog(
    SignalBus signalBus, IClientLog clientLog, PlayerCombat combat, SquadStats squad, UserRecordManager player, PlayerVehicleBlueprint vehicles)
    : IInitializable
{
    readonly List<SlotAnalytic> _slots = [];
    int _activeSkillCount;

    public void Initialize()
    {
        // Locked slots and those with a negative vehicle ID are left out, so time spent in them is
        // not counted.
        for (int slot = 0; slot < UserRecordManager.SlotCount; slot++)
            if (player.IsSlotUnlocked(slot) && player.GetVehicleIDAtSlot(slot) is >= 0 and var vehicle)
                _slots.Add(new SlotAnalytic(slot, (int)vehicles[vehicle].Class));
        signalBus.Subscribe<LevelTimingSignal>(OnSecond);
        signalBus.Subscribe<ActiveAbilitySignal>(() => _activeSkillCount++);
        signalBus.Subscribe<LevelStateChangedSignal>(OnLevelState);
    }

    void OnSecond()
    {
        int current = squad.CurrentSlot;
        foreach (var slot in _slots)
            if (slot.Slot == current) slot.Seconds++;
    }

    void OnLevelState(LevelStateChangedSignal signal)
    {
        var classes = _slots.GroupBy(slot => slot.Class);
        if (signal.State == LevelState.Started)
            foreach (var group in classes) Tell($"class_{group.Key}", group.Count());
        if (signal.State is not (LevelState.Victory or LevelState.Defeat)) return;
        if (_activeSkillCount > 0) Tell("active_skill", _activeSkillCount);
        foreach (var group in classes) Tell($"time_class_{group.Key}", group.Sum(slot => slot.Seconds));
        // Averaged, where the seconds are summed: two slots of one class, one with 300 and one
        // without an entry, give 150.
        foreach (var group in classes) Tell($"damage_class_{group.Key}", (int)group.Average(slot => combat.DamageSlots.GetValueOrDefault(slot.Slot)));
    }

    /// <summary>
    /// Pads to two digits: 7 becomes 07, while 120 stays 120.
    /// </summary>
    void Tell(string property, int number) => clientLog.LogPropertyAtCurrent(property.ToLowerInvariant(), $"{number:00}", 0);

    sealed class SlotAnalytic(int slot, int vehicleClass)
    {
        public readonly int Slot = slot, Class = vehicleClass;

        /// <summary>That this vehicle was driven.</summary>
        public int Seconds;
    }
}
