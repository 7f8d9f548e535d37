/*
 * Checks windows in which the player buys, claims, rates or chooses something, and what outlasts
 * them. Many tests open a window, close it and open it again, because a window seen before has to
 * follow changes as well as a new one. Open and Pay let a few frames run after each step, so that
 * the view is up to date when it is read or tapped again.
 */
namespace Drellix.Game.Tests.UI.Home;

public sealed class OptionTests : HomeRun
{
    IScreenManager Screens => Game.Get<IScreenManager>();

    [Fact]
    public void Energy_gets_dearer_with_each_refill_until_the_day_has_no_more()
    {
        OpenHome();
        var table = Game.Get<EnergyRefillBlueprint>();
        // Plenty for every refill, so that the last taps fail because of the day's limit and not
        // for lack of cash.
        Player.AddCash(10_000, "test");
        var view = Open<RefillGasPresenter>().View;
        int energy = Player.GetEnergy(), cash = Player.GetCash();
        var paid = new List<int>();
        // Taps twice more than the day allows. With a limit of 3, the list of payments would be
        // the first three prices followed by 0 and 0.
        for (int i = 0; i < table.MaxFillPerDay + 2; i++)
        {
            Pay(view);
            paid.Add(cash - Player.GetCash());
            cash = Player.GetCash();
        }
        Assert.Equal([.. table[0].PriceByCashes.Take(table.MaxFillPerDay), 0, 0], paid);
        Assert.Equal(energy + table.MaxFillPerDay * table.GetAmount(), Player.GetEnergy());
    }

    [Fact]
    public void A_window_opened_anew_follows_a_new_day()
    {
        OpenHome();
        Player.AddCash(10_000, "test");
        // Opened and closed once beforehand, so that the window under test is one that has been
        // used before.
        Open<RefillGasPresenter>().CloseView();
        var view = Open<RefillGasPresenter>().View;
        while (Player.GetEnergyBuyTimesLeft() > 0) Pay(view);
        Assert.True(view.BtnCash.IsOff);
        // The day changes while the window is open. The button has to come back without another
        // opening.
        Game.SkipDays(1);
        Assert.False(view.BtnCash.IsOff);
    }

    [Fact]
    public void Midnight_brings_the_next_day_of_the_attendance_pack()
    {
        OpenHome();
        Player.BuyAttendancePack(TimeUtils.GetCurrentTimestampInSeconds());
        // Day 0 is claimed, so day 1 is the next. It is not chosen yet, and the dot at home is
        // dark until midnight has passed.
        Player.AddAttendanceCheck(0);
        Open<CheckAttendancePresenter>().CloseView();
        var tomorrow = Open<CheckAttendancePresenter>().View.AttendanceDayBtns[1].Object.GetBelow<Button>()!;
        var dot = Game.World.Scenes.FindFirst<HomePanelView>()!.NotifyAttendance!.Object;
        Assert.Equal((false, false), (tomorrow.Chosen, dot.IsSwitchedOn));
        Game.SkipDays(1);
        Assert.Equal((true, true), (tomorrow.Chosen, dot.IsSwitchedOn));

        // It still calls after a battle.
        OpenHome();
        Assert.True(Game.World.Scenes.FindFirst<HomePanelView>()!.NotifyAttendance!.Object.IsSwitchedOn);
    }

    [Fact]
    public void A_package_opened_anew_shows_what_was_bought()
    {
        OpenHome();
        OpenPackage();
        Screens.GetPresenterByType<PackageBasePresenter>()!.CloseView();
        OpenPackage();
        Signals.Fire(new BuyBaseExpansionPackSignal { resources = [new ResourceRecord(ResourceType.Coin, 0, 5)] });
        Game.World.Loop.Frames(3);
        // The window may be missing altogether, and then the comparison with null fails with a
        // clear message.
        Assert.Equal(ScreenStatus.Opened, Screens.GetPresenterByType<PackageResultPresenter>()?.ScreenStatus);
    }

    [Fact]
    public void Only_five_stars_are_worth_cash()
    {
        OpenHome();
        int cash = Player.GetCash();
        var view = Open<RatingPresenter>().View;
        // Index 2 is the third star, so this rating earns nothing.
        view.Stars[2].Button.Click();
        view.RateBtn.Click();
        Assert.Equal(cash, Player.GetCash());

        Open<RatingPresenter>();
        // No star is tapped this time. The window has forgotten the three stars and starts again
        // with five, which are worth 50 cash.
        view.RateBtn.Click();
        Assert.Equal(cash + 50, Player.GetCash());
        Assert.True(Game.Get<GameSettings>().IsRated);
        Assert.Equal("", Game.Errors);
    }

    [Fact]
    public void Another_language_shows_at_once_and_stays()
    {
        OpenHome();
        var view = Open<UILanguageSelectPresenter>().View;
        view.LanguageBtns[5].Button.Click();
        Assert.Equal("Einstellungen", LocalizationManager.GetTranslation("settings"));
        // This one is put together by code.
        Assert.StartsWith("Aschestraße", Game.World.Scenes.FindFirst<HomePanelView>()!.TxtChapter!.Text);
        // Puts the texts back to English behind the manager's back, so that Restore can only get
        // "de" from the choice that was kept.
        Game.World.Texts.Language = "en";
        LocalizationManager.Restore(Game.World);
        Assert.Equal("de", LocalizationManager.CurrentLanguageCode);
    }

    /// <summary>
    /// The encoding after the dot plays no part, and a region without texts of its own falls back
    /// to its language: "de_AT.UTF-8" gives "de". Chinese is told apart by TW or Hant, and an empty
    /// or unknown locale gives "en".
    /// </summary>
    [Theory]
    [InlineData("", "en")]
    [InlineData("de_AT.UTF-8", "de")]
    [InlineData("sv_SE", "en")]
    [InlineData("zh_CN.UTF-8", "zh")]
    [InlineData("zh_TW.UTF-8", "zh-TW")]
    [InlineData("zh_Hant_MO", "zh-TW")]
    public void A_new_player_reads_the_language_of_his_system(string locale, string expected) =>
        Assert.Equal(expected, LocalizationManager.LanguageOf(locale, ["de", "en", "zh", "zh-TW"]));

    void OpenPackage()
    {
        Screens.OpenScreen<PackageBasePresenter, BasePackageModel>(new BasePackageModel());
        Game.World.Loop.Frames(3);
    }

    /// <summary>
    /// The opening is not waited for. Three frames are given to it, after which the presenter is
    /// fetched by its type.
    /// </summary>
    T Open<T>() where T : class, IScreenPresenter
    {
        Screens.OpenScreen<T>();
        Game.World.Loop.Frames(3);
        return Screens.GetPresenterByType<T>()!;
    }

    /// <summary>The next price is seen before the next tap.</summary>
    void Pay(RefillGasView view)
    {
        view.BtnCash.Click();
        Game.World.Loop.Frames(12);
    }
}
