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
        fight.Click();
        Assert.Equal(2, Player.GetMissionTicketsRemaining(Timed));
        Assert.True(Game.Get<GameClientTracker>().IsInMission);
        Assert.Equal(2, RunAfterKill.See(Game.World, static player => player.GetMissionTicketsRemaining(Timed)));
    }

    [Fact]
    public void Without_tickets_the_price_is_taken_once_and_only_from_who_has_it()
    {
        OpenMission();
        for (int i = 0; i < 3; i++) Player.MinusMissionTicket(Timed);
        Player.AddMissionTicketWithAds(Timed);
        Player.MinusMissionTicket(Timed);
        Player.MinusCash(Player.GetCash(), "test");
        var fight = Screens.GetPresenterByType<UIMissionInfoPresenter>()!.View.BtnFight;
        fight.Click();
        Assert.False(Game.Get<GameClientTracker>().IsInMission);
        Player.AddCash(250, "test");
        fight.Click();
        Assert.True(Game.Get<GameClientTracker>().IsInMission);
        Assert.Equal((50, 0), (Player.GetCash(), Player.GetMissionTicketsRemaining(Timed)));
        Assert.Equal((50, 0), RunAfterKill.See(Game.World, static player => (player.GetCash(), player.GetMissionTicketsRemaining(Timed))));
    }

    void OpenMission()
    {
        while (!Player.IsOpen(Feature.Missions)) Player.CompleteLevel(Player.GetMaxReachedLevel(), LevelDifficulty.Easy, 111);
        OpenHome();
        Player.UpdateMissionLastViewTimestamp();
        Game.WaitFor(Screens.OpenScreen<UIMissionInfoPresenter, MissionLevelInfoModel>(new MissionLevelInfoModel { missionType = Timed }));
        Game.World.Loop.Frames(5);
    }
}
