/*
 * Tests how saved games are written, read back and mended, with real files in a World's folder.
 * Start stands for one run of the game: it opens the store and loads fresh records through
 * LocalLoadData. Put writes a chosen text into the encrypted store, so that the next Start has to
 * cope with it. Between two runs a test disposes the first store, which finishes its writing,
 * because the next one reads the same files. A folder stays held after that until LetGo, so
 * another PlayerFolder on the same path counts as a second game.
 */
using System.Text;

namespace Drellix.Game.Tests.PlayerData;

/// <summary>Loads and saves players in a folder of their own.</summary>
public sealed class SavedRecordTests : IDisposable
{
    readonly World _world = new();

    public void Dispose() => _world.Dispose();

    /// <param name="folder">That of another run of the game; else this one's.</param>
    (UserRecord User, GameSettings Settings, BasementRecord Base, ILoadData Load, LocalDataServices Store) Start(PlayerFolder? folder = null)
    {
        // The store is handed back open. Whoever wants to read the files or start again has to
        // dispose it first.
        var store = new LocalDataServices(folder ?? _world.Folder);
        store.Init();
        var (user, settings, basement) = (new UserRecord(), new GameSettings(), new BasementRecord());
        var load = new LocalLoadData(user, settings, basement, store);
        load.Load();
        return (user, settings, basement, load, store);
    }

    void Put(string key, string json)
    {
        // Uses the same key file as the game, so Start can decrypt what is put here. Several calls
        // add up: other keys stay, and the state before the last call remains as a copy to fall
        // back on.
        using var store = new EncryptedStore(_world.Folder["game_state"], new StoreKey(_world.Folder["store.key"]));
        store.Set(key, Encoding.UTF8.GetBytes(json));
        store.Save();
    }

    /// <summary>
    /// The stored format. Something new goes into the texts as well, with its default. When anything else differs, players' saved games no
    /// longer mean the same: change the code, not the text.
    /// </summary>
    [Fact]
    public void A_new_player_is_stored_as_ever()
    {
        var (user, settings, basement, load, _) = Start();
        Assert.True(load.IsFirstLoad());
        Assert.Equal(Golden("new-player"), Json.Write(user));
        Assert.Equal(Golden("new-settings"), Json.Write(settings));
        // A new base has empty lists, which show nothing of how their items are stored. One item
        // in each brings those names into the compared text as well.
        basement.Staffs.Add(new StaffRecord(false, [40, 30, 20, 50], 2) { ID = 3, Passive = -1 });
        basement.BarrackRecord.AddDeployment(new DeploymentRecord { ID = 1, TypeID = 4 });
        basement.TechLabRecord.GetCraftItemList().Add(new CraftItemRecord { ItemTypeID = 2, ItemNodeID = 7, RequireNodeID = [1], IsReveal = true });
        basement.MedicalBayRecord.InjuredStaffList.Add(new MedicalRecord { ID = 1, StaffID = 3, AdmissionTime = 100, TimeToRecover = 60 });
        Assert.Equal(Golden("base"), Json.Write(basement));
    }

    [Fact]
    public void What_was_saved_comes_back_in_the_next_run()
    {
        var first = Start();
        // One change in each of several places: a plain number, a list with a list inside, the
        // shop and the options.
        first.User.Data.Resource.Gold = 12_345;
        first.User.Data.Inventory.AddDrone(2, 1, [new RollStat { ID = 3, Value = 9, Available = true }], true);
        first.User.Data.Shop.AddDynamicPack(7, 2, 99);
        first.Settings.MusicVolume = 0.2f;
        first.Store.StoreAllToLocal();
        first.Store.Dispose();

        var second = Start();
        Assert.False(second.Load.IsFirstLoad());
        // Comparing the stored texts covers the whole record, also the parts this test does not
        // touch.
        Assert.Equal(Json.Write(first.User), Json.Write(second.User));
        Assert.Equal(Json.Write(first.Base), Json.Write(second.Base));
        Assert.Equal(0.2f, second.Settings.MusicVolume);
    }

    [Fact]
    public void Every_option_comes_back_in_the_next_run()
    {
        var first = Start();
        // Every switch is turned away from its default, since one that is not stored would come
        // back as the default and show up. New switches are covered without a change here; options
        // of other types have to be set by hand as below. A switch without a setter would throw.
        foreach (var option in typeof(GameSettings).GetProperties())
            if (option.PropertyType == typeof(bool)) option.SetValue(first.Settings, !(bool)option.GetValue(first.Settings)!);
        first.Settings.SfxVolume = 0.3f;
        first.Settings.RateCampaignLevel = 12;
        first.Store.StoreAllToLocal();
        first.Store.Dispose();
        Assert.Equal(Json.Write(first.Settings), Json.Write(Start().Settings));
    }

    [Fact]
    public void A_second_game_on_the_same_folder_saves_nothing()
    {
        var first = Start();
        first.User.Data.Resource.Gold = 12_345;
        first.Store.StoreAllToLocal();
        first.Store.Dispose();

        // The world's own folder object still holds the folder, although its store is disposed.
        var folder = new PlayerFolder(_world.Folder.Path);
        var second = Start(folder);
        Assert.Equal(SavedStateFault.Locked, second.Store.Fault);
        // All three ways to save are tried, the forced one too. The second player is a new one, so
        // any of them getting through would replace the 12345 coins.
        second.Store.StoreAllToLocal();
        second.Store.StoreChanges();
        second.Store.Save(LocalLoadData.UserKey, second.User, force: true);
        second.Store.Dispose();

        // Only now can the other folder object take hold, and it finds the first player's coins.
        _world.Folder.LetGo();
        var later = Start(folder);
        Assert.Equal((SavedStateFault.None, 12_345), (later.Store.Fault, later.User.Data.Resource.Gold));
        folder.LetGo();
    }

    [Fact]
    public void Only_what_has_changed_is_written_again()
    {
        var (user, _, _, _, store) = Start();
        store.StoreAllToLocal();
        store.Dispose();
        string file = _world.Folder["game_state"];
        byte[] before = File.ReadAllBytes(file);
        store.StoreChanges();
        // Disposing waits for the writing to end, so the bytes read next are final. The store can
        // be used again afterwards, as the next save shows.
        store.Dispose();
        Assert.Equal(before, File.ReadAllBytes(file));
        user.Data.Resource.Gold++;
        store.StoreChanges();
        store.Dispose();
        Assert.NotEqual(before, File.ReadAllBytes(file));
    }

    [Fact]
    public void A_stored_record_is_mended()
    {
        // Holds a blank name, amounts out of range, a vehicle that is not owned, and lists that
        // are empty, too short or contain null.
        Put("user_record", """
            {"Info":{"DisplayName":"                "},
             "Data":{
              "Resource":{"Energy":123456789,"Gold":999999998,"Cash":123456789,"Fuel":1,"Booster":{"7":3}},
              "Player":{"Garage":[{"VehicleMapID":5,"DroneMapID":2,"IsUnlock":true},null]},
              "Inventory":{"Vehicles":[],"Drones":[{"ID":1,"MapID":7}]},
              "Level":{"Levels":[{"s":[],"d":[]}]},
              "Mission":{"Missions":[{"UsedTickets":1}]},
              "Shop":{"SpecialPack":{"ID":9,"BoughtTimesPeriod":4}}}}
            """);
        var (user, _, _, load, _) = Start();
        var data = user.Data;
        Assert.False(load.IsFirstLoad());
        Assert.Equal(("Player", 1L), (user.Info.DisplayName, user.Other.Sequence));
        // Too much energy becomes 200 and too much cash becomes 0, while the gold stays although
        // it is above what can be earned.
        Assert.Equal((200, 999999998, 0, 1f), (data.Resource.Energy, data.Resource.Gold, data.Resource.Cash, data.Resource.Fuel));
        Assert.Equal([7], data.Resource.Booster.Keys);
        Assert.Equal([0], data.Inventory.Vehicles.Select(vehicle => vehicle.ID));
        // The player has no vehicles, so he is given vehicle 0 and the first slot takes it in
        // place of 5. The null slot and the missing third one become empty ones, with -1 and
        // locked.
        Assert.Equal([0, -1, -1], data.Player.Garage.Select(slot => slot.VehicleMapID));
        Assert.Equal([true, false, false], data.Player.Garage.Select(slot => slot.IsUnlock));
        Assert.Equal(8, data.Inventory.AddDrone(4, 0, null, true));
        // A level without any stars still counts as reached and gets one entry. Missions without a
        // number take the one of their place, and the missing two are added.
        Assert.Equal([1], data.Level.Levels[0].Stars);
        Assert.Equal([0, 1, 2], data.Mission.Missions.Select(mission => mission.MissionID));
        Assert.Equal((4, 4), (data.Shop.SpecialPack.ID, data.Shop.SpecialPack.BoughtTimesPeriod));
        Assert.Equal(0, data.Gacha.StaffFreeSpins);
    }

    /// <summary>Whatever is missing in a list, the player keeps the rest, each in its place.</summary>
    [Fact]
    public void Gaps_in_stored_lists_are_mended()
    {
        // Nearly every list has a null, often ahead of a good entry, so that an entry that slides
        // forward is noticed.
        Put("user_record", """
            {"Data":{
              "Inventory":{
               "Vehicles":[null,{"ID":0,"MapID":0,"Passives":[null,{"ID":2}],"ListNode":[null]}],
               "Weapons":[null],"Mods":[null],"Drones":[null,{"ID":1,"MapID":7,"RollStats":[null]}],"Attachments":[null],"Skins":[null]},
              "Level":{"Levels":[null,{"s":[111,111],"d":[]}]},
              "Mission":{"Missions":[null,{"UsedTickets":1,"MissionLevels":[null,{"l":[null,{"s":[3]}]}]}]},
              "Shop":{"Cashes":[null,{"PaidTimes":2}],"DynamicPackages":[null]},
              "BattlePass":{"BattlePassRecords":[{"BattlePassMission":{"DailyMissions":[null],"WeeklyMissions":[null],"SeasonalMissions":[null]}}]},
              "TasksData":{"DailyTaskCollectionData":{"TasksData":[null]},
                  "WeeklyTaskCollectionData":{"TasksData":[null]},"AchievementsData":{"TasksData":[null]}}}}
            """);
        Put("basement_data", """{"s1":[null,{"i1":1}],"b":{"d":[null]},"t":{"c":[null]},"f":{"s1":[null]},"s2":{"s1":[null]},"m":{"i2":[null]}}""");
        var (user, _, basement, _, _) = Start();
        // Looks for null right after a bracket or comma, which is an item of a list. A property
        // that is null comes after a colon and is allowed.
        Assert.DoesNotMatch(@"[\[,]null", Json.Write(user) + Json.Write(basement));
        // The null before it becomes a level with one result, and the stored level keeps its two
        // at index 1. Had the gap been dropped, the order would be 2, 1.
        Assert.Equal([1, 2], user.Data.Level.Levels.Select(level => level.Stars.Count));
        Assert.Equal([0, 1, 0], user.Data.Mission.Missions.Select(mission => mission.UsedTickets));
        Assert.Equal(2, user.Data.Shop.GetPaidTimesAtCashPackage(1));
    }

    /// <summary>
    /// A text cut short with a wrong type in it, a record without its data, and a bare null that is
    /// valid JSON but no record.
    /// </summary>
    [Theory]
    [InlineData("""{"Info":{"AvatarID":"many"}""")]
    [InlineData("""{"Info":{"DisplayName":"Rex"},"Data":null}""")]
    [InlineData("null")]
    public void A_text_that_is_no_record_is_set_aside_and_the_game_starts(string text)
    {
        Put("user_record", text);
        var (user, _, _, load, _) = Start();
        // The player starts as a new one with 300 coins, while the unreadable state is kept under
        // another name. The error in the log is expected here; a PlayerRun would fail on it when
        // disposed.
        Assert.True(load.IsFirstLoad());
        Assert.Equal(300, user.Data.Resource.Gold);
        Assert.Single(Directory.GetFiles(_world.Folder.Path, "game_state.damaged*"));
        Assert.Contains(_world.Log.Lines, line => line.Level == LogLevel.Error && line.Text.Contains("user_record"));
    }

    [Fact]
    public void Options_and_notes_that_cannot_be_read_cost_nobody_his_player()
    {
        Put("user_record", """{"Data":{"Resource":{"Gold":12345}}}""");
        // An empty list is valid JSON, but neither options nor notes can be read from it.
        Put("game_settings", "[]");
        Put("LD_OpenTrades", "[]");
        var first = Start();
        first.Store.Load<OpenTrades>();
        // The options fall back to their defaults, and no fault is set. A fault here could keep
        // the game from saving, which the coins added next would show: 12345 becomes 12346 in the
        // next run.
        Assert.Equal((SavedStateFault.None, 0.75f), (first.Store.Fault, first.Settings.MusicVolume));
        first.User.Data.Resource.Gold++;
        first.Store.StoreAllToLocal();
        first.Store.Dispose();
        Assert.Equal(12_346, Start().User.Data.Resource.Gold);
    }

    [Fact]
    public void The_copy_before_a_damaged_record_serves()
    {
        Put("user_record", """{"Data":{"Resource":{"Gold":12345}}}""");
        // The second call leaves the good state as the copy before it. The load must take the
        // player from there, neither starting anew nor reporting a fault.
        Put("user_record", """{"Data":null}""");
        var (user, _, _, load, store) = Start();
        Assert.Equal((false, SavedStateFault.None, 12_345), (load.IsFirstLoad(), store.Fault, user.Data.Resource.Gold));
    }

    /// <summary>
    /// Each adds something the game's own tables do not have, by a number or an amount of 9999, to
    /// stand for a later game with more content.
    /// </summary>
    public static TheoryData<string, Action<UserData, BasementRecord>> ThingsOfANewerGame => new()
    {
        { "a drone", (data, _) => data.Inventory.Drones.Add(new() { ID = 9999, MapID = 1 }) },
        { "a level of a vehicle", (data, _) => data.Inventory.Vehicles[0].Level = 9999 },
        { "levels", (data, _) => data.Level.Levels.AddRange(Enumerable.Range(0, 9999).Select(_ => new LevelNode { Stars = [111], DestroyedPrisons = [] })) },
        { "something in the tech lab", (_, basement) => basement.TechLabRecord.GetCraftItemList().Add(new() { ItemTypeID = 2, ItemNodeID = 9999 }) },
    };

    [Theory, MemberData(nameof(ThingsOfANewerGame))]
    public void What_only_a_newer_game_knows_is_kept_beside_the_saved_state(string what, Action<UserData, BasementRecord> add)
    {
        string folder = _world.Folder["newer"];
        string backup = Path.Combine(folder, "game_state.backup");
        // Three runs on one folder, each disposed before the next begins. The first saves a plain
        // player, and the second shows that loading it makes no backup. It then saves the unknown
        // thing, and the third, which has the same tables, must set the state aside.
        using (var newer = new PlayerRun(folder)) newer.Player.Save();
        using (var newer = new PlayerRun(folder))
        {
            Assert.False(File.Exists(backup), what);
            add(newer.Data, newer.World.Project.Resolve<BasementRecord>());
            newer.Player.Save();
        }
        using var older = new PlayerRun(folder);
        Assert.True(File.Exists(backup), what);
    }

    [Fact]
    public void Staff_are_healed_outside_the_medical_bay_and_sorted_by_their_best()
    {
        // Both have an s2 of 3, yet only the one whose f is 4 stays injured. The one with 80 as
        // his best comes before the one whose best is 9.
        Put("basement_data", """{"s1":[{"i1":1,"i2":[1,2,3,4],"s1":[7,7,9],"s2":3,"f":2},{"i1":2,"s1":[1,80,3,4],"s2":3,"f":4}],"b":{"r":3}}""");
        var staffs = Start().Base.Staffs;
        Assert.Equal([2, 1], staffs.Select(staff => staff.ID));
        Assert.Equal([StaffState.INJURED, StaffState.AVAILABLE], staffs.Select(staff => staff.State));
        // The stored values are 7, 7 and 9, and the fourth is missing. The 9 at index 2 comes
        // first, then the equal ones with the later index ahead, and the missing one last.
        Assert.Equal([2, 1, 0, 3], Enumerable.Range(0, 4).Select(staffs[1].GetUsePointIdWithPriority));
        Assert.Equal(0, staffs[1].AvatarTypeID);
    }

    /// <summary>
    /// Before the window was ever shown it comes at level 3 only, even to someone who has rated.
    /// After it was shown at 8, it comes at 13 but not at 12, and no more once the player has
    /// rated. Level -1 counts as far enough from 8.
    /// </summary>
    [Theory]
    [InlineData(2, -1, false, false)]
    [InlineData(3, -1, true, true)]
    [InlineData(4, -1, false, false)]
    [InlineData(12, 8, false, false)]
    [InlineData(13, 8, false, true)]
    [InlineData(13, 8, true, false)]
    [InlineData(-1, 8, false, true)]
    public void The_rating_window_is_offered_now_and_then(int level, int last, bool isRated, bool expected) =>
        Assert.Equal(expected, new GameSettings { RateCampaignLevel = last, IsRated = isRated }.IsAvailableToShowRate(level));

    /// <summary>
    /// Reads from the folder the tests run in, so a new text has to be copied there by the build.
    /// Trimming keeps a line break at the end of the file from counting as a difference.
    /// </summary>
    static string Golden(string name) => File.ReadAllText(Path.Combine(AppContext.BaseDirectory, "PlayerData", "Golden", name + ".json")).Trim();
}
