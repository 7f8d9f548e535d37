/*
 * Saves a player's progress in the battle passes: experience, ownership of the premium pass,
 * claimed levels and missions. BattlePassData keeps the records in a list where a record's place
 * is its ID, which Validate restores after loading. A record holds the running season and, in
 * Before, the one it replaced; Init with a start time moves the running season there, and SwitchTo
 * swaps the two. Both go through Take, which shares the reward and mission objects rather than
 * copying them.
 */
using System.Text.Json.Serialization;

namespace Drellix.Game.PlayerData.Records;

/// <summary>One record for each kind of battle pass.</summary>
public sealed class BattlePassData : IData
{
    /// <summary>
    /// The count of declared kinds serves as the upper bound for IDs, so the kinds have to be
    /// numbered from 0 without gaps.
    /// </summary>
    static readonly int _kinds = Enum.GetValues<BattlePassType>().Length;

    public List<BattlePassRecord> BattlePassRecords { get; set; }

    public void Init()
    {
        BattlePassRecords = [];
        Validate();
    }

    public void Validate()
    {
        BattlePassRecords = StoredList.Fill(BattlePassRecords);
        while (BattlePassRecords.Count < _kinds)
        {
            var record = new BattlePassRecord();
            record.Init();
            BattlePassRecords.Add(record);
        }
        for (int i = 0; i < _kinds; i++)
        {
            // The place in the list overrides a stored ID: the third record gets 2.
            BattlePassRecords[i].ID = i;
            BattlePassRecords[i].Validate();
        }
    }

    /// <summary>None for an unknown kind; a blank record, which is not kept, for one without a record.</summary>
    public BattlePassRecord? GetBPRecordWithID(int battlePassID)
    {
        if (battlePassID < 0 || battlePassID >= _kinds) return null;
        if (BattlePassRecords.Find(record => record.ID == battlePassID) is { } found) return found;
        var blank = new BattlePassRecord();
        blank.Init();
        return blank;
    }
}

public sealed class BattlePassRecord : IData
{
    [Lenient] public int ID { get; set; }

    /// <summary>Of the season.</summary>
    [Lenient] public long StartTime { get; set; }

    /// <summary>The premium pass is owned.</summary>
    [Lenient] public bool IsUpgradePass { get; set; }

    [Lenient] public int Exp { get; set; }

    public BattlePassReward BattlePassReward { get; set; }

    public BattlePassMission BattlePassMission { get; set; }

    /// <summary>The season before this one, for a clock that was ahead and is set right again.</summary>
    [JsonIgnore(Condition = JsonIgnoreCondition.WhenWritingNull)]
    public BattlePassRecord? Before { get; set; }

    public void Init()
    {
        (IsUpgradePass, Exp, StartTime) = (false, 0, 0);
        BattlePassReward = new();
        BattlePassReward.Init();
        BattlePassMission = new();
        BattlePassMission.Init();
    }

    /// <summary>A new season.</summary>
    public void Init(int battlePassID, long startTime)
    {
        // The running season is saved before Init, which puts new reward and mission objects in
        // place and so leaves the saved ones untouched. A StartTime of 0 means there is no season
        // to keep. With seasons starting at 100, 200 and 300, Before holds 100 after the second
        // and 200 after the third.
        var before = StartTime > 0 ? new BattlePassRecord() : null;
        before?.Take(this);
        Init();
        (ID, StartTime, Before) = (battlePassID, startTime, before);
    }

    /// <summary>The clock was set to the season before: that one goes on, and this one waits.</summary>
    public bool SwitchTo(long startTime)
    {
        // A missing Before also ends here, as null differs from any start time. With this season
        // at 200 and Before at 100, SwitchTo(100) leaves 100 running and 200 waiting; a second
        // SwitchTo(100) returns false.
        if (StartTime == startTime || Before?.StartTime != startTime) return false;
        var waiting = new BattlePassRecord();
        waiting.Take(this);
        Take(Before);
        Before = waiting;
        return true;
    }

    public void Validate()
    {
        BattlePassReward ??= new();
        BattlePassReward.Validate();
        BattlePassMission ??= new();
        BattlePassMission.Validate();
        Before?.Validate();
    }

    public void UpgradePass() => IsUpgradePass = true;

    public void ReceiveCommonReward(int level)
    {
        if (!IsReceivedCommonReward(level)) BattlePassReward.ReceivedCommonRewards.Add(level);
    }

    public bool IsReceivedCommonReward(int level) => BattlePassReward.ReceivedCommonRewards.Contains(level);

    public void ReceivePremiumReward(int level)
    {
        // Without the premium pass the claim is dropped silently, so a caller cannot tell from
        // this call whether it counted.
        if (IsUpgradePass && !IsReceivedPremiumReward(level)) BattlePassReward.ReceivedPremiumRewards.Add(level);
    }

    public bool IsReceivedPremiumReward(int level) => BattlePassReward.ReceivedPremiumRewards.Contains(level);

    /// <summary>
    /// Leaves Before out, so a saved season carries no older one and the chain stays one deep.
    /// </summary>
    void Take(BattlePassRecord other)
    {
        (ID, StartTime, IsUpgradePass, Exp) = (other.ID, other.StartTime, other.IsUpgradePass, other.Exp);
        (BattlePassReward, BattlePassMission) = (other.BattlePassReward, other.BattlePassMission);
    }

    public void ResetSeason() => (IsUpgradePass, Exp) = (false, 0);
}

/// <summary>Pass levels whose free and premium rewards were claimed.</summary>
public sealed class BattlePassReward : IData
{
    public List<int> ReceivedCommonRewards { get; set; }

    public List<int> ReceivedPremiumRewards { get; set; }

    public void Init()
    {
        ReceivedCommonRewards = [];
        ReceivedPremiumRewards = [];
    }

    public void Validate()
    {
        ReceivedCommonRewards ??= [];
        ReceivedPremiumRewards ??= [];
    }
}

public sealed class BattlePassMission : IData
{
    public List<TaskData> DailyMissions { get; set; }

    public List<TaskData> WeeklyMissions { get; set; }

    public List<TaskData> SeasonalMissions { get; set; }

    public void Init() => ClearSeasonMissions();

    public void Validate()
    {
        DailyMissions = StoredList.Mend(DailyMissions);
        WeeklyMissions = StoredList.Mend(WeeklyMissions);
        SeasonalMissions = StoredList.Mend(SeasonalMissions);
    }

    public void ClearSeasonMissions()
    {
        // New lists instead of Clear, so a list still held elsewhere keeps its entries.
        DailyMissions = [];
        WeeklyMissions = [];
        SeasonalMissions = [];
    }
}
