/*
 * Follows the tickets of one mission from the fight button to the start of the trip. OpenMission
 * prepares a player who may enter, SpendAll takes away the free ways to pay and the cash, and the
 * tests then click the fight button and read tickets, cash and the tracker. Two tests also compare
 * these numbers with what RunAfterKill sees, so a payment must be stored by the time the trip
 * begins.
 */
using Drellix.Game.Tests.PlayerData;

namespace Drellix.Game.Tests.UI.Battle;

public sealed class MissionTicketTests : HomeRun
{
    const int Timed = 2;

    IScreenManager Screens => Game.Get<IScreenManager>();

    [Fact]
    public void A_trip_costs_one_ticket_and_is_written_down_before_it_begins()
    {
        OpenMission();
        Assert.Equal(3, Player.GetMissionTicketsRemaining(Timed));
        var fight = Screens.GetPresenterByType<UIMissionInfoPresenter>()!.View.BtnFight;
        fight.Click();
        // The second click comes with no frame in between and must not take another ticket: 3
        // become 2, not 1.
        fight.Click();
        Assert.Equal(2, Player.GetMissionTicketsRemaining(Timed));
        Assert.True(Game.Get<GameClientTracker>().IsInMission);
        Assert.Equal(2, RunAfterKill.See(Game.World, static player => player.GetMissionTicketsRemaining(Timed)));
    }

    [Fact]
    public void Without_tickets_the_price_is_taken_once_and_only_from_who_has_it()
    {
        OpenMission();
        SpendAll();
        var fight = Screens.GetPresenterByType<UIMissionInfoPresenter>()!.View.BtnFight;
        fight.Click();
        // With no ticket, no ad and no cash the click must not start the trip; the next click,
        // with cash, has to work on the same window.
        Assert.False(Game.Get<GameClientTracker>().IsInMission);
        Player.AddCash(250, "test");
        fight.Click();
        Assert.True(Game.Get<GameClientTracker>().IsInMission);
        // A trip costs 200 here: 250 leave 50. The ticket bought is used at once, so 0 remain.
        Assert.Equal((50, 0), (Player.GetCash(), Player.GetMissionTicketsRemaining(Timed)));
        Assert.Equal((50, 0), RunAfterKill.See(Game.World, static player => (player.GetCash(), player.GetMissionTicketsRemaining(Timed))));
        // The trip has used what was paid for it, and nothing of the next purchase.
        Player.AddMissionTicketWithCash(Timed);
        Assert.Equal(1, Player.GetMissionTicketsRemaining(Timed));
    }

    /// <summary>Whatever was used up the day before.</summary>
    [Fact]
    public void The_first_trip_of_a_day_takes_a_ticket_of_that_day()
    {
        OpenMission();
        SpendAll();
        Player.AddCash(250, "test");
        // Moves the last view back by 86,400 seconds, one whole day, so the click itself has to
        // notice the new day before it looks for a payment.
        Game.Get<UserRecord>().Data.Mission.LastViewTimestamp -= 24 * 3600;
        Screens.GetPresenterByType<UIMissionInfoPresenter>()!.View.BtnFight.Click();
        // Three new tickets less the one for this trip leave 2, and the 250 cash stays untouched.
        Assert.Equal((250, 2), (Player.GetCash(), Player.GetMissionTicketsRemaining(Timed)));
    }

    [Fact]
    public void Who_lacks_the_cash_for_a_trip_is_led_to_more_of_it()
    {
        OpenMission();
        SpendAll();
        Screens.GetPresenterByType<UIMissionInfoPresenter>()!.View.BtnFight.Click();
        Game.RunUntil(() => Screens.PresenterIsShowing<NEMCWPresenter>());
        Screens.GetPresenterByType<NEMCWPresenter>()!.View.BtnYes!.Click();
        Game.RunUntil(() => Screens.PresenterIsShowing<ShopGemPresenter>());
    }

    [Fact]
    public void An_ad_pays_for_the_stage_that_was_chosen()
    {
        // With stage 0 won there are two stages to choose from. The test picks the first one by
        // hand, and the trip must still be for stage 0 after the ad.
        OpenMission(won: 1);
        // Only the tickets of the day go; the ad is left unused, so the fight button can still be
        // paid with it.
        for (int i = 0; i < 3; i++) Player.MinusMissionTicket(Timed);
        var view = Screens.GetPresenterByType<UIMissionInfoPresenter>()!.View;
        view.Levels.Object.GetAllBelow<LevelItemView>()[0].Object.GetBelow<Toggle>()!.Click();
        view.BtnFight.Click();
        Game.RunUntil(() => Game.Get<GameClientTracker>().IsInMission);
        Assert.Equal(0, Game.Get<GameClientTracker>().CurrentLevelMission);
    }

    /// <summary>The tickets of the day, the ad and the cash.</summary>
    void SpendAll()
    {
        for (int i = 0; i < 3; i++) Player.MinusMissionTicket(Timed);
        Player.AddMissionTicketWithAds(Timed);
        Player.MinusMissionTicket(Timed);
        Player.MinusCash(Player.GetCash(), "test");
    }

    /// <param name="won">Stages.</param>
    void OpenMission(int won = 0)
    {
        while (!Player.IsOpen(Feature.Missions)) Player.CompleteLevel(Player.GetMaxReachedLevel(), LevelDifficulty.Easy, 111);
        // Or home would celebrate it, above the mission.
        Player.RefreshPromotedLevel();
        OpenHome();
        // Marks today as seen before a test spends anything; otherwise a change of day could hand
        // the tickets out again.
        Player.UpdateMissionLastViewTimestamp();
        for (int stage = 0; stage < won; stage++) Player.CompleteMissionLevel(Timed, stage, 111, 0);
        Game.WaitFor(Screens.OpenScreen<UIMissionInfoPresenter, MissionLevelInfoModel>(new MissionLevelInfoModel { missionType = Timed }));
        Game.World.Loop.Frames(5);
    }
}
