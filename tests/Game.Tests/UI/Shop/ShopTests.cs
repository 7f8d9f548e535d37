/*
 * Plays through the shop in a running home scene: pages, prices, purchases, the battle pass
 * screen, ads and gacha results. A test opens home, sets balances with Own, changes pages with
 * GoTo and then reads the widgets or the player's record. Actions need some frames before the
 * screen shows them, so the waits between steps are part of each test. Several tests end by
 * looking for errors in the log, which catches failures that leave no trace in the widgets.
 */
namespace Drellix.Game.Tests.UI.Shop;

/// <summary>The shop in the home scene: what a tap buys, and where it leads.</summary>
public sealed class ShopTests : HomeRun
{
    IScreenManager Screens => Game.Get<IScreenManager>();

    /// <summary>
    /// Looked up at each use and not kept, because a test may open home again and would then hold
    /// the panel of the earlier scene.
    /// </summary>
    PanelShop Shop => Game.World.Scenes.FindFirst<PanelShop>()!;

    /// <summary>
    /// Takes services from the container of the active scene, so home must be open before it is
    /// called.
    /// </summary>
    T Service<T>() where T : class => Game.World.Scenes.Active.Container.Resolve<T>();

    [Fact]
    public void The_level_of_the_pass_is_told_however_fast_missions_are_claimed()
    {
        OpenHome();
        Player.BattlePass(0)!.Exp = 0;
        var bar = Game.WaitFor(Screens.OpenScreen<BattlePassPresenter, BattlePassModel>(new()))!.View.ExpBar;
        Game.World.Loop.Frames(5);
        Player.AddExpBattlePass(0, 350, "test");
        Game.World.Loop.Frames(3);
        // This gain comes 3 frames after the first, while the bar may still be moving. In all 360
        // of experience make level 3, and the last label shows the level being worked towards,
        // hence 4.
        Player.AddExpBattlePass(0, 10, "test");
        Game.World.Loop.Frames(90);
        Assert.Equal("4", bar.Object.GetAllBelow<Label>().Last().Text);
    }

    [Fact]
    public void An_unfinished_mission_of_the_pass_leads_where_it_is_done()
    {
        OpenHome();
        var view = Game.WaitFor(Screens.OpenScreen<BattlePassPresenter, BattlePassModel>(new()))!.View;
        Game.World.Loop.Frames(5);
        // The missions are on the second tab, and their list is searched only after some frames
        // have passed.
        view.TabGroup.TurnToggleOn(1);
        Game.World.Loop.Frames(5);
        view.ListMissionScrollView.Object.GetAllBelow<Button>().First(static button => button.Object.Name == "goBtn").Click();
        Game.RunUntil(() => Screens.CurrentScreen is SelectLevelPresenter);
        Assert.False(view.IsOn);
    }

    [Fact]
    public void A_thing_among_past_draws_has_no_rank_of_somebody_else()
    {
        OpenHome();
        var tile = Game.World.Content.Make("PastReward", Shop.Transform, Shop.Container)!;
        var ground = tile.Transform.FindDeep("bg")!.Object.Get<Widget>()!;
        // The style is remembered before any reward is shown. The tile is then used twice, so the
        // second reward must undo what the rank of the first one changed.
        string? plain = ground.Style;
        var reward = tile.Get<GachaRewardInfo>()!;
        reward.InitReward(new ResourceReward { Type = (short)ResourceType.Staff, ItemID = -1, Amount = 6, Level = 6 });
        Assert.NotEqual(plain, ground.Style);
        reward.InitReward(new ResourceReward { Type = (short)ResourceType.SupplyTicket, Amount = 1 });
        Assert.Equal(plain, ground.Style);
    }

    [Fact]
    public void Every_page_opens_and_shows_its_products()
    {
        OpenHome();
        int[] products = [.. Enum.GetValues<ShopTab>().Select(tab =>
        {
            // A page counts as filled by products or by offers still to come, as a new player may
            // see only the latter.
            GoTo(tab);
            return Shop.Object.GetAllBelow<ShopProduct>().Count + Shop.Object.GetAllBelow<LaterOffer>().Count;
        })];
        Assert.DoesNotContain(0, products);
        Assert.Equal("", Game.Errors);
    }

    [Fact]
    public void A_package_waits_among_the_later_ones_until_it_can_be_had()
    {
        OpenHome();
        GoTo(ShopTab.Package);
        int later = Shop.Object.GetAllBelow<LaterOffer>().Count;
        Assert.Empty(Shop.Object.GetAllBelow<PackageProduct>());
        while (Player.GetMaxReachedLevel() < 50) Player.CompleteLevel(Player.GetMaxReachedLevel(), LevelDifficulty.Easy, 111);
        // The page is left and opened again, so that it is judged as a new visit would show it
        // after the levels were won.
        GoTo(ShopTab.Resource);
        GoTo(ShopTab.Package);
        // Each offer that was waiting must now be a product, and one more than that is allowed.
        Assert.InRange(Shop.Object.GetAllBelow<PackageProduct>().Count, later, later + 1);
        Assert.Empty(Shop.Object.GetAllBelow<LaterOffer>());
    }

    [Fact]
    public void The_vehicle_leads_the_offers_until_the_player_has_it()
    {
        while (Player.GetMaxReachedLevel() < 50) Player.CompleteLevel(Player.GetMaxReachedLevel(), LevelDifficulty.Easy, 111);
        OpenHome();
        GoTo(ShopTab.Package);
        Assert.Equal("Reinforcements", Leading());
        Assert.Empty(Shop.Object.GetAllBelow<FirstPackProduct>());
        // The pack is taken while its page is open, and the page has to put the next offer in the
        // lead without being left.
        Assert.True(Service<IAPManager>().Take(new Offer(OfferKind.StarterPack)));
        Game.World.Loop.Frames(5);
        Assert.Equal("Reinforcements 2", Leading());

        // Single also checks that there is exactly one leading offer on the page.
        string Leading() => Shop.Object.GetAllBelow<LeadOffer>().Single().Object.GetAllBelow<Label>().First().Text;
    }

    [Fact]
    public void Whoever_takes_an_offer_on_another_page_still_finds_those_that_come_later()
    {
        OpenHome();
        GoTo(ShopTab.Package);
        int later = Shop.Object.GetAllBelow<LaterOffer>().Count;
        GoTo(ShopTab.Resource);
        // The cash pack is bought while the package page is hidden. That change must not cost the
        // page its list of later offers.
        Assert.True(Service<IAPManager>().Take(new Offer(OfferKind.CashPack)));
        GoTo(ShopTab.Package);
        Assert.Equal(later, Shop.Object.GetAllBelow<LaterOffer>().Count);
    }

    [Fact]
    public void The_page_that_was_open_last_speaks_a_new_language_when_the_player_comes_back()
    {
        while (Player.GetMaxReachedLevel() < 50) Player.CompleteLevel(Player.GetMaxReachedLevel(), LevelDifficulty.Easy, 111);
        OpenHome();
        GoTo(ShopTab.Package);
        Signals.Fire(new ChangeTabSignal { targetTab = NavigateBtnEnum.Home });
        Game.World.Loop.Frames(60);
        LocalizationManager.CurrentLanguageCode = "de";
        Signals.Fire<ChangeLanguageSignal>();
        // This reads the page that was built in the old language. The page read after the second
        // OpenHome is built in the new one and serves as the model.
        string[] changed = Read();
        OpenHome();
        Assert.Equal(Read(), changed);

        string[] Read()
        {
            GoTo(ShopTab.Package);
            // Texts with a colon are left out, so that a running time does not make the two
            // readings differ.
            return [.. Shop.Object.GetAllBelow<Label>().Select(static label => label.Text).Where(static text => !text.Contains(':'))];
        }
    }

    [Fact]
    public void A_card_counts_what_the_player_got_while_its_page_was_hidden()
    {
        OpenHome();
        // The page is visited once before the drone is added, so that the card already exists and
        // has an old number to correct.
        GoTo(ShopTab.Drone);
        GoTo(ShopTab.Package);
        Player.AddDroneToInventory(0, 0, "test");
        GoTo(ShopTab.Drone);
        var card = Shop.Object.GetAllBelow<ShopEquipmentProduct>().Single(static product => product.ID == 0);
        int owned = Player.GetDrones().Count(static drone => drone.ID == 0);
        Assert.Equal($"You have {owned}", card.Transform.FindDeep("ownedTMP")!.Object.Get<TextWidget>()!.Text);
    }

    [Fact]
    public void Prices_follow_the_purse_while_their_page_is_open()
    {
        OpenHome();
        Own(ResourceType.Cash, 100);
        GoTo(ShopTab.SpecialResource);
        var product = Shop.Object.GetAllBelow<ShopSpecialProduct>().First(static product => product.Price.Amount == 400);
        var button = product.Object.GetBelow<PriceTag>()!.Object.GetBelow<Button>()!;
        var savings = product.Object.GetBelow<Bar>()!;
        // The bar shows the share of the price that the player owns: 100 of 400 is 0.25.
        Assert.Equal((true, 0.25f), (button.IsOff, savings.Value));
        Own(ResourceType.Cash, 400);
        // The button must follow at once, without a frame in between, and the bar goes away when
        // the price can be paid.
        Assert.False(button.IsOff || savings.Object.IsActive);
        Own(ResourceType.Cash, 200);
        // The button is off and the bar back, which gets 60 frames to settle at 200 of 400.
        Game.World.Loop.Frames(60);
        Assert.Equal((true, 0.5f), (button.IsOff, savings.Value));
    }

    /// <summary>
    /// Owning exactly the price is enough and one less is not. A price of zero is refused too, so a
    /// missing price never gives anything away.
    /// </summary>
    [Theory]
    [InlineData(ResourceType.Cash, 40, 100, true)]
    [InlineData(ResourceType.Cash, 40, 39, false)]
    [InlineData(ResourceType.Cash, 0, 100, false)]
    [InlineData(ResourceType.Coin, 700, 700, true)]
    public void A_trade_is_whole_or_does_not_happen(ResourceType type, int price, int owned, bool isBought)
    {
        OpenHome();
        Own(type, owned);
        bool bought = Service<Till>().Buy(new ResourceRecord(type, 0, price), new ResourceRecord(ResourceType.PowerCell, 0, 5), "test");
        Assert.Equal((isBought, owned - (isBought ? price : 0), isBought ? 5 : 0), (bought, Player.GetResourceWithType(type, 0), Player.GetPowerCell()));
    }

    [Fact]
    public void Nothing_is_paid_for_what_would_not_fit()
    {
        OpenHome();
        Own(ResourceType.Cash, 100);
        // With this many power cells 50 more do not fit. The till has to find that out before it
        // takes the 40 cash.
        Player.AddPowerCell(123_456_780, "test");
        Assert.False(Service<Till>().Buy(new ResourceRecord(ResourceType.Cash, 0, 40), new ResourceRecord(ResourceType.PowerCell, 0, 50), "test"));
        Assert.Equal(100, Player.GetCash());
    }

    [Fact]
    public void A_second_tap_on_the_price_of_a_drone_buys_no_second_one()
    {
        OpenHome();
        Own(ResourceType.Cash, 10_000);
        int drones = Player.GetDrones().Count;
        var model = new InfoEquipmentModel { ID = 0, itemType = ItemType.Drone, price = new ResourceRecord(ResourceType.Cash, 0, 1500), hideButtons = false };
        var popup = Game.WaitFor(Screens.OpenScreen<InfoShopPresenter, InfoEquipmentModel>(model))!;
        var buy = popup.View.BtnYes!;
        // No frame runs between the clicks, so the popup cannot count on having closed before the
        // second one arrives. One drone for 1500 leaves 8500.
        for (int i = 0; i < 3; i++) buy.Click();
        Assert.Equal((1, 8500), (Player.GetDrones().Count - drones, Player.GetCash()));
        Assert.Equal("", Game.Errors);
    }

    [Fact]
    public void Who_lacks_cash_is_led_to_it()
    {
        OpenHome();
        GoTo(ShopTab.SpecialResource);
        Own(ResourceType.Cash, 0);
        Assert.False(Service<Till>().Buy(new ResourceRecord(ResourceType.Cash, 0, 40), new ResourceRecord(ResourceType.PowerCell, 0, 5), "test"));
        // A refusal for lack of cash also opens this question, and its yes button changes the shop
        // to the page that sells cash.
        Game.RunUntil(() => Screens.PresenterIsShowing<NEMCWPresenter>());
        Screens.GetPresenterByType<NEMCWPresenter>()!.View.BtnYes!.Click();
        Game.World.Loop.Frames(60);
        Assert.NotNull(Shop.Object.GetBelow<PanelResourceShop>());
        Assert.Null(Shop.Object.GetBelow<PanelSpecialResourceShop>());
    }

    /// <summary>Coins lie below the cash.</summary>
    [Fact]
    public void The_shop_over_the_map_shows_what_was_asked_for_each_time()
    {
        OpenHome();
        Own(ResourceType.Cash, 0);
        var map = Game.WaitFor(Screens.OpenScreen<SelectLevelPresenter>())!.View;
        Game.World.Loop.Frames(5);
        // Coins are asked for twice because the position must be set on each opening. The trip
        // then needs cash, which is at the top, so the offset left by the coins must be gone.
        Assert.NotEqual(0, Ask(ForCoins));
        Assert.NotEqual(0, Ask(ForCoins));
        Assert.Equal(0, Ask(ForTrip));

        void ForCoins() => map.Object.GetBelow<CurrencyBar>()!.TransformBtnGold.Object.Get<Button>()!.Click();

        void ForTrip()
        {
            // There is no cash for the tickets, so confirming leads to the question about cash,
            // and its yes button opens the shop.
            var trips = Game.WaitFor(Screens.OpenScreen<BuyMissionTicketsPresenter, BuyTicketModel>(new BuyTicketModel { missionID = 0 }))!;
            Game.World.Loop.Frames(30);
            trips.View.BtnYes!.Click();
            Game.RunUntil(() => Screens.PresenterIsShowing<NEMCWPresenter>());
            Screens.GetPresenterByType<NEMCWPresenter>()!.View.BtnYes!.Click();
        }

        float Ask(Action ask)
        {
            ask();
            Game.RunUntil(() => Screens.PresenterIsShowing<ScreenShopPresenter>());
            Game.World.Loop.Frames(30);
            var shop = Screens.GetPresenterByType<ScreenShopPresenter>()!;
            // The offset is read only after 30 frames, when the list has had time to scroll.
            float offset = shop.View.Object.GetBelow<PanelResourceShop>()!.Object.GetBelow<Scroll>()!.Offset.Y;
            // The shop is closed each time, so the next call opens it again and does not find it
            // still showing.
            shop.CloseView();
            Game.World.Loop.Frames(5);
            return offset;
        }
    }

    /// <summary>That shop has a page for money itself.</summary>
    [Fact]
    public void Whoever_lacks_cash_in_the_shop_over_the_map_comes_home_to_the_tab_that_he_left()
    {
        OpenHome();
        Own(ResourceType.Cash, 0);
        Game.WaitFor(Screens.OpenScreen<SelectLevelPresenter>());
        Game.WaitFor(Screens.OpenScreen<ScreenShopPresenter>());
        Game.World.Loop.Frames(30);
        Service<Till>().Buy(new ResourceRecord(ResourceType.Cash, 0, 40), new ResourceRecord(ResourceType.PowerCell, 0, 5), "test");
        Game.RunUntil(() => Screens.PresenterIsShowing<NEMCWPresenter>());
        Screens.GetPresenterByType<NEMCWPresenter>()!.View.BtnYes!.Click();
        Game.World.Loop.Frames(30);
        // The shop over the map stays in front and moves to its own cash page. Home below must not
        // have changed its tab, or the player would come back to another place.
        Assert.True(Screens.CurrentScreen is ScreenShopPresenter);
        Assert.Equal(NavigateBtnEnum.Home, Screens.GetPresenterByType<HomeScreenPresenter>()!.GetCurrentTab());
    }

    [Fact]
    public void A_question_about_coins_may_outlive_their_page()
    {
        OpenHome();
        GoTo(ShopTab.Resource);
        Own(ResourceType.Cash, 0);
        // The question belongs to the coin page, which is gone by the time it is answered.
        // Answering must then leave no warning in the log.
        Shop.Object.GetBelow<PanelResourceShop>()!.ShowInfo(0);
        Game.RunUntil(() => Screens.PresenterIsShowing<BuyProductCWPresenter>());
        GoTo(ShopTab.SpecialResource);
        Screens.GetPresenterByType<BuyProductCWPresenter>()!.View.BtnYes!.Click();
        Game.World.Loop.Frames(30);
        Assert.DoesNotContain(Game.World.Log.Lines, static line => line.Level == LogLevel.Warning);
    }

    [Fact]
    public void A_season_that_begins_before_the_players_eyes_shows_its_own_levels()
    {
        OpenHome();
        var pass = Player.BattlePass(0)!;
        (pass.Exp, pass.IsUpgradePass) = (720, true);
        var view = Game.WaitFor(Screens.OpenScreen<BattlePassPresenter, BattlePassModel>(new()))!.View;
        Game.World.Loop.Frames(5);
        Assert.Equal("8", view.ExpBar.Object.GetAllBelow<Label>().Last().Text);
        // The days pass while the screen stays open. The label goes from 8, for 720 of experience,
        // to 1, for none, and the paid pass ends with its season.
        Game.SkipDays(28);
        Assert.Equal("1", view.ExpBar.Object.GetAllBelow<Label>().Last().Text);
        Assert.StartsWith("Time left", view.TimeLeftCountDown.Object.Get<Label>()!.Text);
        Assert.False(Player.IsUpgradeBattlePass(0));
        Assert.Equal("", Game.Errors);
    }

    [Fact]
    public void Enough_daily_ads_bring_a_bonus_that_is_taken_without_one()
    {
        OpenHome();
        var pack = Game.Get<AdsPackBlueprint>().GetDailyAdsRecord();
        var watcher = Service<AdsPackWatcher>();
        var from = (UIRect)Shop.Transform;
        for (int i = 1; i <= pack.MilestoneView; i++)
        {
            watcher.WatchDaily(from);
            // A view is over only when the player's count has gone up. The screen that it leaves
            // open is closed before the next one starts.
            Game.RunUntil(() => Player.GetTotalViewedDailyAdsPack() == i);
            Screens.CloseCurrentScreen();
            Game.World.Loop.Frames(3);
        }
        Assert.True(Player.IsCompleteDailyAdsPack());
        // Only the first call finds the bonus waiting. Taking it clears the completed mark but
        // leaves the number of views as it was, so it is not counted as an ad.
        for (int i = 0; i < 3; i++) watcher.TakeBonus(from);
        Assert.Equal((false, pack.MilestoneView), (Player.IsCompleteDailyAdsPack(), Player.GetTotalViewedDailyAdsPack()));
        Assert.Equal("", Game.Errors);
    }

    /// <summary>The server may take its time to note a draw.</summary>
    [Fact]
    public void Who_has_left_the_banners_still_sees_what_he_drew()
    {
        OpenHome();
        var banners = Game.WaitFor(Screens.OpenScreen<GachaPanelPresenter>())!;
        Game.World.Loop.Frames(3);
        // The banners are closed before the signal arrives, so the result must open without them
        // and show both rewards, even though they are equal.
        banners.CloseView();
        var coins = new DrawnReward(new ResourceRecord(ResourceType.Coin, 0, 2000), Rarity: 1);
        Signals.Fire(new ShowAnimationGachaSignal { rewards = [coins, coins] });
        Game.World.Loop.Frames(10);
        Assert.Equal(2, Screens.GetPresenterByType<GachaResultPresenter>()?.View.Object.GetAllBelow<GachaRewardInfo>().Count());
    }

    void GoTo(ShopTab tab)
    {
        Signals.Fire(new ChangeTabSignal { targetTab = NavigateBtnEnum.Shop, tab = (int)tab });
        // Callers rely on these frames: the widgets of the page are searched right after this
        // returns.
        Game.World.Loop.Frames(20);
    }

    /// <summary>
    /// Brings a balance to an exact amount through the player's own methods and not by writing the
    /// record, so that open pages can notice the change.
    /// </summary>
    void Own(ResourceType type, int amount)
    {
        int owned = Player.GetResourceWithType(type, 0);
        if (owned > amount) Player.MinusResourceWithType(type, 0, owned - amount, "test");
        else Player.AddResourceWithType(type, 0, amount - owned, 0, "test");
    }
}
