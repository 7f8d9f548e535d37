/*
 * Compares two sums between one look and the next: what all marks of claimed rewards are worth,
 * and what the books say has come for the same reasons. Both must grow by the same amount for each
 * pair of currency and reason. Begin has to run before Ask, since it makes the books and drops the
 * old look. The first look after it, and one at which the day, season or record has changed, only
 * sets a new base.
 */
using Drellix.Game.Definitions.Progression;
using Drellix.Game.Definitions.Tasks;

namespace Drellix.Rascal.Promises;

/// <summary>What is marked as claimed was paid once: tasks, achievements, levels of the pass and of the account.</summary>
sealed class RewardsOnce : APromise
{
    /// <summary>
    /// Other types may be among the worth of the marks, but Ask does not look them up.
    /// </summary>
    static readonly ResourceType[] _types = [ResourceType.Coin, ResourceType.Cash];

    /// <summary>The reasons by which the game books them.</summary>
    static readonly string[] _reasons = ["daily_task", "weekly_task", "achievement", "battle_pass", "account_level_bonus"];

    Books? _books;

    /// <summary>
    /// A new day or season takes marks away, and a record from the server brings its own. The tasks of a day come some moments after midnight,
    /// as the record notes the first visit.
    /// </summary>
    (long Visit, long Season, UserData Record) _when;

    /// <summary>At the last look: the worth of all marks, and what has come.</summary>
    Dictionary<(ResourceType, string), (double Claimed, double Came)>? _before;

    /// <summary>
    /// Without an earlier look, the next Ask has nothing to compare and only takes stock.
    /// </summary>
    public override void Begin(Career career) => (_books, _before) = (new Books(career.Device), null);

    public override string? Ask(Career career)
    {
        // Leaves the last look as it is, so the next comparison spans the loading too.
        if (career.Device.IsLoading) return null;
        var worth = WorthOfMarks(career.Device);
        var now = new Dictionary<(ResourceType, string), (double Claimed, double Came)>();
        // Every pair gets an entry, with zero where no mark has any worth, so the lookups in the
        // earlier look below always find their key.
        foreach (var type in _types)
            foreach (string why in _reasons) now[(type, why)] = (worth.GetValueOrDefault((type, why)), _books!.CameFor(type, why));
        var before = _before;
        // Stored before any return below, so a difference is told once and not again at each later
        // look.
        _before = now;
        var record = career.Device.Get<UserRecord>().Data;
        var when = (record.Time.LastLoginTimestamp, career.Device.Player.BattlePass(0)!.StartTime, record);
        bool isSame = when == _when;
        _when = when;
        if (before is null || !isSame) return null;
        foreach (var (what, (claimed, came)) in now)
        {
            // If the marks for coins rise from 300 to 400 and the books from 300 to 500, 100 was
            // claimed and 200 paid. A payment without a mark fails just as a mark without a
            // payment does.
            double marked = claimed - before[what].Claimed, paid = came - before[what].Came;
            if (marked != paid) return $"{what} claimed {marked}, paid {paid}";
        }
        return null;
    }

    /// <summary>
    /// Adds up anew, from the whole record, what each mark stands for. Marks whose task is not in
    /// the blueprints add nothing.
    /// </summary>
    static Dictionary<(ResourceType, string), double> WorthOfMarks(Device device)
    {
        var worth = new Dictionary<(ResourceType, string), double>();
        var data = device.Get<UserRecord>().Data;
        var tasks = data.TasksData;
        var daily = device.Get<DailyTaskBlueprint>();
        var weekly = device.Get<WeeklyTaskBlueprint>();
        var achievements = device.Get<AchievementBlueprint>();
        var passes = device.Get<PlayerBattlePassBlueprint>();
        var levels = device.Get<AccountLevelBlueprint>();
        foreach (var task in tasks.DailyTaskCollectionData!.TasksData)
            if (IsReceived(task.MissionStatus) && daily.TryGetValue(task.ID, out var row)) Add("daily_task", row.Rewards);
        foreach (var task in tasks.WeeklyTaskCollectionData!.TasksData)
            if (IsReceived(task.MissionStatus) && weekly.TryGetValue(task.ID, out var row)) Add("weekly_task", row.Rewards);
        foreach (var task in tasks.AchievementsData!.TasksData)
        {
            if (!achievements.TryGetValue(task.ID, out var row)) continue;
            // Steps are paid one by one, so an achievement under way counts those before its
            // current level: at DoingLevel 2 the first two. A received one with five records
            // counts four, without the last.
            int steps = IsReceived(task.MissionStatus) ? row.LevelRecords.Count - 1 : task.DoingLevel;
            foreach (var step in row.LevelRecords.Take(steps)) Add("achievement", step.Rewards);
        }
        var pass = device.Player.BattlePass(0)!.BattlePassReward;
        // Only the first reward of each level counts, here and in the premium row.
        foreach (int level in pass.ReceivedCommonRewards) Add("battle_pass", passes.GetRewardsAtLevel(0, BattlePassRewardType.Common, level)?.Take(1));
        foreach (int level in pass.ReceivedPremiumRewards) Add("battle_pass", passes.GetRewardsAtLevel(0, BattlePassRewardType.Premium, level)?.Take(1));
        foreach (int level in data.Reward.AccLevelReward) Add("account_level_bonus", levels.GetRewardAtLevel(level));
        return worth;

        static bool IsReceived(int status) => status == (int)Game.PlayerData.Records.TaskStatus.Received;

        // Rewards of the same type and reason add up; null adds nothing.
        void Add(string why, IEnumerable<ResourceRecord>? rewards)
        {
            foreach (var reward in rewards ?? []) worth[(reward.Type, why)] = worth.GetValueOrDefault((reward.Type, why)) + reward.Amount;
        }
    }
}
