/*
 * Opens the windows for new things, rewards and resources over the home scene and checks when they
 * may be closed, what they show and where their buttons lead. Each test calls OpenHome first, then
 * opens a screen through the screen manager and waits for its presenter. Frames are run by hand
 * from there, so a reveal can be looked at before and after its end. The frame counts therefore
 * depend on how long the reveals last.
 */
namespace Drellix.Game.Tests.UI.Home;

public sealed class ReceivingTests : HomeRun
{
    IScreenManager Screens => Game.Get<IScreenManager>();

    [Fact]
    public void A_new_thing_can_be_closed_once_it_is_shown_and_each_time_anew()
    {
        OpenHome();
        var answers = new List<bool>();
        // The second round finds out whether the reveal starts from the beginning when the window
        // is used again.
        for (int i = 1; i <= 2; i++)
        {
            var model = new ReceiveItemModel { tmpName = "Needle", callback = answers.Add };
            var view = Game.WaitFor(Screens.OpenScreen<ReceivedItemPresenter, ReceiveItemModel>(model))!.View;
            // The reveal ends between 60 and 80 frames after the window is there. The button stays
            // hidden until then, so nobody can close the window too early.
            Game.World.Loop.Frames(60);
            Assert.False(view.IsRevealed);
            Assert.False(view.BtnYes!.Object.IsActive);
            Game.World.Loop.Frames(20);
            Assert.True(view.IsRevealed);
            view.BtnYes!.Click();
            // One answer more in each round: a callback that ran twice or stayed behind from the
            // round before would break the count.
            Assert.Equal(i, answers.Count);
            Game.World.Loop.Frames(3);
            Assert.False(Screens.PresenterIsShowing<ReceivedItemPresenter>());
        }
        Assert.DoesNotContain(false, answers);
        Assert.Equal("", Game.Errors);
    }

    [Fact]
    public void Rewards_take_the_cells_of_their_kind_and_use_them_again()
    {
        OpenHome();
        // Five rewards, one staff and four coins, need five cells. Three rewards afterwards show
        // three cells and leave two hidden, so the total stays five.
        Assert.Equal((5, 5), Show(5));
        Assert.Equal((3, 5), Show(3));
        Assert.Equal("", Game.Errors);

        (int Shown, int All) Show(int count)
        {
            var kinds = Enumerable.Range(1, count).Select(i => i == 1 ? ResourceType.Staff : ResourceType.Coin);
            ResourceRecord[] rewards = [.. kinds.Select(kind => new ResourceRecord { Type = kind, Amount = 1 })];
            var view = Game.WaitFor(Screens.OpenScreen<RewardInfoPresenter, ResultModel>(new ResultModel { resources = rewards }))!.View;
            // Comes while the rewards are still being shown, so it must not close the window. The
            // same call after 90 frames does.
            Screens.CloseCurrentScreen();
            Assert.True(Screens.PresenterIsShowing<RewardInfoPresenter>());
            Game.World.Loop.Frames(90);
            // Hidden cells are counted too, since they are the ones kept for the next time.
            var cells = view.Object.GetAllBelow<ADataInfo>(withInactive: true);
            int shown = cells.Count(cell => cell.Object.IsActive);
            Screens.CloseCurrentScreen();
            Game.World.Loop.Frames(3);
            Assert.False(Screens.PresenterIsShowing<RewardInfoPresenter>());
            return (shown, cells.Count());
        }
    }

    [Fact]
    public void A_tap_shows_all_rewards_and_the_next_one_closes_them()
    {
        OpenHome();
        var coins = new ResourceRecord(ResourceType.Coin, 0, 5);
        // Nine rewards take longer to appear than the 30 frames below, so the first tap falls into
        // the reveal.
        Game.WaitFor(Screens.OpenScreen<RewardInfoPresenter, ResultModel>(new ResultModel { resources = [.. Enumerable.Repeat(coins, 9)] }));
        Game.World.Loop.Frames(30);
        Tap();
        Assert.True(Screens.PresenterIsShowing<RewardInfoPresenter>());
        Tap();
        Assert.False(Screens.PresenterIsShowing<RewardInfoPresenter>());

        void Tap()
        {
            // Far below the middle of the canvas, which is the zero point.
            var below = UITree.ToScreen(new Vector2(0, -700));
            Game.World.Input.PressPointer(below);
            Game.World.Loop.Frames(8);
            Game.World.Input.ReleasePointer(below);
            Game.World.Loop.Frames(5);
        }
    }

    [Fact]
    public void A_reveal_that_was_cut_short_begins_anew()
    {
        OpenHome();
        var view = Open();
        // Less than the 60 frames after which the reveal is known to be unfinished, so the window
        // is closed in the middle of it.
        Game.World.Loop.Frames(40);
        Screens.CloseScreen<ReceivedItemPresenter>();
        Game.World.Loop.Frames(3);
        // The result is not needed: the checks below read the first view, which the presenter
        // shows again. Had the 40 frames counted, the reveal would be over at 40 + 60 = 100.
        Open();
        Game.World.Loop.Frames(60);
        Assert.False(view.IsRevealed);
        Assert.False(view.BtnYes!.Object.IsActive);
        Game.World.Loop.Frames(20);
        Assert.True(view.IsRevealed);

        ReceivedItemView Open() => Game.WaitFor(Screens.OpenScreen<ReceivedItemPresenter, ReceiveItemModel>(new ReceiveItemModel { tmpName = "Needle" }))!.View;
    }

    [Fact]
    public void A_new_vehicle_keeps_its_title_back_until_the_camera_has_arrived()
    {
        OpenHome();
        var presenter = Game.WaitFor(Screens.OpenScreen<ReceiveVehiclePresenter, VehicleModel>(new VehicleModel { vehicleID = 3 }))!;
        var title = presenter.View.Transform.FindDeep("titleTMP")!.Object;
        // The title is still hidden after 240 frames and shown after 300. Even then the back key
        // is refused, and it is accepted only at 360.
        Game.World.Loop.Frames(240);
        Assert.False(title.IsActive);
        Game.World.Loop.Frames(60);
        Assert.True(title.IsActive);
        Assert.False(presenter.EscapeAction());
        Game.World.Loop.Frames(60);
        Assert.True(presenter.EscapeAction());
    }

    [Fact]
    public void Who_owns_a_vehicle_is_told_what_comes_in_its_place()
    {
        OpenHome();
        // With isCompensate set, the window stands for a vehicle that the player has already.
        var presenter = Game.WaitFor(Screens.OpenScreen<ReceiveVehiclePresenter, VehicleModel>(new VehicleModel { vehicleID = 0, isCompensate = true }))!;
        // The toast comes with the closing of the window, so it can be looked for only after this.
        presenter.CloseView();
        Game.World.Loop.Frames(3);
        // Read from the table, so the test still holds when the price there changes.
        string price = UIServices.ToResourceText(Game.Get<PlayerVehicleBlueprint>()[0].CompensatePrice);
        Assert.Contains(price, Screens.GetPresenterByType<ToastCWPresenter>()!.View.TmpTitle!.Text);
    }

    [Fact]
    public void A_reward_without_a_cell_is_left_out()
    {
        OpenHome();
        // Opened without rewards, so that the only ones in the group are those handed to it below.
        var view = Game.WaitFor(Screens.OpenScreen<RewardInfoPresenter, ResultModel>(new ResultModel()))!.View;
        var coins = new ResourceRecord(ResourceType.Coin, 0, 5);
        // Nothing is made for the staff detail, and the coins after it still get their cell: one
        // cell for two rewards, and no error.
        view.AdvanceGroup.ShowRewards([new StaffGachaDetail(), new ResourceRewardDetail { resourceRecord = coins }]);
        Assert.Single(view.Object.GetAllBelow<ADataInfo>());
        Assert.Equal("", Game.Errors);
    }

    [Fact]
    public void The_way_to_more_circuits_ends_in_the_shop_and_never_closes_home()
    {
        OpenHome();
        var tabs = new List<NavigateBtnEnum>();
        // Subscribed before the click, because the signal is fired during it.
        Signals.Subscribe<ChangeTabSignal>(signal => tabs.Add(signal.targetTab));
        var circuits = new InfoResourceModel { type = ResourceType.UpgradeCircuit };
        Game.WaitFor(Screens.OpenScreen<ResourceInfoPresenter, InfoResourceModel>(circuits))!.View.GoToBtn.Click();
        Game.World.Loop.Frames(3);
        // A list with one entry also proves that the tab is changed only once.
        Assert.Equal([NavigateBtnEnum.Shop], tabs);
        Assert.IsType<HomeScreenPresenter>(Screens.CurrentScreen);
    }

    [Fact]
    public void The_valley_stays_in_sight_where_the_missions_do_not_open()
    {
        OpenHome();
        Player.SetCompleteStep((int)TutorialIndex.MissionIntro);
        var network = Game.Get<NetworkMessageManager>();
        // Both signals come before the check of Connected, so that a missing connection is not
        // what keeps the missions shut.
        Signals.Fire(new InternetConnectionChangedSignal { IsConnected = true });
        Signals.Fire(new ServerConnectionChangedSignal { IsConnected = true });
        Assert.True(network.Connected);
        // Stays null if no signal comes, which equals neither true nor false and so fails the test
        // below.
        bool? isHidden = null;
        Signals.Subscribe<ChangeStateBasementArea>(signal => isHidden = signal.isHide);
        var model = new InfoResourceModel { type = ResourceType.CommonMetal };
        var view = Game.WaitFor(Screens.OpenScreen<RawResourceInfoPresenter, InfoResourceModel>(model))!.View;
        view.GoToBtn.Click();
        Game.World.Loop.Frames(5);
        // The valley may be hidden only if the mission panel really opened. If the panel stays
        // away, the signal must say false.
        Assert.Equal(Screens.PresenterIsShowing<MissionPanelPresenter>(), isHidden);
    }

    [Fact]
    public void What_the_factory_makes_in_an_hour_counts_its_supplements()
    {
        OpenHome();
        var basement = Game.Get<BasementRecordManager>();
        // Taken before the supplement is unlocked, as the base for the factor below.
        float hourly = basement.GetAmountProcessedInConstTime(ResourceType.FuelResource);
        basement.UnlockSupplement(basement.CreateNewSupplementItemRecord(basement.GetSupplementData(0)!, FacilityType.Factory), FacilityType.Factory);
        var model = new InfoResourceModel { type = ResourceType.RawFuel };
        var view = Game.WaitFor(Screens.OpenScreen<RawResourceInfoPresenter, InfoResourceModel>(model))!.View;
        // The supplement adds a tenth: 100 an hour would be shown as "110/h". The window of the
        // raw fuel tells the rate of the fuel made from it.
        Assert.Equal(Figures.Number(hourly * 1.1f, "0.#") + "/h", view.ChangeTMP.Text);
    }

    /// <summary>
    /// The hammer offers a way to cancel, the engine a second way to go, and the booster only a
    /// button to confirm.
    /// </summary>
    [Theory]
    [InlineData(ResourceType.LimitBreakHammer, "OK", true, false)]
    [InlineData(ResourceType.EvoEngine, "To the missions", false, true)]
    [InlineData(ResourceType.Booster, "OK", false, false)]
    public void A_resource_says_where_there_is_more(ResourceType type, string way, bool canCancel, bool hasSecond)
    {
        OpenHome();
        var view = Game.WaitFor(Screens.OpenScreen<ResourceInfoPresenter, InfoResourceModel>(new InfoResourceModel { type = type }))!.View;
        Assert.Equal((way, canCancel, hasSecond), (view.GoToTMP.Text, view.CancelBtn.Object.IsActive, view.GoTo1Btn.Object.IsActive));
    }
}
