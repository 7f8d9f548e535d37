/*
 * Checks how ads fit into a battle in which the player's vehicle was destroyed, and that a reward
 * is paid once. `Lose` brings a battle to the revive popup, `Ask` taps its ad button, and the
 * tests then run the world until the vehicle is back or the level is lost. The limits given to
 * `RunUntil` are part of the checks, as they tell the expected outcome from a later one.
 */
using Drellix.Game.Tests.App;
using Drellix.Game.Tests.Battle;
using Drellix.Game.Tests.PlayerData;

namespace Drellix.Game.Tests.Sdk;

public sealed class AdTests
{
    /// <summary>Seconds; longer than an ad.</summary>
    const float Ad = 5;

    [Fact]
    public void A_lost_vehicle_comes_back_after_an_ad_during_which_the_battle_rests()
    {
        using var battle = Lose();
        Ask(battle);
        battle.RunUntil(() => Screens(battle).PresenterIsShowing<AdPanelPresenter>(), 1);
        // Looks at the time scale every 5 frames for 100 frames, so a battle that moved on during
        // the ad would be noticed.
        for (int i = 0; i < 20; i++)
        {
            battle.World.Loop.Frames(5);
            Assert.Equal(0, battle.World.Time.Scale);
        }
        battle.RunUntil(() => !battle.Squad.Get<PlayerCombat>()!.IsDestroyed(), Ad);
        battle.RunUntil(() => battle.World.Time.Scale == 1, 1);
    }

    [Fact]
    public void Who_closes_the_ad_may_choose_again_in_the_time_that_was_left()
    {
        using var battle = Lose();
        var left = Screens(battle).GetPresenterByType<UIPopupRevivePresenter>()!.View.TxtCountDown;
        // Lets the countdown fall to 3 first. If it were still full, a restart after the ad could
        // not be told from a pause.
        battle.RunUntil(() => left.Text == "3", 3);
        Ask(battle);
        battle.RunUntil(() => Screens(battle).PresenterIsShowing<AdPanelPresenter>(), 1);
        battle.World.Loop.Frames(10);
        Screens(battle).GetPresenterByType<AdPanelPresenter>()!.View.CloseButton.Click();
        battle.World.Loop.Frames(10);
        Assert.True(Screens(battle).PresenterIsShowing<UIPopupRevivePresenter>());
        Assert.Equal("3", left.Text);
        Assert.True(battle.Squad.Get<PlayerCombat>()!.IsDestroyed());
        battle.Run(0.5f);
        // The cash is for the second choice, which shows that the popup still works after the
        // closed ad.
        battle.Player.AddCash(1000, "test");
        Screens(battle).GetPresenterByType<UIPopupRevivePresenter>()!.View.BtnCash.Click();
        battle.RunUntil(() => !battle.Squad.Get<PlayerCombat>()!.IsDestroyed(), 1);
    }

    [Fact]
    public void Without_an_ad_the_choice_stays_open_until_its_time_is_over()
    {
        using var battle = Lose();
        ((PanelAds)battle.World.Project.Resolve<IAdvertisement>()).IsReady = false;
        // No ad can open, so the tap must not use up the choice; the battle is lost only when the
        // countdown has ended.
        Ask(battle);
        battle.World.Loop.Frames(10);
        Assert.True(Screens(battle).PresenterIsShowing<UIPopupRevivePresenter>());
        battle.RunUntil(() => battle.Level.State == LevelState.Defeat, 20);
    }

    [Fact]
    public void Who_gives_up_has_lost_at_once()
    {
        using var battle = Lose();
        battle.Run(0.5f);
        Screens(battle).GetPresenterByType<UIPopupRevivePresenter>()!.View.BtnGiveUp.Click();
        // Half a second is allowed, so that the button and not the countdown brings the defeat.
        battle.RunUntil(() => battle.Level.State == LevelState.Defeat, 0.5f);
    }

    /// <summary>The ad loads for a moment when it opens for the first time.</summary>
    [Fact]
    public void Who_asks_for_an_ad_can_neither_pay_nor_give_up_until_it_is_there()
    {
        using var battle = Lose();
        var popup = Screens(battle).GetPresenterByType<UIPopupRevivePresenter>()!.View;
        // With enough cash in hand, an unchanged balance at the end proves that the tap on the
        // cash button was ignored.
        battle.Player.AddCash(1000, "test");
        int cash = battle.Player.GetCash();
        Ask(battle);
        // Both taps follow without a frame in between, while the ad is still on its way.
        popup.BtnCash.Click();
        popup.BtnGiveUp.Click();
        // One second more than an ad, for the loading.
        battle.RunUntil(() => !battle.Squad.Get<PlayerCombat>()!.IsDestroyed(), Ad + 1);
        Assert.Equal((LevelState.Started, cash), (battle.Level.State, battle.Player.GetCash()));
    }

    [Fact]
    public void Who_turns_to_another_window_during_an_ad_sees_it_from_its_beginning_when_he_is_back()
    {
        using var battle = Lose();
        Ask(battle);
        battle.RunUntil(() => Screens(battle).PresenterIsShowing<AdPanelPresenter>(), 1);
        battle.World.Focus(false);
        // Far longer than an ad and the countdown together need to matter: without focus neither
        // may go on, so the vehicle is still lost and the level still running.
        battle.Run(20);
        Assert.Equal((LevelState.Started, true), (battle.Level.State, battle.Squad.Get<PlayerCombat>()!.IsDestroyed()));
        battle.World.Focus(true);
        // The pause popup is up after the return and has to be closed before the ad can go on.
        Screens(battle).GetPresenterByType<UIPopupPausePresenter>()!.CloseView();
        battle.RunUntil(() => !battle.Squad.Get<PlayerCombat>()!.IsDestroyed(), Ad);
    }

    [Fact]
    public void An_ad_whose_end_is_reported_twice_pays_once_and_for_good()
    {
        using var game = new GameRun();
        // Put in before the tables are loaded, so that the ads come from this double.
        game.World.Project.BindInstance<IAdvertisement>(new StutteringAds());
        game.LoadTables();
        var player = game.Get<UserRecordManager>();
        int coins = player.GetCoin();
        AdsManager.Instance.ShowRewardedAd(() => player.AddCoin(50, "test"), null, 0, LevelDifficulty.Easy, "test");
        Assert.Equal(coins + 50, player.GetCoin());
        // The 50 coins have to be found by RunAfterKill as well, again only once.
        Assert.Equal(coins + 50, RunAfterKill.See(game.World, static after => after.GetCoin()));
    }

    /// <summary>
    /// The damage is large enough to destroy the vehicle at one blow. The caller owns the battle
    /// and has to dispose it.
    /// </summary>
    static BattleRun Lose()
    {
        var battle = new BattleRun(scene: "Level_0");
        battle.Squad.Get<PlayerCombat>()!.TakeDamage(new DamageInfo(1_000_000, 0, WMGunType.Neutral));
        battle.RunUntil(() => Screens(battle).PresenterIsShowing<UIPopupRevivePresenter>(), 5);
        return battle;
    }

    static IScreenManager Screens(BattleRun battle) => battle.World.Project.Resolve<IScreenManager>();

    /// <summary>
    /// Only taps; the caller has to run frames before the ad shows.
    /// </summary>
    static void Ask(BattleRun battle) => Screens(battle).GetPresenterByType<UIPopupRevivePresenter>()!.View.BtnAds.Click();

    /// <summary>
    /// Reports the end of each rewarded ad twice, both times as seen in full and before the call
    /// returns. It is ready without loading, so the load methods have nothing to do.
    /// </summary>
    sealed class StutteringAds : IAdvertisement
    {
        public bool HasService => false;

        public bool IsRewardedVideoReady => true;

        public bool IsInterstitialReady => true;

        public void LoadRewardedVideo()
        {
        }

        public void LoadInterstitial()
        {
        }

        public void ShowRewardedVideo(Action<bool> closed)
        {
            closed(true);
            closed(true);
        }

        public void ShowInterstitial(Action closed) => closed();
    }
}
