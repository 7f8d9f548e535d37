namespace Drellix.Game.Tests.UI.Garage;

/// <summary>What the enhance screens take and give, tapped as a player does.</summary>
public sealed class EnhanceTests : HomeRun
{
    const string Where = "test";

    IScreenManager Screens => Game.Get<IScreenManager>();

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
        Assert.Equal((3, 17), (Player.GetNumberOfTuningNode(0), Kits));

        Game.World.Loop.Frames(60);
        Choose(tuning, 3);
        Tap(tuning, "confirmBtn");
        Assert.Equal((1, 16), (Player.GetNodeLevelVehicle(0, 3), Kits));
        int enhanced = 0;
        Signals.Subscribe<EnhanceSuccessfulSignal>(() => enhanced++);
        Signals.Fire(new ChangeTabSignal { targetTab = NavigateBtnEnum.Shop });
        Assert.Equal((1, false), (enhanced, Screens.PresenterIsShowing<EnhanceCarPanelPresenter>()));
        Assert.Equal("", Game.Errors);
    }

    [Fact]
    public void What_cannot_be_paid_says_what_is_missing_and_takes_nothing()
    {
        OpenHome();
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
        Player.UnlockNodeVehicle(3, 0);
        var tuning = OpenTuning();
        var panel = tuning.Object.GetBelow<NodeInfoPopup>(withInactive: true)!;
        Assert.True(panel.IsOpen);

        tuning.Refresh();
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
            tuning.BindData(new EnhanceModel { mapId = vehicle.ID }, Screens.GetPresenterByType<EnhanceCarPanelPresenter>()!);
            tuning.Refresh();
            var lines = tuning.Object.GetAllBelow<LineConnection>().Select(line => (line.From.Node!.nodeID, line.To.Node!.nodeID));
            var ways = vehicle.TuningCollection.SelectMany(node => (node.OutgoingNode ?? []).Select(next => (node.NodeID, next)));
            Assert.Equal(ways.Order(), lines.Order());
            Assert.Equal(vehicle.TuningCollection.Count, tuning.Object.GetAllBelow<TuningNode>().Count);
        }
    }

    [Fact]
    public void Costs_of_the_same_kind_count_together()
    {
        OpenHome();
        var payment = Game.World.Scenes.Active.Container.Resolve<EnhancePayment>();
        int coins = Player.GetResourceWithType(ResourceType.Coin, 0), missing = 0;
        ResourceRecord most = new() { Type = ResourceType.Coin, Amount = coins }, one = new() { Type = ResourceType.Coin, Amount = 1 };
        Assert.False(payment.Pay([most, one], Where, "", () => missing++));
        Assert.Equal((1, coins), (missing, Player.GetResourceWithType(ResourceType.Coin, 0)));
        Assert.True(payment.Pay([most], Where, "", null));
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
        Assert.Equal(4, Player.GetResourceWithType(ResourceType.OptionChangePart, 0));
        Screens.CloseScreen<PopupChangeOptionPresenter>();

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
        var tab = LayOver<EquipmentLimitBreak>(OpenDrone(drone).View, "EquipmentLimitBreakTab");
        tab.BindData(new EnhanceModel { mapId = drone, itemType = ItemType.Drone }, Screens.GetPresenterByType<EnhanceEquipmentPanelPresenter>()!);
        tab.AddListeners();
        for (int i = 0; i < 6; i++)
        {
            int twin = Player.AddDroneToInventory(3, 0, Where);
            tab.Refresh();
            Signals.Fire(new ChooseResourceLimitBreakSignal { mapID = twin, type = ItemType.Drone });
            Tap(tab, "confirmBtn");
            Screens.GetPresenterByType<LimitBreakCWPresenter>()!.View.BtnYes!.Click();
            Game.World.Loop.Frames(3);
            Assert.Equal((Math.Min(i + 1, 5), i == 5), (Player.GetDroneItemByMapID(drone)!.BreakLimit, Player.GetDroneItemByMapID(twin) is not null));
        }
        Assert.Equal("", Game.Errors);
    }

    [Fact]
    public void Nothing_is_paid_for_a_strengthening_that_cannot_succeed()
    {
        OpenHome();
        Player.AddResourceWithType(ResourceType.Coin, 0, 100_000, 0, Where);
        int drone = Player.AddDroneToInventory(3, 0, Where);
        var presenter = OpenDrone(drone);
        var tab = LayOver<EquipmentStrengthening>(presenter.View, "EquipmentStrengtheningTab");
        tab.BindData(new EnhanceModel { mapId = drone, itemType = ItemType.Drone }, presenter);
        tab.AddListeners();
        tab.Refresh();
        int coins = Player.GetResourceWithType(ResourceType.Coin, 0);
        Tap(tab, "confirmBtn");
        Assert.Equal((1, coins - 500), (Player.GetDroneItemByMapID(drone)!.StrengtheningLevel, Player.GetResourceWithType(ResourceType.Coin, 0)));

        Player.GetDroneItemByMapID(drone)!.StrengtheningLevel = 10;
        tab.Refresh();
        Tap(tab, "confirmBtn");
        Assert.Equal(coins - 500, Player.GetResourceWithType(ResourceType.Coin, 0));
        Assert.Equal("", Game.Errors);
    }

    [Fact]
    public void A_vehicle_that_does_not_evolve_costs_nothing()
    {
        OpenHome();
        Player.AddResourceWithType(ResourceType.EvoEngine, 0, 50, 0, Where);
        OpenTuning();
        var presenter = Screens.GetPresenterByType<EnhanceCarPanelPresenter>()!;
        var tab = LayOver<VehicleEvolve>(presenter.View, "VehicleEvolveTab");
        tab.BindData(new EnhanceModel { itemType = ItemType.Car }, presenter);
        tab.AddListeners();
        tab.Refresh();
        Tap(tab, "confirmBtn");
        Tap(tab, "maxUpgradeBtn");
        Assert.Equal(50, Player.GetResourceWithType(ResourceType.EvoEngine, 0));
        Assert.Equal("", Game.Errors);
    }

    VehicleTuning OpenTuning(int vehicle = 0)
    {
        var model = new EnhanceModel { mapId = vehicle, itemType = ItemType.Car, resetTab = true };
        var open = Screens.OpenScreen<EnhanceCarPanelPresenter, EnhanceModel>(model);
        var tuning = Game.WaitFor(open)!.View.VehicleTuning;
        Game.World.Loop.Frames(40);
        return tuning;
    }

    EnhanceEquipmentPanelPresenter OpenDrone(int drone)
    {
        var model = new EnhanceModel { mapId = drone, itemType = ItemType.Drone, resetTab = true };
        var open = Screens.OpenScreen<EnhanceEquipmentPanelPresenter, EnhanceModel>(model);
        var presenter = Game.WaitFor(open)!;
        Game.World.Loop.Frames(3);
        return presenter;
    }

    T LayOver<T>(BaseView view, string template) where T : Component => Game.World.Content.Make(template, view.Transform, view.Container)!.Get<T>()!;

    void Choose(VehicleTuning tuning, int node)
    {
        Tap(tuning.Transform.FindDeep($"node{node}")!.Object.Get<TuningNode>()!, "button");
        Game.World.Loop.Frames(2);
    }

    void Tap(Component within, string button)
    {
        within.Transform.FindDeep(button)!.Object.Get<Button>()!.Click();
        Game.World.Loop.Frames(3);
    }
}
