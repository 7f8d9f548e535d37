namespace Drellix.Game.Definitions.Progression;

/// <summary>
/// The seasons of the battle pass with their levels. What asks for a season that does not exist gets 0, null or an empty
/// answer. Rewards of staff are drawn anew at every call.
/// </summary>
[BlueprintReader("PlayerBattlePass"), KeysFromZero]
public sealed class PlayerBattlePassBlueprint : GenericBlueprintByRow<int, PlayerBattlePassRecord>
{
    const int DaysPerWeek = 7;
    const long SecondsPerDay = 86400;

    public int GetLevelWithExp(int battlePassID, int totalExp) =>
        TryGetValue(battlePassID, out var pass) ? pass.BattlePass.LastOrDefault(level => level.Exp <= totalExp)?.Level ?? 0 : 0;

    /// <summary>The experience between a level and the next; 0 at the last.</summary>
    public int GetGapExpAtLevelToNext(int battlePassID, int level) =>
        TryGetValue(battlePassID, out var pass) ? pass.BattlePass[Math.Min(level + 1, pass.BattlePass.Count - 1)].Exp - pass.BattlePass[level].Exp : 0;

    public int GetTotalExpUntilLevel(int battlePassID, int level) =>
        TryGetValue(battlePassID, out var pass) && pass.BattlePass.TryGetValue(level, out var record) ? record.Exp : 0;

    public int GetMaxLevelBattlePass(int battlePassID) => TryGetValue(battlePassID, out var pass) ? pass.BattlePass.Count - 1 : 0;

    /// <summary>The first milestone above a level, or the last of all.</summary>
    public int GetNextMilestoneLevel(int battlePassID, int level)
    {
        var milestones = this[battlePassID].Milestones;
        int index = Array.FindIndex(milestones, milestone => milestone > level);
        return index < 0 ? milestones[^1] : milestones[index];
    }

    public ResourceRecord[]? GetCommonRewardAtLevel(int battlePassID, int level) => GetRewardsAtLevel(battlePassID, BattlePassRewardType.Common, level);

    public ResourceRecord[]? GetPremiumRewardAtLevel(int battlePassID, int level) => GetRewardsAtLevel(battlePassID, BattlePassRewardType.Premium, level);

    public ResourceRecord[]? GetRewardsAtLevel(int battlePassID, BattlePassRewardType type, int level) =>
        TryGetValue(battlePassID, out var pass) ? pass.BattlePass.GetReward(type, level) : null;

    public ResourceRecord[] GetAllCommonRewards(int battlePassID) => Sum(battlePassID, BattlePassRewardType.Common, 0, int.MaxValue);

    public ResourceRecord[] GetAllPremiumRewards(int battlePassID) => Sum(battlePassID, BattlePassRewardType.Premium, 0, int.MaxValue);

    public ResourceRecord[] GetAllCommonRewardsFromLevelToLevel(int battlePassID, int startLevel, int endLevel) =>
        Sum(battlePassID, BattlePassRewardType.Common, startLevel, Math.Max(startLevel, endLevel));

    public ResourceRecord[] GetAllPremiumRewardsFromLevelToLevel(int battlePassID, int startLevel, int endLevel) =>
        Sum(battlePassID, BattlePassRewardType.Premium, startLevel, Math.Max(startLevel, endLevel));

    /// <summary>The rewards of all levels up to one; none when that one was received.</summary>
    public ResourceRecord[]? GetCommonRewards(int battlePassID, int level, ICollection<int> receivedLevels) =>
        SumUnreceived(battlePassID, BattlePassRewardType.Common, level, receivedLevels);

    /// <inheritdoc cref="GetCommonRewards"/>
    public ResourceRecord[]? GetPremiumRewards(int battlePassID, int level, ICollection<int> receivedLevels) =>
        SumUnreceived(battlePassID, BattlePassRewardType.Premium, level, receivedLevels);

    /// <summary>The price of all levels from one to another; nothing when there are none between.</summary>
    public ResourceRecord GetTotalPriceBuyLevelToLevel(int battlePassID, int startLevel, int endLevel)
    {
        var prices = this[battlePassID].BattlePass.Where(level => level.Level >= startLevel && level.Level <= endLevel).Select(level => level.LevelPrice);
        return UIServices.Combine(prices, showAmount: true, forceStaffFirst: true).FirstOrDefault();
    }

    /// <summary>Whole days since the season began; 9999 before that.</summary>
    public int GetCurrentBattlePassDay(int battlePassID) => TimeUtils.GetDayRangeFromTimestamp(this[battlePassID].StartTime);

    public int GetCurrentBattlePassWeek(int battlePassID) => GetCurrentBattlePassDay(battlePassID) / DaysPerWeek;

    public int GetBattlePassDayLeft(int battlePassID) => (int)(Math.Max(0, GetBattlePassTimeLeft(battlePassID)) / SecondsPerDay);

    /// <summary>Seconds until the end, negative after it.</summary>
    public long GetBattlePassTimeLeft(int battlePassID) => this[battlePassID].EndTime - TimeUtils.GetCurrentTimestampInSeconds();

    public bool IsEndSeason(int battlePassID) => GetBattlePassTimeLeft(battlePassID) < 1;

    public bool IsStarted(int battlePassID) => TimeUtils.GetCurrentTimestampInSeconds() >= this[battlePassID].StartTime;

    ResourceRecord[]? SumUnreceived(int battlePassID, BattlePassRewardType type, int level, ICollection<int> receivedLevels)
    {
        if (!ContainsKey(battlePassID)) return null;
        return receivedLevels.Contains(level) ? [] : Sum(battlePassID, type, 0, level);
    }

    ResourceRecord[] Sum(int battlePassID, BattlePassRewardType type, int from, int to)
    {
        var levels = this[battlePassID].BattlePass;
        var rewards = levels.Where(level => level.Level >= from && level.Level <= to).SelectMany(level => levels.GetReward(type, level.Level));
        return UIServices.Combine(rewards, showAmount: true, forceStaffFirst: true);
    }
}

public sealed class PlayerBattlePassRecord
{
    readonly long _start, _end;

    public int BattlePassID { get; init; }
    public bool Available { get; init; }

    /// <summary>Unix seconds. When seasons repeat, of the one that runs now.</summary>
    public long StartTime
    {
        get => _start + Passed;
        init => _start = value;
    }

    /// <inheritdoc cref="StartTime"/>
    public long EndTime
    {
        get => _end + Passed;
        init => _end = value;
    }

    /// <summary>Seasons as long as this one follow each other without an end, and went before it.</summary>
    public bool Repeats { get; init; }

    /// <summary>Levels that the dearest purchase of the pass adds.</summary>
    public int AdditionalLevels { get; init; }

    /// <summary>Levels, rising.</summary>
    [AtLeast(1)]
    public int[] Milestones { get; init; }

    public BattlePassBlueprint BattlePass { get; init; }

    /// <summary>Seconds from the season of the table to the one that runs now.</summary>
    long Passed
    {
        get
        {
            long length = _end - _start;
            if (!Repeats || length < 1) return 0;
            return (long)Math.Floor((TimeUtils.GetCurrentTimestampInSeconds() - _start) / (double)length) * length;
        }
    }
}

/// <summary>The levels of one season.</summary>
[KeysFromZero]
public sealed class BattlePassBlueprint : SubBlueprintByRow<int, BattlePassLevelRecord>
{
    public ResourceRecord[] GetCommonReward(int level) => Resolve(this[level].FreeReward);

    public ResourceRecord[] GetPremiumReward(int level) => Resolve(this[level].PremiumReward);

    public ResourceRecord[] GetReward(BattlePassRewardType type, int level) =>
        type == BattlePassRewardType.Premium ? GetPremiumReward(level) : GetCommonReward(level);

    /// <summary>Draws staff: each record is a candidate with its weight as the amount, the first one's level is their number.</summary>
    static ResourceRecord[] Resolve(ResourceRecord[] rewards)
    {
        if (rewards is not [{ Type: ResourceType.Staff }, ..]) return rewards;
        var weights = Array.ConvertAll(rewards, reward => (float)reward.Amount);
        var drawn = new ResourceRecord[Math.Max(0, rewards[0].Level)];
        for (int i = 0; i < drawn.Length; i++) drawn[i] = new ResourceRecord(ResourceType.Staff, rewards[GameServices.RandomIndexFromRates(weights)].ItemID, 1);
        return drawn;
    }
}

public sealed class BattlePassLevelRecord
{
    public int Level { get; init; }

    /// <summary>Experience from the start of the season.</summary>
    public int Exp { get; init; }

    [AtLeast(1)]
    [NotNegative] public ResourceRecord[] FreeReward { get; init; }

    [AtLeast(1)]
    [NotNegative] public ResourceRecord[] PremiumReward { get; init; }

    public ResourceRecord LevelPrice { get; init; }
}

/// <summary>The two tracks of a battle pass.</summary>
public enum BattlePassRewardType
{
    Common = 0,
    Premium = 1,
}
