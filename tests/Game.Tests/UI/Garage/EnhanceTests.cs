/*
 * Drives the enhance screens for vehicles, drones and guns by their buttons and compares what was
 * paid with what was gained. The tests go home, put resources and items in the inventory, open a
 * screen with one of the Open helpers, and then use Tap and Choose, which run a few frames after
 * each click. Tabs for strengthening, limit breaks and evolution are built and added by their
 * helpers; tuning and options are reached through the view of the screen. Several tests tap twice
 * on purpose, since a second tap may arrive while the first is still being shown. Many end by
 * checking that the game has logged no errors.
 */
namespace Drellix.Game.Tests.UI.Garage;

/// <summary>What the enhance screens take and give, tapped as a player does.</summary>
public sealed class EnhanceTests : HomeRun
{
    const string Where = "test";

    IScreenManager Screens => Game.Get<IScreenManager>();

    /// <summary>
    /// Kits of kind 0, which pay for a node of whatever stat.
    /// </summary>
    int Kits => Player.GetResourceWithType(ResourceType.TuningKit, 0);

    [Fact]
    public void A_way_of_nodes_is_paid_for_once_however_fast_one_taps()
    {
        OpenHome();
        Player.AddResourceWithType(ResourceType.TuningKit, 0, 20, 0, Where);
        var tuning = OpenTuning();
        Choose(tuning, 3);
        Tap(tuning, "confirmBtn");
        Tap(tuning, "confirmBtn");
        // Choosing node 3 buys the way to it: three nodes for one kit each, 20 - 3 = 17. The
        // second tap, a few frames later, takes nothing.
        Assert.Equal((3, 17), (Player.GetNumberOfTuningNode(0), Kits));

        Game.World.Loop.Frames(60);
        Choose(tuning, 3);
        Tap(tuning, "confirmBtn");
        // Now that node 3 is owned, the same choice raises its level instead, for one more kit.
        Assert.Equal((1, 16), (Player.GetNodeLevelVehicle(0, 3), Kits));
        int enhanced = 0;
        Signals.Subscribe<EnhanceSuccessfulSignal>(() => enhanced++);
        Signals.Fire(new ChangeTabSignal { targetTab = NavigateBtnEnum.Shop });
        // No frame runs between the change of tab and this check, and the listener was added after
        // the tap. So the success still pending must be reported exactly once while the screen is
        // being closed.
        Assert.Equal((1, false), (enhanced, Screens.PresenterIsShowing<EnhanceCarPanelPresenter>()));
        Assert.Equal("", Game.Errors);
    }

    [Fact]
    public void Who_comes_back_from_a_shop_that_closed_the_screen_finds_no_window_of_it()
    {
        OpenHome();
        OpenTuning();
        Game.WaitFor(Screens.OpenScreen<TuningKitListPresenter>());
        Game.WaitFor(Screens.OpenScreen<ScreenShopPresenter>());
        // Closing the shop afterwards must lead home, not to the list of kits that had been opened
        // from the tuning screen.
        Signals.Fire(new ChangeTabSignal { targetTab = NavigateBtnEnum.Shop });
        Screens.CloseCurrentScreen();
        Assert.IsType<HomeScreenPresenter>(Screens.CurrentScreen);
    }

    /// <summary>It makes room for the panel of a node that costs much.</summary>
    [Fact]
    public void The_bench_below_the_map_stands_there_again_at_the_next_visit()
    {
        OpenHome();
        Player.UnlockNodeVehicle(0, 0);
        var tuning = OpenTuning();
        var bench = tuning.Transform.FindDeep("bench")!.Object;
        // Goes up the nodes until one is reached whose panel hides the bench. Should none do so,
        // the search for the next node finds nothing and the test fails.
        for (int node = 1; bench.IsActive; node++) Choose(tuning, node);
        Screens.CloseScreen<EnhanceCarPanelPresenter>();
        Game.World.Loop.Frames(5);
        OpenTuning();
        // This is the object found at the first visit, so the same screen must have put its bench
        // back.
        Assert.True(bench.IsActive);
    }

    [Fact]
    public void Kits_for_a_stat_pay_for_its_nodes_before_kits_for_everything()
    {
        const int attack = 1, health = 2, defence = 3;
        OpenHome();
        // One kit for attack, two for health and one for defence: four in all, yet they do not
        // cover the three nodes, as each pays only for its own stat.
        foreach (int kit in new[] { attack, health, health, defence }) Player.AddResourceWithType(ResourceType.TuningKit, kit, 1, 0, Where);
        var tuning = OpenTuning();
        Choose(tuning, 3);
        Tap(tuning, "confirmBtn");
        Assert.True(Screens.PresenterIsShowing<ResourceInfoPresenter>());
        Screens.CloseScreen<ResourceInfoPresenter>();

        Player.AddResourceWithType(ResourceType.TuningKit, 0, 5, 0, Where);
        Choose(tuning, 3);
        Tap(tuning, "confirmBtn");
        Assert.Equal(3, Player.GetNumberOfTuningNode(0));
        // Kinds 0 to 3 started with 5, 1, 2 and 1. One kit each of attack and health were used,
        // and a single general kit filled the gap: 4, 0, 1, 1.
        Assert.Equal([4, 0, 1, 1], Enumerable.Range(0, 4).Select(Player.GetTuningKit));
    }

    [Fact]
    public void What_cannot_be_paid_says_what_is_missing_and_takes_nothing()
    {
        OpenHome();
        // Two kits for a way of three nodes: it must not be bought in part.
        Player.AddResourceWithType(ResourceType.TuningKit, 0, 2, 0, Where);
        var tuning = OpenTuning();
        Choose(tuning, 3);
        Tap(tuning, "confirmBtn");
        Assert.Equal((0, 2), (Player.GetNumberOfTuningNode(0), Kits));
        Assert.True(Screens.PresenterIsShowing<ResourceInfoPresenter>());
    }

    [Fact]
    public void The_first_node_is_chosen_for_the_player_unless_another_map_came_meanwhile()
    {
        OpenHome();
        Player.AddVehicleToInventory(3, 0, Where);
        // Vehicle 3 already owns its first node, so nothing has to be chosen for its player,
        // unlike vehicle 0.
        Player.UnlockNodeVehicle(3, 0);
        var tuning = OpenTuning();
        var panel = tuning.Object.GetBelow<NodeInfoPopup>(withInactive: true)!;
        Assert.True(panel.IsOpen);

        tuning.Refresh();
        // Leaves after 10 frames, before the 40 that OpenTuning waits. A choice still on its way
        // for vehicle 0 must not open the panel over the map of vehicle 3.
        Game.World.Loop.Frames(10);
        Screens.CloseScreen<EnhanceCarPanelPresenter>();
        OpenTuning(vehicle: 3);
        Assert.False(panel.IsOpen);
    }

    [Fact]
    public void Every_vehicle_has_a_map_with_all_its_nodes_and_ways()
    {
        OpenHome();
        var table = Game.Get<VehicleTuningBlueprint>();
        var tuning = OpenTuning();
        foreach (var vehicle in table)
        {
            // Binds each vehicle to the one open screen, so what is left of the map before would
            // show up as lines or nodes too many.
            tuning.BindData(new EnhanceModel { mapId = vehicle.ID }, Screens.GetPresenterByType<EnhanceCarPanelPresenter>()!);
            tuning.Refresh();
            var lines = tuning.Object.GetAllBelow<LineConnection>().Select(line => (line.From.Node!.nodeID, line.To.Node!.nodeID));
            var ways = vehicle.TuningCollection.SelectMany(node => (node.OutgoingNode ?? []).Select(next => (node.NodeID, next)));
            // Both sides are sorted pairs of from and to: the order of drawing does not matter,
            // but a missing or doubled line does. A node without outgoing ways counts as having
            // none.
            Assert.Equal(ways.Order(), lines.Order());
            Assert.Equal(vehicle.TuningCollection.Count, tuning.Object.GetAllBelow<TuningNode>().Count);
        }
    }

    [Fact]
    public void Costs_of_the_same_kind_count_together()
    {
        OpenHome();
        var till = Game.World.Scenes.Active.Container.Resolve<Till>();
        int coins = Player.GetResourceWithType(ResourceType.Coin, 0), missing = 0;
        ResourceRecord most = new() { Type = ResourceType.Coin, Amount = coins }, one = new() { Type = ResourceType.Coin, Amount = 1 };
        // The whole balance plus one more coin: a till that checked the costs singly could let
        // both pass. It must refuse, call notEnough once and take nothing.
        Assert.False(till.Buy([most, one], Where, notEnough: () => missing++));
        Assert.Equal((1, coins), (missing, Player.GetResourceWithType(ResourceType.Coin, 0)));
        // A price equal to the balance is still payable and leaves 0.
        Assert.True(till.Buy([most], Where));
        Assert.Equal(0, Player.GetResourceWithType(ResourceType.Coin, 0));
    }

    [Fact]
    public void A_roll_is_paid_for_unless_every_option_is_locked()
    {
        OpenHome();
        Player.AddResourceWithType(ResourceType.OptionChangePart, 0, 5, 0, Where);
        int drone = Player.AddDroneToInventory(3, 0, Where);
        var tab = OpenDrone(drone).View.EquipmentChangeOption;
        Tap(tab, "confirmBtn");
        Tap(tab, "confirmBtn");
        // Two taps, one roll: 5 become 4.
        Assert.Equal(4, Player.GetResourceWithType(ResourceType.OptionChangePart, 0));
        Screens.CloseScreen<PopupChangeOptionPresenter>();

        // Locks are set straight on the data, so the tab has to be refreshed before it knows of
        // them.
        foreach (var option in Player.GetDroneItemByMapID(drone)!.RollStats) option.Locked = true;
        tab.Refresh();
        Tap(tab, "confirmBtn");
        Assert.Equal(4, Player.GetResourceWithType(ResourceType.OptionChangePart, 0));
        Assert.Equal("", Game.Errors);
    }

    [Fact]
    public void New_locks_are_paid_for_when_they_are_saved()
    {
        OpenHome();
        Player.AddResourceWithType(ResourceType.OptionLockPart, 0, 10, 0, Where);
        int drone = Player.AddDroneToInventory(3, 0, Where);
        var panel = OpenDrone(drone).View.Object.GetBelow<LockRollStatPanel>(withInactive: true)!;
        panel.RefreshLockOption();
        Signals.Fire(new LockOptionSignal { index = 0, isLock = true });
        Signals.Fire(new LockOptionSignal { index = (int)PerkStatType.DefPenetrationPercent, isLock = true });
        // Until they are confirmed, the locks live in the panel only and the item stays as it was.
        Assert.DoesNotContain(Player.GetDroneItemByMapID(drone)!.RollStats, option => option.Locked);
        Tap(panel, "confirmLockBtn");
        Tap(Screens.GetPresenterByType<ToastCWPresenter>()!.View, "btnYes");
        // The first lock costs 1, the second 2.
        Assert.Equal(7, Player.GetResourceWithType(ResourceType.OptionLockPart, 0));
        Assert.Equal(2, Player.GetDroneItemByMapID(drone)!.RollStats.Count(option => option.Locked));
    }

    [Fact]
    public void A_limit_is_broken_five_times_and_takes_its_material()
    {
        OpenHome();
        int drone = Player.AddDroneToInventory(3, 0, Where);
        var tab = OpenLimitBreak(drone, ItemType.Drone);
        for (int i = 0; i < 6; i++)
        {
            int twin = Player.AddDroneToInventory(3, 0, Where);
            BreakLimit(tab, twin, ItemType.Drone);
            // Rounds 0 to 4 raise the limit to 1 up to 5 and use up the twin. In the sixth the
            // limit stays at 5 and the twin must still be there.
            Assert.Equal((Math.Min(i + 1, 5), i == 5), (Player.GetDroneItemByMapID(drone)!.BreakLimit, Player.GetDroneItemByMapID(twin) is not null));
        }
        Assert.Equal("", Game.Errors);
    }

    [Fact]
    public void The_limit_of_an_old_gun_takes_a_second_one_or_a_hammer()
    {
        OpenHome();
        var guns = Player.GetWeapons();
        // Adds to the player's own list, not a copy; its count further down shows when a gun was
        // used up. The three guns differ only in their map IDs.
        for (int i = 0; i < 3; i++) guns.Add(new RollStatsUpgradableItem { MapID = i });
        Player.AddResourceWithType(ResourceType.LimitBreakHammer, 0, 2, 0, Where);
        var tab = OpenLimitBreak(0, ItemType.Weapon);
        Tap(tab, "addBtn");
        Game.RunUntil(() => Screens.PresenterIsShowing<ChooseResourceLimitBreakPresenter>());
        var window = Screens.GetPresenterByType<ChooseResourceLimitBreakPresenter>()!.View;
        Assert.Equal([0, 0, 2, 1], window.EquipmentScrollView.Data.Select(data => ((DataEquipment)data).MapID));
        Tap(window, "btnNo");
        BreakLimit(tab, 2, ItemType.Weapon);
        // Gun 2 was the price: the limit is 1, two guns are left and both hammers remain.
        Assert.Equal((1, 2, 2), (guns[0].BreakLimit, guns.Count, Player.GetResourceWithType(ResourceType.LimitBreakHammer, 0)));
        // The ID 0 would also fit the gun being improved; the type makes it a hammer. So one
        // hammer goes and both guns stay.
        BreakLimit(tab, 0, ItemType.LimitBreakHammer);
        Assert.Equal((2, 2, 1), (guns[0].BreakLimit, guns.Count, Player.GetResourceWithType(ResourceType.LimitBreakHammer, 0)));
        Assert.Equal("", Game.Errors);
    }

    [Fact]
    public void A_material_is_forgotten_unless_it_is_confirmed()
    {
        OpenHome();
        int drone = Player.AddDroneToInventory(3, 0, Where);
        int twin = Player.AddDroneToInventory(3, 0, Where);
        int fitted = Player.AddDroneToInventory(3, 0, Where);
        Player.SetDroneMapIDAtSlot(fitted, 0);
        Player.AddDroneToInventory(2, 0, Where);
        Player.AddResourceWithType(ResourceType.LimitBreakHammer, 0, 2, 0, Where);
        var tab = OpenLimitBreak(drone, ItemType.Drone);
        foreach (string answer in new[] { "btnNo", "btnYes" })
        {
            Tap(tab, "addBtn");
            Game.RunUntil(() => Screens.PresenterIsShowing<ChooseResourceLimitBreakPresenter>());
            var window = Screens.GetPresenterByType<ChooseResourceLimitBreakPresenter>()!.View;
            // Neither the fitted twin nor the drone of kind 2 is offered as material.
            Assert.Equal([0, 0, twin], window.EquipmentScrollView.Data.Select(data => ((DataEquipment)data).MapID));
            // Confirming without a choice has to leave the window open.
            Tap(window, "btnYes");
            Assert.True(Screens.PresenterIsShowing<ChooseResourceLimitBreakPresenter>());
            Signals.Fire(new ChooseResourceLimitBreakSignal { mapID = twin, type = ItemType.Drone });
            Tap(window, answer);
            // The plus marks an empty place: it is back after No and gone after Yes, so the choice
            // counts only once it is confirmed.
            Assert.Equal(answer == "btnNo", tab.Transform.FindDeep("plusObject")!.Object.IsActive);
        }
        Assert.Equal("", Game.Errors);
    }

    [Fact]
    public void Nothing_is_paid_for_a_strengthening_that_cannot_succeed()
    {
        OpenHome();
        Player.AddResourceWithType(ResourceType.Coin, 0, 100_000, 0, Where);
        int drone = Player.AddDroneToInventory(3, 0, Where);
        var tab = OpenStrengthening(drone);
        int coins = Player.GetCoin();
        Tap(tab, "confirmBtn");
        Tap(tab, "confirmBtn");
        // One attempt costs 500 coins and gives one level; the quick second tap does neither.
        Assert.Equal((1, coins - 500), (Player.GetDroneItemByMapID(drone)!.StrengtheningLevel, Player.GetCoin()));

        // At level 10 there is nothing left to gain, so the tap must take no coins.
        Player.GetDroneItemByMapID(drone)!.StrengtheningLevel = 10;
        tab.Refresh();
        Tap(tab, "confirmBtn");
        Assert.Equal(coins - 500, Player.GetCoin());
        Assert.Equal("", Game.Errors);
    }

    [Fact]
    public void An_insurance_is_bought_for_one_attempt()
    {
        OpenHome();
        Player.AddResourceWithType(ResourceType.Coin, 0, 100_000, 0, Where);
        // Adds the difference to 400, whatever the player began with; it may be negative.
        Player.AddResourceWithType(ResourceType.Cash, 0, 400 - Player.GetCash(), 0, Where);
        var tab = OpenStrengthening(Player.AddDroneToInventory(3, 0, Where));
        var insurance = tab.Transform.FindDeep("toggleInsurance")!.Object.Get<Toggle>()!;
        int cash = Player.GetCash();
        insurance.Click();
        Tap(tab, "confirmBtn");
        // The insurance costs 200 and is switched off again after the attempt, so the next one
        // does not pay for it unasked.
        Assert.Equal((cash - 200, false), (Player.GetCash(), insurance.Value));

        // Leaves 199, one short of the price: the switch must refuse to turn on, and the attempt
        // takes no cash.
        Player.MinusCash(Player.GetCash() - 199, Where);
        tab.Refresh();
        insurance.Click();
        Assert.False(insurance.Value);
        Tap(tab, "confirmBtn");
        Assert.Equal(199, Player.GetCash());
        Assert.Equal("", Game.Errors);
    }

    [Fact]
    public void A_vehicle_that_does_not_evolve_costs_nothing()
    {
        OpenHome();
        Player.AddResourceWithType(ResourceType.EvoEngine, 0, 50, 0, Where);
        // No step is given, so the tab keeps its own, and neither button may take engines.
        var tab = OpenEvolution(null);
        Tap(tab, "confirmBtn");
        Tap(tab, "maxUpgradeBtn");
        Assert.Equal(50, Player.GetResourceWithType(ResourceType.EvoEngine, 0));
        Assert.Equal("", Game.Errors);
    }

    [Fact]
    public void An_evolution_is_paid_once_and_leads_to_the_tuning_map()
    {
        OpenHome();
        Player.AddResourceWithType(ResourceType.EvoEngine, 0, 50, 0, Where);
        // Stands in for the step with one that raises the level and reports success, which lets
        // the payment be tested: 50 - 5 = 45, once for two taps.
        var tab = OpenEvolution(id =>
        {
            Player.GetVehicleItemByMapID(id)!.EvoLevel++;
            return true;
        });
        Tap(tab, "confirmBtn");
        Tap(tab, "confirmBtn");
        Assert.Equal((1, 45), (Player.GetVehicleItemByMapID(0)!.EvoLevel, Player.GetResourceWithType(ResourceType.EvoEngine, 0)));
        Game.RunUntil(() => Screens.PresenterIsShowing<UpgradeItemPresenter>());
        // Gives the window of the upgrade time to play before its button is tapped.
        Game.World.Loop.Frames(150);
        Tap(Screens.GetPresenterByType<UpgradeItemPresenter>()!.View, "btnYes");
        var screen = Screens.GetPresenterByType<EnhanceCarPanelPresenter>()!.View;
        Assert.Equal((false, true), (tab.Object.IsActive, screen.VehicleTuning.Object.IsActive));

        // One who leaves now finds the map in its place later.
        Tap(screen, "backBtn");
        OpenTuning();
        Assert.False(screen.Transform.FindDeep("tutorialTrans")!.Object.IsActive);
        Assert.Equal("", Game.Errors);
    }

    /// <summary>
    /// In the table below, levels 0 to 2 share rank 0 and level 3 begins rank 1. Rank 0 thus has
    /// two steps, and only from level 2, at 2/2, does the next one bring a new rank.
    /// </summary>
    [Theory]
    [InlineData(0, "0/2", false)]
    [InlineData(1, "1/2", false)]
    [InlineData(2, "2/2", true)]
    public void Only_the_last_step_of_a_rank_promises_the_next_one(int level, string steps, bool isNewRank)
    {
        OpenHome();
        Game.Get<LegacyEvoBlueprint>().DeserializeFromCsv("""
            ID,Name,PartyBuff,EvoLevel,EvoRank,Capacity,Resources
            0,vehicle_jeep,"Attack:-1:2,4",0,0,3,EvoEngine:0:5
            ,,,1,0,5,EvoEngine:0:5
            ,,,2,0,7,EvoEngine:0:5
            ,,,3,1,9,EvoEngine:0:5
            """);
        // Set before the tab is opened, since it is bound to the vehicle there.
        Player.GetVehicleItemByMapID(0)!.EvoLevel = level;
        var tab = OpenEvolution(null);
        Game.World.Loop.Frames(3);
        Assert.Equal(steps, tab.Object.GetBelow<SliderEvolve>()!.Object.GetBelow<Label>()!.Text);
        Assert.Equal(isNewRank, tab.Transform.FindDeep("upgradeItem")!.Object.IsActive);
        Assert.Equal(isNewRank ? 3 : 1, tab.Object.GetAllBelow<PopupInfoEvolve>().Count());
    }

    /// <summary>The next step is told without what the squad gives to a vehicle today: it would look weaker than the last one.</summary>
    [Fact]
    public void Both_steps_of_a_vehicle_count_its_power_without_the_squad()
    {
        OpenHome();
        var stats = Game.Get<SquadStats>();
        // Blows up the health in the squad's totals; a text that used them would show a far larger
        // number than the vehicle's own power.
        stats.GetTotalStatsAtSlot(0)!.maxHealth.Init(1e7f);
        var tab = OpenEvolution(null);
        Game.World.Loop.Frames(3);
        // The spaces make sure the whole number is found, not a part of a longer one.
        Assert.Contains($" {stats.GetPowerOfVehicle(0)} ", tab.Object.GetBelow<PopupInfoEvolve>()!.Object.GetBelow<Label>()!.Text);
    }

    [Theory]
    [InlineData(ItemType.Drone, "drone_")]
    [InlineData(ItemType.Weapon, "weapon_")]
    public void A_payment_names_its_item(ItemType type, string name)
    {
        OpenHome();
        Player.AddResourceWithType(ResourceType.OptionChangePart, 0, 1, 0, Where);
        int item = Player.AddDroneToInventory(3, 0, Where);
        string? details = null;
        Signals.Subscribe<SpecialResourceChangedSignal>(signal => details = signal.Details);
        // Called directly, with no callbacks. The weapon case passes the ID of the drone as well,
        // because only the type decides the prefix of the details.
        OpenEquipment(item, type).CheckResourceToActive([new() { Type = ResourceType.OptionChangePart, Amount = 1 }], null, null, Where);
        Assert.Equal(name + item, details);
    }

    VehicleTuning OpenTuning(int vehicle = 0)
    {
        var model = new EnhanceModel { mapId = vehicle, itemType = ItemType.Car, resetTab = true };
        var open = Screens.OpenScreen<EnhanceCarPanelPresenter, EnhanceModel>(model);
        var tuning = Game.WaitFor(open)!.View.VehicleTuning;
        // Long enough for the first node to be chosen by itself, so tests start from a settled
        // map.
        Game.World.Loop.Frames(40);
        return tuning;
    }

    EnhanceEquipmentPanelPresenter OpenDrone(int drone) => OpenEquipment(drone, ItemType.Drone);

    EnhanceEquipmentPanelPresenter OpenEquipment(int item, ItemType type)
    {
        var model = new EnhanceModel { mapId = item, itemType = type, resetTab = true };
        var open = Screens.OpenScreen<EnhanceEquipmentPanelPresenter, EnhanceModel>(model);
        var presenter = Game.WaitFor(open)!;
        Game.World.Loop.Frames(3);
        return presenter;
    }

    EquipmentStrengthening OpenStrengthening(int drone)
    {
        var presenter = OpenDrone(drone);
        var tab = Make<EquipmentStrengthening>(presenter.View);
        // The tab is bound before it is added and chosen, so it knows its item by the time it is
        // shown.
        tab.BindData(new EnhanceModel { mapId = drone, itemType = ItemType.Drone }, presenter);
        presenter.AddTab(EnhanceEquipmentTab.StrengThening, tab);
        presenter.ChooseTab(EnhanceEquipmentTab.StrengThening);
        return tab;
    }

    EquipmentLimitBreak OpenLimitBreak(int item, ItemType type)
    {
        var presenter = OpenEquipment(item, type);
        var tab = Make<EquipmentLimitBreak>(presenter.View);
        tab.BindData(new EnhanceModel { mapId = item, itemType = type }, presenter);
        presenter.AddTab(EnhanceEquipmentTab.LimitBreak, tab);
        presenter.ChooseTab(EnhanceEquipmentTab.LimitBreak);
        return tab;
    }

    VehicleEvolve OpenEvolution(Func<int, bool>? step)
    {
        OpenTuning();
        var presenter = Screens.GetPresenterByType<EnhanceCarPanelPresenter>()!;
        var tab = Make<VehicleEvolve>(presenter.View);
        // Replaced before binding, so that the tab never works with another step than the one
        // under test.
        if (step is not null) tab.TakeStep = step;
        tab.BindData(new EnhanceModel { itemType = ItemType.Car }, presenter);
        presenter.AddTab(EnhanceCarTab.Evolve, tab);
        presenter.ChooseTab(EnhanceCarTab.Evolve);
        return tab;
    }

    /// <summary>
    /// The content is found by the name of the type with Tab behind it; renaming a tab class
    /// without its content breaks the helpers.
    /// </summary>
    T Make<T>(BaseView view) where T : Component => Game.World.Content.Make($"{typeof(T).Name}Tab", view.Transform, view.Container)!.Get<T>()!;

    void BreakLimit(EquipmentLimitBreak tab, int material, ItemType type)
    {
        // The material has to be chosen first, for the confirm button then opens the window whose
        // Yes is clicked below.
        Signals.Fire(new ChooseResourceLimitBreakSignal { mapID = material, type = type });
        Tap(tab, "confirmBtn");
        Screens.GetPresenterByType<LimitBreakCWPresenter>()!.View.BtnYes!.Click();
        Game.World.Loop.Frames(12);
    }

    void Choose(VehicleTuning tuning, int node)
    {
        Tap(tuning.Transform.FindDeep($"node{node}")!.Object.Get<TuningNode>()!, "button");
        Game.World.Loop.Frames(2);
    }

    void Tap(Component within, string button)
    {
        // Finds the button by its name in the hierarchy. A name that does not exist ends in a null
        // reference, as the marks here check nothing at run time.
        within.Transform.FindDeep(button)!.Object.Get<Button>()!.Click();
        Game.World.Loop.Frames(3);
    }
}
