/*
 * Draws the options of new items, unlocks further ones, rolls them again and locks single ones.
 * The methods that take an item type and a map id find the drone through FindDrone, pass the lists
 * of its row in _drones to UnlockRollItem or RollItem where they need them, and report a change
 * through DroneChanged. No counter of unlocks is kept: the number of options on the item tells
 * which one comes next.
 */
namespace Drellix.Game.PlayerData.Managers;

// Rolled options. Only those of drones change; guns of the older kind keep theirs.

public sealed partial class UserRecordManager
{
    [Inject] readonly StatsBlueprint _stats;

    /// <summary>The options of a new item: the given ones open, the rolled ones by chance.</summary>
    /// <param name="rollStatsRatio">Percent for each of <paramref name="rollStats"/>.</param>
    public List<RollStat> GetRollStats(int[] defaultStats, int[]? rollStats, int[]? rollStatsRatio)
    {
        var options = new List<RollStat>();
        foreach (int stat in defaultStats)
            if (!options.Exists(option => option.ID == stat)) options.Add(CreateRollStat(stat, true));
        // The ratio goes by the same index as the stat, so its list must be at least as long. A
        // null rollStats skips the loop, since a comparison with null is false. An option that
        // stays closed is stored, too, and counts in RollStats.Count.
        for (int i = 0; i < rollStats?.Length; i++)
            if (!options.Exists(option => option.ID == rollStats[i])) options.Add(CreateRollStat(rollStats[i], IsOpened(rollStatsRatio![i])));
        return options;
    }

    public bool IsRollStatAvailable(ItemType type, int mapID, PerkStatType perkStatType) => FindDrone(type, mapID)?.IsStatAvailable(perkStatType) ?? false;

    /// <summary>
    /// The three lengths add up to the limit: with 2 default, 3 rolled and 1 to unlock, a drone of
    /// 5 options can get one more and a drone of 6 cannot.
    /// </summary>
    public bool CanUnlockNextRollStatOf(ItemType type, int mapID) =>
        FindDrone(type, mapID) is { } item && _drones[item.ID] is var drone &&
        item.RollStats.Count < drone.DefaultStats.Length + drone.RollStats.Length + drone.UnlockRollStats.Length;

    public bool UnlockNextRollStatOf(ItemType type, int mapID)
    {
        if (!CanUnlockNextRollStatOf(type, mapID) || FindDrone(type, mapID) is not { } item) return false;
        var drone = _drones[item.ID];
        return UnlockRollItem(item, drone.DefaultStats.Length, drone.RollStats.Length, drone.UnlockRollStats) && DroneChanged(mapID);
    }

    /// <summary>Adds the next stat of a list, open.</summary>
    public bool UnlockRollItem(RollStatsUpgradableItem item, int defaultLength, int rollLength, int[]? unlockStats)
    {
        // With 2 default and 3 rolled stats, an item of 5 options gets entry 0 of the list and one
        // of 6 gets entry 1. Math.Max keeps the index at 0 for an item with fewer options.
        int next = Math.Max(0, item.RollStats.Count - defaultLength - rollLength);
        if (next >= (unlockStats?.Length ?? 0) || item.IsExistStat(unlockStats![next])) return false;
        item.RollStats.Add(CreateRollStat(unlockStats[next], true));
        return true;
    }

    public bool ReRollValueToStatOf(ItemType type, int mapID, PerkStatType perkStatType)
    {
        int value = RollValue((int)perkStatType);
        return FindDrone(type, mapID) is { } item && item.ChangeRollValueOf(perkStatType, value) && DroneChanged(mapID);
    }

    public void ReRollStatsOf(ItemType type, int mapID)
    {
        if (FindDrone(type, mapID) is not { } item) return;
        var drone = _drones[item.ID];
        RollItem(item, drone.DefaultStats, drone.RollStats, drone.RollStatsRatio, drone.UnlockRollStats, drone.UnlockRollStatsRatio);
        DroneChanged(mapID);
    }

    /// <summary>Rolls every option anew that the player has not locked.</summary>
    public void RollItem(RollStatsUpgradableItem item, int[] defaultStats, int[]? rollStats, int[]? rollStatsRatio, int[]? unlocks, int[]? unlocksRatio)
    {
        foreach (var option in item.RollStats)
        {
            if (option.Locked) continue;
            int value = RollValue(option.ID);
            // A default stat stays open, while others may close again, even one that the player
            // unlocked. The unlock list is asked only when the rolled list lacks the stat. With a
            // rate of 0, or in neither list, the option keeps its state and value.
            if (defaultStats.Contains(option.ID)) (option.Available, option.Value) = (true, value);
            else if ((FindRate(option.ID, rollStats, rollStatsRatio) ?? FindRate(option.ID, unlocks, unlocksRatio)) is > 0 and var percent)
                (option.Available, option.Value) = (IsOpened(percent), value);
        }
    }

    public bool SetLockRollStatOf(ItemType type, int mapID, PerkStatType perkStatType, bool isLock) =>
        FindDrone(type, mapID) is { } item && LockRollItem(item, perkStatType, isLock) && DroneChanged(mapID);

    public bool LockRollItem(RollStatsUpgradableItem item, PerkStatType perkStatType, bool isLock)
    {
        if (!item.IsExistStat(perkStatType)) return false;
        item.ChangeLockOf(perkStatType, isLock);
        return true;
    }

    public int GetDroneRollStatsByMapID(int mapID, PerkStatType stat) => GetDroneRollStatsByMapID(mapID, (int)stat);

    /// <summary>
    /// Gives -1 when there is no drone with this map id.
    /// </summary>
    public int GetDroneRollStatsByMapID(int mapID, int stat) => GetDroneItemByMapID(mapID)?.GetRollValueAtID(stat) ?? -1;

    public int GetWeaponRollStatsByMapID(int mapID, PerkStatType stat) => GetWeaponRollStatsByMapID(mapID, (int)stat);

    public int GetWeaponRollStatsByMapID(int mapID, int stat) => GetWeaponItemByMapID(mapID)?.GetRollValueAtID(stat) ?? -1;

    /// <summary>Gives options to drones that were stored without; a drone that is no longer made gets those of the first.</summary>
    public void ValidateEquipments()
    {
        foreach (var item in Data.Inventory.Drones)
        {
            // A drone with options is passed over, so another run does not replace what was
            // rolled.
            if (item.RollStats.Count > 0) continue;
            var drone = _drones.GetValueOrDefault(item.ID) ?? _drones[0];
            item.RollStats = GetRollStats(drone.DefaultStats, drone.RollStats, drone.RollStatsRatio);
        }
    }

    /// <summary>
    /// Null for other item types, which makes the callers refuse them just like an unknown map id.
    /// </summary>
    RollStatsUpgradableItem? FindDrone(ItemType type, int mapID) => type == ItemType.Drone ? GetDroneItemByMapID(mapID) : null;

    /// <summary>
    /// Returns true so that it can end a chain of &amp;&amp; and run only after the steps before it
    /// succeeded.
    /// </summary>
    bool DroneChanged(int mapID)
    {
        TellNewStats(ItemType.Drone, mapID);
        return true;
    }

    RollStat CreateRollStat(int stat, bool isOpen) => RollServices.CreateRollStat(stat, _stats[stat].RollValues, isOpen);

    int RollValue(int stat) => GameServices.RandomFromArrayValues(_stats[stat].RollValues);

    /// <summary>Even 0 percent opens once in a hundred.</summary>
    static bool IsOpened(int percent) => World.Current.Random.Range(0, 100) <= percent;

    /// <summary>
    /// Null means that the stat is not in the list, which differs from a rate of 0: only null lets
    /// RollItem go on to its second list.
    /// </summary>
    static int? FindRate(int stat, int[]? stats, int[]? rates) => stats is not null && Array.IndexOf(stats, stat) is >= 0 and var at ? rates![at] : null;
}
