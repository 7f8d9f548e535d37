/*
 * Feeds the game records with values beyond its tables and checks that screens still open, that no
 * error is logged and that the player keeps a usable state. One test spoils a copy of the player's
 * record, the other builds a spoiled base. Both hand the result to Take before OpenHome, so the
 * home scene starts from the spoiled values, and then open the screens that have to cope with
 * them.
 */
namespace Drellix.Game.Tests.UI.Home;

/// <summary>Records that no run of this game has written. The player still plays on, with what can be used of them.</summary>
public sealed class ForeignRecordTests : HomeRun
{
    /// <summary>
    /// Serves as an id, as a level and, by a cast, as an enum value, wherever a number beyond the
    /// valid ones is needed.
    /// </summary>
    const int Nothing = 9999;

    /// <summary>
    /// Each row pairs a name, which tells failed cases apart, with an action that spoils one aspect
    /// of the data.
    /// </summary>
    public static TheoryData<string, Action<UserData>> Records => new()
    {
        { "debts", data => (data.Resource.Gold, data.Resource.Cash, data.Resource.Energy, data.Resource.Fuel) = (-5, int.MinValue, -1, float.NaN) },
        { "an unknown vehicle in the squad", data => data.Player.Garage[0].VehicleMapID = data.Inventory.AddVehicle(Nothing, 0, true) },
        { "a vehicle above its table", data => data.Inventory.Vehicles[0].Level = Nothing },
        { "a vehicle below it", data => data.Inventory.Vehicles[0].Level = -3 },
        { "tuning that does not exist", data => data.Inventory.Vehicles[0].ListNode = [new() { ID = Nothing }, new() { ID = 0, Level = Nothing }] },
        { "fitted equipment above its tables", data => Fit(data, 0, Nothing) },
        { "fitted equipment that does not exist", data => Fit(data, Nothing, 0) },
        { "a squad in a locked slot", data => data.Player.Garage[0].IsUnlock = false },
        { "achievements above their ladder", data => data.TasksData.AchievementsData.TasksData = [new() { ID = 0, DoingLevel = Nothing }] },
        { "achievements below it", data => data.TasksData.AchievementsData.TasksData = [new() { ID = 0, DoingLevel = -3 }] },
        {
            "an offer for a chapter that does not exist",
            data => data.Shop.AddDynamicPack(PackageOffers.ChapterCompletion, Nothing, TimeUtils.GetCurrentTimestampInSeconds())
        },
        { "more levels than there are", data => data.Level.Levels = [.. Enumerable.Repeat(new LevelNode { Stars = [1, 1, 1] }, 400)] },
    };

    [Theory, MemberData(nameof(Records))]
    public void Every_tab_opens_with_what_can_be_used_of_a_foreign_record(string what, Action<UserData> spoil)
    {
        // Writing to JSON and reading it back gives a separate copy, so the live record stays as
        // it is until Take replaces it.
        var copy = Json.Read<UserRecord>(Json.Write(Game.Get<UserRecord>()))!;
        spoil(copy.Data);
        Take(copy, basement: null);
        OpenHome();
        foreach (var tab in Enum.GetValues<NavigateBtnEnum>())
        {
            Signals.Fire(new ChangeTabSignal { targetTab = tab });
            // Each tab gets 20 frames, so that errors from its opening or its first updates are
            // logged before the next one.
            Game.World.Loop.Frames(20);
        }
        var screens = Game.Get<IScreenManager>();
        Game.WaitFor(screens.OpenScreen<PlayerAchievementPresenter>());
        // Opens a window for each offer that is still available; when there is none, the loop does
        // nothing.
        foreach (var offer in Player.GetAllAvailableDynamicPackWithID(PackageOffers.ChapterCompletion))
            Game.WaitFor(screens.OpenScreen<PackageChapterCompletionPresenter, ChapterCompletionModel>(new ChapterCompletionModel { chapter = offer.SubID }));
        Game.World.Loop.Frames(20);
        // The name stands on both sides, so it cannot fail the test itself and only appears in the
        // message.
        Assert.Equal((what, ""), (what, Game.Errors));
        // These must hold in every case: debts end at zero or more, slot 0 is open even if the
        // record had locked it, and it holds a vehicle the player owns.
        Assert.True(Player.GetCoin() >= 0 && Player.IsSlotUnlocked(0) && Player.IsVehicleInInventory(Player.GetVehicleMapIDAtSlot(0)));
    }

    [Fact]
    public void A_base_beyond_its_tables_can_be_entered()
    {
        var basement = new BasementRecord();
        // Init comes first, so that nothing it sets can undo the values spoiled below.
        basement.Init();
        // Staff 1 and 2 both get this one list.
        List<int> info = [Nothing, -1, Nothing, Nothing, Nothing];
        basement.Staffs.Add(new StaffRecord(false, [Nothing, -1, 0, 0], Nothing) { ID = 1, Passive = Nothing, Info = info });
        (basement.BarrackRecord.Rank, basement.FactoryRecord.Level, basement.TechLabRecord.Rank) = (Nothing, Nothing, -4);
        basement.Staffs.Add(new StaffRecord(false, [9, 9, 9, 9], 0) { ID = 2, Info = info, Facility = FacilityType.Barrack });
        basement.Staffs.Add(new StaffRecord(false, [9, 9, 9, 9], 0) { ID = 3, Facility = (FacilityType)Nothing });
        // The first deployment has a valid state but an unknown type, the second a state outside
        // the enum. The supplements below are spoiled in the same two ways.
        basement.BarrackRecord.Deployments =
            [new() { TypeID = Nothing, StaffIDs = [1, 2], State = DeploymentState.COMPLETE }, new() { ID = 1, State = (DeploymentState)Nothing }];
        basement.TechLabRecord.CraftItems = [new() { ItemTypeID = Nothing, ItemNodeID = Nothing, State = CraftItemState.CRAFTED }];
        basement.FactoryRecord.SupplementRecords =
            [new() { DataNodeID = Nothing, State = SupplementItemState.UNLOCKED }, new() { ID = 1, State = (SupplementItemState)Nothing }];
        // The player's record goes back in unspoiled, so this test is about the base alone.
        Take(Game.Get<UserRecord>(), basement);
        OpenHome();
        var screens = Game.Get<IScreenManager>();
        Game.WaitFor(screens.OpenScreen<BarrackPresenter>());
        Game.WaitFor(screens.OpenScreen<StaffManagerPresenter, StaffMngScreenModel>(new StaffMngScreenModel()));
        Game.WaitFor(screens.OpenScreen<TechLabPresenter, FocusModel>(new FocusModel { tab = ItemType.Attachment }));
        Game.WaitFor(screens.OpenScreen<FactoryPresenter, FactoryOpenModel>(new FactoryOpenModel()));
        Game.World.Loop.Frames(20);
        Assert.Equal("", Game.Errors);
    }

    /// <summary>
    /// A null base is passed on when only the player's record is under test.
    /// </summary>
    void Take(UserRecord copy, BasementRecord? basement) => Game.Get<RecordExchange>().Replace(new NetworkUserRecord().FetchLocal(copy), basement);

    static void Fit(UserData data, int id, int level)
    {
        var slot = data.Player.Garage[0];
        // The items are really added to the inventory and the slot gets the map ids that come
        // back. The links are therefore sound, and only the id or the level of the items is off.
        slot.DroneMapID = data.Inventory.AddDrone(id, level, null, true);
        slot.AttachmentMapIDs = [data.Inventory.AddAttachment(id, level, true)];
        slot.ModMapIDs = [data.Inventory.AddMod(id, level, true)];
    }
}
