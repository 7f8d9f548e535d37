/*
 * Compares the player's record, written out as JSON, around two claims of one reward: the first
 * has to change it, the second has to leave it exactly as it is. Prepare makes the reward
 * claimable and hands back both claims as actions, so one test body serves tasks, achievements,
 * the pass, logins and the account level. xUnit makes a new instance for each row, so each row
 * starts with its own PlayerRun, which Dispose ends.
 */
using TaskStatus = Drellix.Game.PlayerData.Records.TaskStatus;

namespace Drellix.Game.Tests.PlayerData;

/// <summary>A list may still show what was claimed a moment ago. So the record itself refuses to give it again.</summary>
public sealed class ClaimTests : IDisposable
{
    const int Season = (int)BattlePassType.MainBattlePass;

    readonly PlayerRun _run = new();

    UserRecordManager Player => _run.Player;

    public void Dispose() => _run.Dispose();

    [Theory]
    [InlineData("task of the day")]
    [InlineData("task of the day among all")]
    [InlineData("task of the week")]
    [InlineData("task of the week among all")]
    [InlineData("tier of an achievement")]
    [InlineData("tier of an achievement among all")]
    [InlineData("mission of the pass")]
    [InlineData("mission of the pass among all")]
    [InlineData("level of the pass")]
    [InlineData("level of the pass among all")]
    [InlineData("first days")]
    [InlineData("calendar")]
    [InlineData("attendance")]
    [InlineData("account level")]
    public void What_was_claimed_is_not_given_again(string what)
    {
        var (first, again) = Prepare(what);
        // Taken after Prepare, because making a reward claimable can change the record too, and
        // that must not pass for the claim.
        string before = Json.Write(_run.Record);
        first();
        string claimed = Json.Write(_run.Record);
        // Without this, a claim that never gave anything would pass as one that is not given
        // twice.
        Assert.NotEqual(before, claimed);
        again();
        Assert.Equal(claimed, Json.Write(_run.Record));
    }

    /// <summary>Makes something that can be claimed, and gives two ways to do so.</summary>
    (Action First, Action Again) Prepare(string what)
    {
        // "task of the week among all" sets the flag and reaches the switch as "task of the week",
        // so both rows share one setup.
        bool isAmongAll = what.EndsWith("among all", StringComparison.Ordinal);
        switch (what.Replace(" among all", ""))
        {
            case "task of the day":
                var daily = Table<DailyTaskBlueprint>().First();
                Player.UpdateDailyMissionProgress(daily.ID, daily.MaxProgress, TaskStatus.Doing);
                return Claim(() => Player.ReceiveDailyTaskResource(daily.ID), () => Player.ClaimAllDailyTask(out _));
            case "task of the week":
                var weekly = Table<WeeklyTaskBlueprint>().First();
                Player.UpdateWeeklyMissionProgress(weekly.ID, weekly.MaxProgress, TaskStatus.Doing);
                return Claim(() => Player.ReceiveWeeklyTaskResource(weekly.ID), () => Player.ClaimAllWeeklyTask(out _));
            case "tier of an achievement":
                var ladder = Table<AchievementBlueprint>().First(static row => row.TaskType == TaskType.CollectVehicle);
                Player.UpdateAchievementRecord(ladder.ID, ladder.LevelRecords[1].MaxProgress, TaskStatus.Complete, -1);
                return Claim(() => Player.ReceiveAchievementResource(ladder.ID, 0), () => Player.ClaimAllAchievement());
            case "mission of the pass":
                // The order matters: the signal comes first, then the scan, and the list is read
                // last, so that type and taskID come from its state after both.
                _run.World.Project.Signals.Fire(new UpgradeSuccessfulSignal());
                Player.ScanCompleteMission(Season);
                var mission = Player.GetAllBPMissionViewingData(Season)[0];
                return Claim(() => Player.ReceiveExpBPMission(Season, mission.type, mission.taskID), () => Player.ReceiveAllExpBPMission(Season));
            case "level of the pass":
                Player.AddExpBattlePass(Season, 250, "test");
                var pass = new PassRewards(Player, _run.World.Project.Resolve<StaffHiring>(), Table<PlayerBattlePassBlueprint>());
                return Claim(() => pass.Claim(Season, BattlePassRewardType.Common, 1), () => pass.ClaimAll(Season));
            case "first days":
                var days = new LoginRewards(Player, Table<LoginRewardBlueprint>());
                return Claim(() => days.Claim());
            case "calendar": return Claim(() => Player.CheckMonthlyLogin());
            case "attendance":
                Player.BuyAttendancePack(_run.Now);
                return Claim(() => Player.AddAttendanceCheck(0));
            case "account level": return Claim(() => Player.ReceiveAccLevelReward(2));
            // A row whose text matches no case fails here instead of passing without a claim.
            default: throw new ArgumentException(what);
        }

        (Action, Action) Claim(Action one, Action? all = null) => (isAmongAll ? all! : one, one);
    }

    T Table<T>() where T : class => _run.World.Project.Resolve<T>();
}
