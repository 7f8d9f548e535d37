/*
 * Checks the offers that open by themselves when the player comes home: that they can be silenced,
 * that each visit brings one, and what a locked one says. Progress is set on the player first and
 * the home scene opened after it, because the scene decides what to show from that progress.
 * Screens are then awaited by running frames until they appear.
 */
namespace Drellix.Game.Tests.UI.Shop;

/// <summary>Home in a copy of the game whose store sells something.</summary>
public sealed class RecommendedOfferTests() : HomeRun(withOffers: true)
{
    IScreenManager Screens => Game.Get<IScreenManager>();

    [Fact]
    public void Offers_open_by_themselves_until_the_player_has_had_enough()
    {
        while (Player.GetMaxReachedLevel() < 6) Player.CompleteLevel(Player.GetMaxReachedLevel(), LevelDifficulty.Easy, 111);
        // The promoted level is brought up to date before home opens, as the levels were won
        // outside the scene.
        Player.RefreshPromotedLevel();
        OpenHome();
        Game.RunUntil(() => Screens.PresenterIsShowing<PackageAttendancePresenter>());
        var view = Screens.GetPresenterByType<PackageAttendancePresenter>()!.View;
        Assert.True(view.HideRecommendToggle.Object.IsActive);
        // Ticking the box closes the offer only after a delay of more than 10 frames and at most
        // 60. The second click takes the tick back within it, so the offer must still be there
        // after 60 frames, and only the third click is left to run out.
        view.HideRecommendToggle.Click();
        Game.World.Loop.Frames(10);
        view.HideRecommendToggle.Click();
        Game.World.Loop.Frames(60);
        Assert.True(Screens.PresenterIsShowing<PackageAttendancePresenter>());
        view.HideRecommendToggle.Click();
        Game.World.Loop.Frames(60);
        Assert.False(Screens.PresenterIsShowing<PackageAttendancePresenter>());
        Assert.True(Game.Get<SpecialIAPHandler>().IsTempHideRecommendIAP);
    }

    [Fact]
    public void Offers_come_one_at_a_time_each_time_the_player_comes_home()
    {
        while (Player.GetMaxReachedLevel() < 31) Player.CompleteLevel(Player.GetMaxReachedLevel(), LevelDifficulty.Easy, 111);
        for (int lesson = 0; lesson <= (int)TutorialIndex.SlotSwap; lesson++) Player.SetCompleteStep(lesson);
        Player.RefreshPromotedLevel();
        var seen = new List<string>();
        // The subscription comes before the first visit, so no offer is missed. Screens are
        // recognised by the word Package in their type name.
        Game.Get<SignalBus>().Subscribe<ScreenShowSignal>(signal =>
        {
            if (signal.ScreenPresenter.GetType().Name.Contains("Package")) seen.Add(signal.ScreenPresenter.GetType().Name);
        });
        for (int visit = 1; visit <= 2; visit++)
        {
            OpenHome();
            Game.RunUntil(() => seen.Count == visit);
            Screens.CloseCurrentScreen();
            // The long wait gives a second offer time to open after the first is closed, which
            // would raise the count above one for this visit.
            Game.World.Loop.Frames(120);
            Assert.Equal(visit, seen.Count);
        }
        // The second visit has to bring another offer, not the same one again.
        Assert.Equal(2, seen.Distinct().Count());
    }

    [Fact]
    public void An_offer_that_begins_later_says_after_which_level()
    {
        OpenHome();
        // The offer is opened by hand, since this player has won no levels and it is still locked.
        // Its button is off and names the number of levels to go.
        Screens.OpenScreen<PackageAttendancePresenter, BasePackageModel>(new BasePackageModel());
        Game.RunUntil(() => Screens.PresenterIsShowing<PackageAttendancePresenter>());
        var free = Screens.GetPresenterByType<PackageAttendancePresenter>()!.View.BuyBtn;
        int level = Game.Get<SpecialIAPHandler>().GetLevelsToWin(OfferKind.AttendancePack);
        Assert.True(level > 0 && free.IsOff);
        Assert.Equal(Game.World.Texts.Format("unlock_slot_free", level), free.Text);
    }
}
