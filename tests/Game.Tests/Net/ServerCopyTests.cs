/*
 * Tests what becomes of the local record when a copy from the server takes its place. ToLocal
 * writes a copy into the record and FetchLocal makes one out of it, so most tests fetch the
 * player's own state, change one detail and put it back. Where backups or consequences matter, the
 * copy goes through RecordExchange instead: Replace swaps the data, and Announce follows where the
 * rest of the game has to react.
 */
using Drellix.Game.Tests.PlayerData;

using PlayerTaskStatus = Drellix.Game.PlayerData.Records.TaskStatus;

namespace Drellix.Game.Tests.Net;

/// <summary>A copy of the player as a server may send it, put in the place of the one here.</summary>
public sealed class ServerCopyTests
{
    /// <summary>The copy, and what the record then says at the places that are named.</summary>
    public static TheoryData<string, string> Copies => new()
    {
        { "{}", "gold 300, energy 200, boosters 3, slots 3, spins 10, vehicles 1, code 0, name Player, seq 1" },
        { """{"i":null,"o":null,"d":{"p":{}}}""", "gold 300, energy 200, boosters 3, slots 3, spins 10, vehicles 1, code 0, name Player, seq 1" },
        { """{"d":{"r1":{"g":5,"b4":{}},"g":{"s":2}},"a":{"c":7},"o":{"s":9}}""",
            "gold 5, energy 0, boosters 0, slots 3, spins 2, vehicles 1, code 7, name Player, seq 9" },
        { """{"d":{"r1":{"g":null,"e":9},"i":{"v":[{"i":0,"m":0},null,{"i":4,"m":4,"p":[]}]}},"i":{"d":"Ann"}}""",
            "gold 0, energy 9, boosters 3, slots 3, spins 10, vehicles 2, code 0, name Ann, seq 1" },
    };

    /// <summary>
    /// A section that is missing or null is filled as for a new player, but a number missing within
    /// a section that did come is 0. So r1 with only g 5 gives gold 5 and energy 0, while a copy
    /// without r1 gives 300 and 200. Of the three vehicles in the last row the null is dropped,
    /// which leaves 2.
    /// </summary>
    [Theory, MemberData(nameof(Copies))]
    public void What_a_copy_lacks_is_as_for_a_new_player(string copy, string expected)
    {
        using var run = new PlayerRun();
        Json.Read<NetworkUserRecord>(copy).ToLocal(run.Record);
        var (data, other) = (run.Data, run.Record);
        Assert.Equal(expected,
            $"gold {data.Resource.Gold}, energy {data.Resource.Energy}, boosters {data.Resource.Booster.Count}, slots {data.Player.Garage.Length}, "
            + $"spins {data.Gacha.StaffFreeSpins}, vehicles {data.Inventory.Vehicles.Count}, "
            + $"code {other.AuthInfo.Code}, name {other.Info.DisplayName}, seq {other.Other.Sequence}");
    }

    /// <summary>The server tells them later, and the energy of the time away depends on them.</summary>
    [Theory]
    [InlineData(7, 70)]
    [InlineData(8, 0)]
    public void VIP_points_stay_with_their_player(int code, int points)
    {
        using var run = new PlayerRun();
        run.Record.AuthInfo.Code = 7;
        run.Data.MustGetServerData.VIPPoint = 70;
        var copy = new NetworkUserRecord().FetchLocal(run.Record);
        // Only the code tells the two cases apart: 7 is the player already here, who keeps his 70
        // points, and 8 is somebody else, who starts at 0.
        copy.Auth!.Code = code;
        copy.ToLocal(run.Record);
        Assert.Equal(points, run.Player.GetVipPoint());
    }

    /// <summary>Nobody has to start the game again for what a new day gives, nor for the energy of the time away.</summary>
    [Fact]
    public void Who_comes_in_the_middle_of_the_game_finds_his_new_day()
    {
        using var run = new PlayerRun();
        SceneDirector.SetCurrentScene(SceneNames.Home);
        int task = run.World.Project.Resolve<DailyTaskBlueprint>().First(row => row.TaskType == TaskType.SpendCoin).ID;
        int interval = run.World.Project.Resolve<StaticConfigsBlueprint>().TimeGainEnergyInSeconds;
        var copy = new NetworkUserRecord().FetchLocal(run.Record);
        copy.Data!.Resrc!.Energy = 10;
        // The last login lies two days back, so a new day has begun and the task already received
        // must be gone. The energy was last counted 12 intervals ago and gains one for each: 10 +
        // 12 = 22.
        copy.Data.Time = new() { LastLoginTimestamp = run.Now - 2 * 86400, Resrc = new() { LUET = run.Now - 12 * interval } };
        copy.Data.TasksData!.DailyTaskCollectionData = new() { TasksData = [new() { ID = task, MissionStatus = (int)PlayerTaskStatus.Received }] };
        var records = run.World.Project.Resolve<RecordExchange>();
        records.Replace(copy, basement: null);
        records.Announce();
        Assert.False(run.Player.GetDailyMissionProgressAndStatus(task, out _, out _, out _));
        Assert.Equal(22, run.Player.GetEnergy());
    }

    /// <summary>The server soon hears what this game has left of it.</summary>
    [Fact]
    public void A_copy_with_things_of_a_newer_game_is_kept_whole()
    {
        using var run = new PlayerRun();
        var copy = new NetworkUserRecord().FetchLocal(run.Record);
        copy.Data!.Inv!.Drns = [new() { ID = 9999, MID = 1 }];
        run.World.Project.Resolve<RecordExchange>().Replace(copy, basement: null);
        Assert.Empty(run.Data.Inventory.Drones);

        var (now, next) = (run.World.Folder, new PlayerFolder(run.World.Folder["next"]));
        // The store reads its state from game_state, so the backup gets that name in a folder of
        // its own, with the key beside it. A second store can then load it without touching the
        // files of the running game.
        File.Copy(now["game_state.backup2"], next["game_state"]);
        File.Copy(now["store.key"], next["store.key"]);
        using var kept = new LocalDataServices(next);
        kept.Init();
        Assert.Equal(9999, Assert.Single(kept.Load<UserRecord>(LocalLoadData.UserKey).Data.Inventory.Drones).ID);
    }

    /// <summary>Each change from one device to the other leaves a backup, too.</summary>
    [Fact]
    public void The_copy_that_he_did_not_choose_is_kept_also_after_many_others()
    {
        using var run = new PlayerRun();
        for (int number = 1; number <= 99; number++)
        {
            string file = run.World.Folder[$"game_state.backup{(number > 1 ? number : "")}"];
            File.WriteAllText(file, "");
            // The times rise with the numbers, from day 1 to day 99, so the file without a number
            // is the oldest. All are empty, which sets them apart from real backups.
            File.SetLastWriteTimeUtc(file, DateTime.UnixEpoch.AddDays(number));
        }
        var store = run.World.Project.Resolve<ILocalDataServices>();
        store.KeepBackupOf(run.Record, basement: null);
        store.StoreAllToLocal();
        store.KeepBackup();
        // One filled file comes from KeepBackupOf and one from KeepBackup. If the later backup
        // took the place of the earlier, only 1 would be left.
        Assert.Equal(2, Directory.GetFiles(run.World.Folder.Path, "game_state.backup*").Count(file => new FileInfo(file).Length > 0));
    }

    /// <summary>With one kind of missions more nobody begins anew in all the others.</summary>
    [Fact]
    public void Missions_go_on_beside_one_that_only_a_newer_game_has()
    {
        using var run = new PlayerRun();
        run.Player.CompleteMissionLevel(0, 0, 111, 0);
        var copy = new NetworkUserRecord().FetchLocal(run.Record);
        // The additional kind stands at the end, so those before it keep their places. It is cut
        // off again, down to KindCount, and the level reached in the first kind must still be 1.
        copy.Data!.Mission!.Missions!.Add(new());
        run.World.Project.Resolve<RecordExchange>().Replace(copy, basement: null);
        Assert.Equal((MissionData.KindCount, 1), (run.Data.Mission.Missions.Count, run.Player.GetMaxReachedMissionLevel(0, 0)));
        Assert.True(File.Exists(run.World.Folder["game_state.backup2"]));
    }

    /// <summary>Else he would be away until the game starts again.</summary>
    [Fact]
    public void Who_is_on_a_trip_that_only_a_newer_game_has_comes_back_at_once()
    {
        using var run = new PlayerRun();
        SceneDirector.SetCurrentScene(SceneNames.Home);
        var basement = new BasementRecord();
        basement.Init();
        // The trip is noted twice, in the state of the staff member and in the deployment that
        // lists his ID. Dropping the unknown deployment alone would leave him ON_MISSION.
        basement.Staffs.Add(new StaffRecord(false, [9, 9, 9, 9], 0) { ID = 2, Facility = FacilityType.Barrack, State = StaffState.ON_MISSION });
        basement.BarrackRecord.Deployments = [new() { TypeID = 9999, StaffIDs = [2], State = DeploymentState.PROCESSING }];
        var records = run.World.Project.Resolve<RecordExchange>();
        records.Replace(new NetworkUserRecord().FetchLocal(run.Record), basement);
        records.Announce();
        Assert.Equal(StaffState.AVAILABLE, run.World.Project.Resolve<BasementRecordManager>().GetStaffWithId(2)!.State);
    }

    /// <summary>
    /// The refused links differ in kind: two are well-formed addresses with another scheme, one has
    /// no scheme at all, and one is missing. Whether the text can be read as an address is
    /// therefore not enough to decide.
    /// </summary>
    [Theory]
    [InlineData("https://example.org/news", true)]
    [InlineData("file:///etc/passwd", false)]
    [InlineData("javascript:alert(1)", false)]
    [InlineData("calc.exe", false)]
    [InlineData(null, false)]
    public void A_mail_opens_web_pages_only(string? link, bool opens) => Assert.Equal(opens, new NetworkMailData { HyperLink = link }.WebLink is not null);
}
