/*
 * Drives the garage tab as a player would and checks what its buttons and signals do to slots,
 * vehicles, equipment and money. Most tests set up the player, call `OpenGarage`, then click a
 * button or fire a signal, and read the result from both `Player` and the `View`. Equipment panels
 * open from the vehicle's card, and a test waits until the presenter is showing before it touches
 * the panel. `Tap`, `Answer` and `Toast` serve the tests of locked slots, and `Reach` brings the
 * player to a level of the campaign.
 */
namespace Drellix.Game.Tests.UI.Garage;

/// <summary>The garage tab and its equipment panels, with a player who owns a few things.</summary>
public sealed class GaragePanelTests : HomeRun
{
    /// <summary>
    /// These numbers serve both as vehicle ID and as map ID. The player owns `Starter`, which
    /// stands in slot 0, from the beginning; `Second` has to be added.
    /// </summary>
    const int Starter = 0, Second = 1;

    IScreenManager Screens => Game.Get<IScreenManager>();

    /// <summary>
    /// Looked up anew at each use, so it must not be read before the garage has been opened.
    /// </summary>
    GaragePanelView View => Game.World.Scenes.FindFirst<GaragePanelView>()!;

    [Fact]
    public void An_upgrade_is_paid_once_and_only_when_there_is_enough()
    {
        OpenGarage();
        var cost = Game.Get<PlayerVehicleBlueprint>()[Starter].GetLevelRecord(0).UpgradeCost;
        // Leaves exactly the price, the smallest sum that suffices. One upgrade therefore ends at
        // 0 coins.
        Player.MinusCoin(Player.GetCoin() - cost.Amount, "test");
        View.UpgradeBtn.Object.GetAllBelow<Button>()[0].Click();
        Assert.Equal((1, 0), (Player.GetVehicleLevelByID(Starter), Player.GetCoin()));

        Game.World.Loop.Frames(12);
        // This click meets an empty purse: level and coins stay as they are, and a window opens
        // instead.
        View.UpgradeBtn.Object.GetAllBelow<Button>()[0].Click();
        Assert.Equal((1, 0), (Player.GetVehicleLevelByID(Starter), Player.GetCoin()));
        Game.RunUntil(() => Screens.PresenterIsShowing<NEMCWPresenter>());
        Assert.Equal("", Game.Errors);
    }

    [Fact]
    public void A_new_star_shows_its_room_for_attachments_at_once()
    {
        var levels = Game.Get<PlayerVehicleBlueprint>()[Starter];
        // Ends at the last level before the capacity grows. With capacities 1, 1, 1, 2 it stops at
        // 2, because record 3 differs from record 2.
        int last = 0;
        while (levels.GetLevelRecord(last + 1).Capacity == levels.GetLevelRecord(last).Capacity) last++;
        // The level is set on the item itself before the garage opens, so that a single paid
        // upgrade crosses the step.
        Player.GetVehicleItemByMapID(Starter)!.Level = last;
        Player.AddCoin(1_000_000, "test");
        OpenGarage();
        View.UpgradeBtn.Object.GetAllBelow<Button>()[0].Click();
        // Nothing is fitted, so the label counts 0 of the new capacity, for example "0/2".
        string room = $"0/{levels.GetLevelRecord(last + 1).Capacity}";
        Assert.Contains(room, View.CarInfo.AttachmentBtn.Object.GetAllBelow<Label>().Select(label => label.Text));
    }

    [Fact]
    public void An_empty_slot_calls_only_while_a_vehicle_waits_for_it()
    {
        Player.UnlockSlot(1);
        OpenGarage();
        // Read into a variable now, because the same mark is looked at again after the vehicle has
        // arrived.
        bool calledEarly = View.SlotCalls[1].Object.IsActive;
        Player.AddVehicleToInventory(Second, 0, "test");
        OpenGarage();
        Assert.Equal((false, true), (calledEarly, View.SlotCalls[1].Object.IsActive));
    }

    [Fact]
    public void A_vehicle_keeps_its_equipment_when_another_takes_its_slot()
    {
        OpenGarage();
        Player.AddVehicleToInventory(Second, 0, "test");
        int drone = Player.AddDroneToInventory(0, 0, "test");
        Player.SetDroneMapIDAtSlot(drone, 0);

        // The slot given is -1, and the vehicle goes to slot 0, as the next line shows. The drone
        // leaves the slot together with `Starter` and its stats disappear, until `Starter` returns
        // and brings it back.
        Signals.Fire(new ChangeCarSignal { idCar = Second, currentSlot = -1 });
        Assert.Equal((Second, -1), (Player.GetVehicleIDAtSlot(0), Player.GetDroneMapIDAtSlot(0)));
        Assert.Null(Game.Get<SquadStats>().CurrentDroneStats);
        Signals.Fire(new ChangeCarSignal { idCar = Starter, currentSlot = -1 });
        Assert.Equal((Starter, drone), (Player.GetVehicleIDAtSlot(0), Player.GetDroneMapIDAtSlot(0)));
        Assert.Equal("", Game.Errors);
    }

    [Fact]
    public void The_squad_leads_the_list_and_what_the_player_does_not_own_ends_it()
    {
        OpenGarage();
        Player.UnlockSlot(1);
        Player.AddVehicleToInventory(Second, 0, "test");
        Player.AddVehicleToInventory(2, 30, "test");
        Player.AddVehicleToInventory(3, 10, "test");
        Player.SetVehicleMapIDAtSlot(Second, 1);
        // Choosing slot 1 puts its vehicle `Second` before `Starter` from slot 0. Vehicles 2 and 3
        // are owned but in no slot, so they follow the squad.
        View.Slots.Buttons[1].Button.Click();
        Assert.Equal([Second, Starter, 2, 3], View.CarScrollView.Data.Take(4).Select(data => ((DataCar)data).id));
        Assert.All(View.CarScrollView.Data.Skip(4), data => Assert.False(Player.IsVehicleInInventory(((DataCar)data).id)));
    }

    [Fact]
    public void A_vehicle_that_arrives_while_the_garage_is_open_can_be_used_at_once()
    {
        Player.UnlockSlot(1);
        OpenGarage();
        // Chosen while still locked, so that its card is already open when the vehicle arrives.
        Signals.Fire(new ChooseCarSignal { id = Second });
        Player.AddVehicleToInventory(Second, 30, "test");
        Game.World.Loop.Frames(2);
        // Index 1, because `Starter`, which is in the squad, keeps the first place.
        Assert.Equal(Second, ((DataCar)View.CarScrollView.Data[1]).id);
        Assert.True(View.SlotCalls[1].Object.IsActive);
        Assert.False(View.Object.GetAllBelow<CarItem>().Find(static item => item.mapID == Second)!.IsLocked);
        // The card is read before and after the vehicle is chosen again. Equal texts mean that the
        // arrival alone had brought it up to date.
        string[] card = ReadCard();
        Signals.Fire(new ChooseCarSignal { id = Second });
        Assert.Equal(ReadCard(), card);
        Assert.Equal("", Game.Errors);

        string[] ReadCard() => [.. View.CarInfo.Object.GetAllBelow<TextWidget>().Select(static text => text.Text)];
    }

    [Fact]
    public void A_locked_vehicle_says_which_level_brings_it()
    {
        OpenGarage();
        // For a vehicle that comes with a level, the price amount holds that level as a negative
        // number: an amount of -10 reads "from level 10".
        int level = -Game.Get<PlayerVehicleBlueprint>()[Second].Price.Amount;
        var cell = View.Object.GetAllBelow<CarItem>().Find(static item => item.mapID == Second)!;
        Assert.Contains($"from level {level}", cell.Object.GetAllBelow<Label>().Select(static label => label.Text));
    }

    [Fact]
    public void A_locked_slot_says_what_it_takes_and_is_paid_once()
    {
        Reach(20);
        OpenGarage();
        // Slots open in order. Slot 2 is refused first because slot 1 is closed, and after that
        // because level 30 has not been reached.
        Tap(2);
        Assert.Equal("Open slot 2 first.", Toast);
        Tap(1);
        Answer();
        Assert.Equal((2, 1), (Player.GetCountAvailableSlot(), BaseItem.CurrentSlot));
        Tap(2);
        Assert.Equal("This slot opens after level 30.", Toast);

        Reach(30);
        // Brings the cash to exactly 2050, whatever was there before. The 50 left at the end show
        // that 2000 were taken, although `Answer` clicks twice.
        Player.AddCash(2050 - Player.GetCash(), "test");
        Tap(2);
        Answer();
        Assert.Equal((3, 50, 2), (Player.GetCountAvailableSlot(), Player.GetCash(), BaseItem.CurrentSlot));
        Assert.Equal("", Game.Errors);
    }

    [Fact]
    public void The_last_skill_level_of_a_mod_counts_for_its_task()
    {
        OpenGarage();
        int mod = Player.AddModToInventory(0, 0, "test");
        Player.AddModMapIDAtSlot(mod, 0);
        // Far more than the upgrades should need, so that the maximum stops the loop and not a
        // shortage.
        Player.AddResourceWithType(ResourceType.PowerCell, 0, 100_000, 0, "test");
        int completed = 0;
        Signals.Subscribe<EnhanceWMToMaxLvSignal>(() => completed++);
        View.CarInfo.ModBtn.Button.Click();
        Game.RunUntil(() => Screens.PresenterIsShowing<WeaponModPresenter>());
        var button = Screens.GetPresenterByType<WeaponModPresenter>()!.View.UpgradeSkillBtn.Object.GetAllBelow<Button>()[0];
        int highest = Player.GetModMaxSubLevel(mod);
        // Two taps more than there are levels. The surplus must neither raise the level further
        // nor report the task again.
        for (int tap = 0; tap < highest + 2; tap++)
        {
            button.Click();
            Game.World.Loop.Frames(12);
        }
        Assert.Equal((highest, 1), (Player.GetModItemByMapID(mod)!.SubLevel, completed));
        Assert.Equal("", Game.Errors);
    }

    [Fact]
    public void Attachments_are_fitted_as_long_as_there_is_room_and_each_kind_once()
    {
        OpenGarage();
        // Both have ID 0 and differ only in map ID, so the second is turned away while the first
        // is fitted; `plating` has ID 1 and goes in.
        int armour = Player.AddAttachmentToInventory(0, 0, "test"), same = Player.AddAttachmentToInventory(0, 0, "test");
        int plating = Player.AddAttachmentToInventory(1, 0, "test");
        View.CarInfo.AttachmentBtn.Button.Click();
        Game.RunUntil(() => Screens.PresenterIsShowing<AttachmentPanelPresenter>());
        foreach (int item in new[] { armour, same, plating }) FitOrTakeOff(item);
        Assert.Equal([armour, plating], Player.GetAttachmentMapIDsAtSlot(0)!);

        FitOrTakeOff(plating);
        Assert.Equal([armour], Player.GetAttachmentMapIDsAtSlot(0)!);
        Assert.Equal("", Game.Errors);

        // The button acts on the chosen item, so the signal has to come first. The same button
        // fits an item and takes a fitted one off.
        void FitOrTakeOff(int item)
        {
            Signals.Fire(new ChooseEquipmentSignal { mapID = item });
            Game.World.Scenes.FindFirst<AttachmentInfo>()!.Transform.FindDeep("equipBtn")!.Object.Get<Button>()!.Click();
        }
    }

    [Fact]
    public void A_drone_is_fitted_and_upgraded_in_its_panel()
    {
        OpenGarage();
        int drone = Player.AddDroneToInventory(0, 0, "test");
        Player.AddCoin(100_000, "test");
        View.CarInfo.DroneBtn.Button.Click();
        Game.RunUntil(() => Screens.PresenterIsShowing<DronePanelPresenter>());
        Signals.Fire(new ChangeEquipmentSignal { mapID = drone, itemType = ItemType.Drone });
        Assert.Equal(drone, Player.GetDroneMapIDAtSlot(0));
        // Counted after the gift and just before the click, so that any drop comes from the
        // upgrade.
        int coins = Player.GetCoin();
        Screens.GetPresenterByType<DronePanelPresenter>()!.View.UpgradeBtn!.Object.GetAllBelow<Button>()[0].Click();
        Assert.Equal(1, Player.GetDroneItemByMapID(drone)!.Level);
        Assert.True(Player.GetCoin() < coins);
        Screens.CloseCurrentScreen();
        Assert.True(Game.World.Scenes.FindFirst<VehicleView>()!.Object.IsActive);
        Assert.Equal("", Game.Errors);
    }

    [Fact]
    public void A_closed_panel_does_not_close_again_with_the_next_tab()
    {
        OpenGarage();
        View.CarInfo.DroneBtn.Button.Click();
        Game.RunUntil(() => Screens.PresenterIsShowing<DronePanelPresenter>());
        // Subscribed while the panel is open, so that the count holds one return for closing it
        // and would show another one caused by the change of tab.
        int returns = 0;
        Signals.Subscribe<BackToGarage>(() => returns++);
        Screens.CloseCurrentScreen();
        Game.World.Loop.Frames(5);
        Signals.Fire(new ChangeTabSignal { targetTab = NavigateBtnEnum.Home });
        Assert.Equal(1, returns);
    }

    string Toast => Game.World.Scenes.FindFirst<ToastManager>()!.Object.GetBelow<Label>()!.Text;

    void Tap(int slot) => View.Slots.Buttons[slot].Button.Click();

    void Answer()
    {
        Game.RunUntil(() => Screens.PresenterIsShowing<UnlockSlotPresenter>());
        var window = Screens.GetPresenterByType<UnlockSlotPresenter>()!.View;
        // Two clicks with no frame between them stand for a hasty double tap, which must buy the
        // slot only once.
        window.BtnYes!.Click();
        window.BtnYes!.Click();
        Game.World.Loop.Frames(30);
    }

    /// <summary>
    /// Completes the highest level reached again and again, which relies on each completion raising
    /// it. A player who is already there is left alone, so a later call goes on from the earlier
    /// one.
    /// </summary>
    void Reach(int level)
    {
        while (Player.GetMaxReachedLevel() < level) Player.CompleteLevel(Player.GetMaxReachedLevel(), LevelDifficulty.Easy, 111);
    }

    /// <summary>
    /// Can be called again in the same test to show the garage anew after the player has changed.
    /// The frames give the tab time to build its views.
    /// </summary>
    void OpenGarage()
    {
        OpenHome();
        Signals.Fire(new ChangeTabSignal { targetTab = NavigateBtnEnum.Garage });
        Game.World.Loop.Frames(20);
    }
}
