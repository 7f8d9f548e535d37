/*
 * Takes each place that offers a reward for an ad through the same three trials, all in the static
 * `Try`: no ad ready, an ad closed early, and an ad seen to its end. A place supplies a tap that
 * asks for the ad and a count that grows once the reward is there. The generic `Try` first opens a
 * popup over the home screen, while the battle tests bring up their own screens and pass in the
 * battle's world.
 */
using Drellix.Game.Tests.Battle;
using Drellix.Game.Tests.PlayerData;
using Drellix.Game.Tests.UI;

namespace Drellix.Game.Tests.Sdk;

/// <summary>Every place that offers something for an ad: nothing without one, nothing for half of one, and once what was promised.</summary>
public sealed class AdPlaceTests : HomeRun
{
    IScreenManager Screens => Game.Get<IScreenManager>();

    [Fact]
    public void Energy() => Try<RefillGasPresenter>(popup => popup.View.BtnAds.Click(), Player.GetEnergy);

    [Fact]
    public void Pack_of_the_day() => Try<PopupDailyAdsPackPresenter>(popup => popup.View.BtnYes.Click(), Player.GetViewedTodayDailyAdsPack);

    [Fact]
    public void Pack_of_the_shop() => Try<PopupRewardWithAdsPresenter>(popup => popup.View.BtnYes.Click(), Player.GetViewedTodayAdsPack);

    [Fact]
    public void Calendar()
    {
        Game.Open(SceneNames.Home);
        // The calendar comes up by itself with the home scene, so it is awaited rather than
        // opened.
        Game.RunUntil(Screens.PresenterIsShowing<CheckMonthlyRewardPresenter>);
        var today = Game.World.Scenes.FindAll<MonthlyCheckBtn>().Find(static day => day.CanReceive)!;
        // `Try` needs a number that grows, so the claimed day is turned from 0 into 1.
        Try(Game.World, today.OnClickAds, () => Player.CanCheckMonthlyLogin() ? 0 : 1);
    }

    [Fact]
    public void Trip_into_a_mission()
    {
        OpenHome();
        Screens.OpenScreen<BuyMissionTicketsPresenter, BuyTicketModel>(new BuyTicketModel { missionID = 0 });
        Game.World.Loop.Frames(30);
        Try(Game.World, () => Screens.GetPresenterByType<BuyMissionTicketsPresenter>()!.View.AdsButton.Click(), () => Player.GetMissionTicketsRemaining(0));
    }

    /// <summary>The tables sell boosters for cash only; a price below 0 would be an ad.</summary>
    [Fact]
    public void Boosters()
    {
        OpenHome();
        Screens.OpenScreen<BuyBoosterPresenter, BoosterViewModel>(new BoosterViewModel { BoosterID = 1 });
        Game.World.Loop.Frames(30);
        var pack = Screens.GetPresenterByType<BuyBoosterPresenter>()!.View.BuyBoosterBtns[0];
        Try(Game.World, () =>
        {
            // Set again before each of the three clicks, so that the table's price cannot come
            // back in between.
            pack.SetPackInfo(boosterId: 1, quantity: 1, cashPrice: -1);
            pack.Object.GetBelow<Button>()!.Click();
        }, () => Player.GetBooster(1));
    }

    [Fact]
    public void Coins_of_a_won_battle()
    {
        using var battle = new BattleRun(scene: "Level_5");
        // The coins have to be collected before the victory, because the result screen works out
        // its offer from them.
        battle.World.Scenes.Active.Container.Resolve<PlayerItemReceiver>().AddCoin(50);
        battle.Level.State = LevelState.Victory;
        var screens = battle.World.Project.Resolve<IScreenManager>();
        battle.RunUntil(screens.PresenterIsShowing<ScreenResultOuttroPresenter>);
        var bonus = screens.GetPresenterByType<ScreenResultOuttroPresenter>()!.View.ReceiveBonusBtn;
        battle.Run(2);
        Assert.True(IsPromised());
        Try(battle.World, bonus.Click, battle.Player.GetCoin);
        Assert.False(IsPromised());
        // A second click after the payment must not open another ad.
        bonus.Click();
        battle.Run(1);
        Assert.False(screens.PresenterIsShowing<AdPanelPresenter>());
        // The bonus has to be there for RunAfterKill too, not only in the running player.
        Assert.Equal(battle.Player.GetCoin(), RunAfterKill.See(battle.World, static player => player.GetCoin()));

        bool IsPromised() => bonus.Object.GetAllBelow<Label>().Any(static label => label.Text == "+100");
    }

    [Fact]
    public void A_new_rank_is_told_after_the_ad()
    {
        // Levels are completed until the player leaves rank 1, so that a new rank is waiting to be
        // told when the battle ends.
        using var battle = new BattleRun(static player =>
        {
            while (player.GetPlayerLevel() == 1) player.CompleteLevel(player.GetMaxReachedLevel(), LevelDifficulty.Easy, 111);
        }, "Level_5");
        var screens = battle.World.Project.Resolve<IScreenManager>();
        // Their views are there already, so that no time passes until they open.
        screens.GetScreen<AdPanelPresenter>();
        screens.GetScreen<RankUpNotifyPresenter>();
        battle.RunUntil(() => screens.IsExistPresenter<AdPanelPresenter>() && screens.IsExistPresenter<RankUpNotifyPresenter>());
        battle.World.Scenes.Active.Container.Resolve<PlayerItemReceiver>().AddCoin(50);
        battle.Level.State = LevelState.Victory;
        battle.RunUntil(screens.PresenterIsShowing<ScreenResultOuttroPresenter>);
        screens.GetPresenterByType<ScreenResultOuttroPresenter>()!.View.ReceiveBonusBtn.Click();
        // The notice has to come between 3.5 and 5.5 seconds after the click: not while the ad is
        // still on, but soon after it.
        battle.Run(3.5f);
        Assert.False(IsTold());
        battle.RunUntil(IsTold, 2);

        // The presenter exists from the start here, so only its text shows that the notice was
        // given.
        bool IsTold() => screens.GetPresenterByType<RankUpNotifyPresenter>()!.View.TmpConfirm.Text == ScriptLocalization.confirm;
    }

    [Fact]
    public void Other_faces_to_ride_along()
    {
        using var battle = new BattleRun();
        battle.Level.RescuePOW(0, default);
        var screens = battle.World.Project.Resolve<IScreenManager>();
        battle.RunUntil(screens.PresenterIsShowing<UIPopUpSelectMinionPresenter>);
        var popup = screens.GetPresenterByType<UIPopUpSelectMinionPresenter>()!;
        // Waits for the opening transition, so that the first tap does not fall into it.
        battle.RunUntil(() => !popup.InTransition);
        // The button turns grey once the new faces were paid for. The cast cuts off fractions, so
        // it has to be fully grey to count as 1.
        Try(battle.World, popup.View.ReRollBtn.Click, () => (int)popup.View.ReRollBtn.Rect.Grey);
    }

    void Try<T>(Action<T> tap, Func<int> count) where T : class, IScreenPresenter
    {
        OpenHome();
        Screens.OpenScreen<T>();
        Game.World.Loop.Frames(30);
        Try(Game.World, () => tap(Screens.GetPresenterByType<T>()!), count);
    }

    /// <param name="count">More once the player has what he was promised.</param>
    static void Try(World world, Action tap, Func<int> count)
    {
        // The cast gives access to `IsReady`, with which the test decides whether an ad can be
        // had.
        var ads = (PanelAds)world.Project.Resolve<IAdvertisement>();
        var screens = world.Project.Resolve<IScreenManager>();
        int before = count();
        ads.IsReady = false;
        tap();
        world.Loop.Frames(10);
        Assert.False(screens.PresenterIsShowing<AdPanelPresenter>());
        ads.IsReady = true;
        Watch(toTheEnd: false);
        // Closing early must pay nothing and must leave the offer usable, since the next trial
        // taps the same button.
        Assert.Equal(before, count());
        Watch(toTheEnd: true);
        Assert.True(count() > before);

        void Watch(bool toTheEnd)
        {
            tap();
            world.Loop.Frames(30);
            Assert.True(screens.PresenterIsShowing<AdPanelPresenter>());
            if (!toTheEnd) screens.GetPresenterByType<AdPanelPresenter>()!.View.CloseButton.Click();
            // Waits for the panel to go, whether closed or played out. The limit of 400 frames
            // keeps a stuck ad from hanging the test; the 10 frames after it leave time for the
            // reward to arrive.
            for (int i = 0; i < 400 && screens.PresenterIsShowing<AdPanelPresenter>(); i++) world.Loop.Frames(1);
            world.Loop.Frames(10);
        }
    }
}
