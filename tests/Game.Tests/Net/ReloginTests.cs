using Drellix.Game.Tests.UI;

namespace Drellix.Game.Tests.Net;

/// <summary>The server comes back in the middle of the game, and has lost the player: he is asked whether he plays on.</summary>
public sealed class ReloginTests : TownRun
{
    SavedStatePresenter? Question =>
        Game.Get<IScreenManager>().GetPresenterByType<SavedStatePresenter>() is { ScreenStatus: ScreenStatus.Opened } window ? window : null;

    [Fact]
    public void A_question_outlives_its_scene()
    {
        LoseAccount();
        var first = Question;
        Game.Get<SceneDirector>().LoadInnerLoadingScene(SceneNames.Home);
        Until(() => Question is { } next && next != first);
        Question!.View.BtnYes!.Click();
        HearOfChanges();
    }

    [Fact]
    public void Another_device_sends_this_one_away_also_between_two_scenes()
    {
        OpenHome();
        Game.Get<SceneDirector>().LoadInnerLoadingScene(SceneNames.Home);
        Server.Realm.Broadcast("s0.6");
        Until(() => Game.World.Scenes.Active.Name == SceneNames.InnerLoading);
        Until(() => Game.World.Scenes.Active.Name == SceneNames.Home);
        Until(() => Game.Get<IScreenManager>().PresenterIsShowing<CWQuitOnDisconnectPresenter>());
    }

    /// <summary>He goes on elsewhere without it, so back here he has to be asked.</summary>
    [Fact]
    public void Who_is_sent_away_takes_no_later_word_for_knowledge_of_his_last_deed()
    {
        OpenHome();
        var counts = Game.Get<UserRecord>().Other;
        Until(() => Network.IsInStep);
        Player.AddCoin(1, "test");
        Until(() => Server.Realm.Players[0].Copy.Sequence == counts.Sequence && counts.Agreed == counts.Sequence);
        Server.Realm.Broadcast("s0.6");
        Player.AddCoin(1, "test");
        Until(() => Game.Get<IScreenManager>().PresenterIsShowing<CWQuitOnDisconnectPresenter>());
        // A login that was under way changes nothing of that.
        Network.SendWhole();
        Game.World.Loop.Frames(20);
        Assert.True(counts.Agreed < counts.Sequence);
    }

    /// <summary>Without its word it may not have his last deed, and then he has to be asked when he comes back from another device.</summary>
    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void The_end_of_the_program_waits_a_moment_for_the_server(bool isMute)
    {
        OpenHome();
        var (counts, copy) = (Game.Get<UserRecord>().Other, Server.Realm.Players[0].Copy);
        Until(() => KnowsAll(copy));
        Server.Faults.IsMute = isMute;
        Player.AddCoin(1, "test");
        Game.World.Quit();
        float start = Game.World.Time.RealNow;
        Until(() => Game.World.IsQuitting);
        Assert.InRange(Game.World.Time.RealNow - start, isMute ? 1.9f : 0, 2.2f);
        Assert.Equal(isMute, counts.Agreed < counts.Sequence);
        Assert.Equal(Player.GetCoin(), (int)copy.Record!["d"]!["r1"]!["g"]!);
    }

    /// <summary>
    /// Nor does the device that was left alone log in before somebody touches it: that would end the game on the one on which he plays.
    /// </summary>
    [Fact]
    public void A_week_on_a_device_that_was_left_alone_undoes_nothing()
    {
        OpenHome();
        SceneDirector.SetCurrentScene(SceneNames.Home);
        Player.MinusEnergy(Player.GetEnergy(), "test");
        var copy = Server.Realm.Players[0].Copy;
        Until(() => KnowsAll(copy));
        Server.Faults.Refuses = true;
        Server.Drop();
        Until(() => !Network.Connected);
        copy.Record!["d"]!["r1"]!["g"] = 7777;
        copy.Record["o"]!["s"] = copy.Sequence += Elsewhere;
        Game.World.Loop.Advance(2);
        Game.Get<TimeUpdater>().Skip(TimeSpan.FromDays(7));
        for (int second = 0; second < 70; second++) Game.World.Loop.Advance(1);
        Assert.Equal(100, Player.GetEnergy());
        int logins = Server.Realm.Received.Count(static name => name == "c0.12");
        Server.Faults.Refuses = false;
        // The connection comes in its own time. Ten seconds later a login would have left.
        for (int left = 100; left > 0; left -= Network.Connected ? 1 : 0)
        {
            Thread.Sleep(10);
            Game.World.Loop.Advance(0.1f);
        }
        Assert.Equal((true, logins), (Network.Connected, Server.Realm.Received.Count(static name => name == "c0.12")));
        // From now on somebody is here.
        Until(() => Player.GetCoin() == 7777);
    }

    /// <summary>The newer copy would else take the place of what he has just done, without a word.</summary>
    [Fact]
    public void Who_does_something_while_a_newer_copy_is_on_its_way_is_asked()
    {
        OpenHome();
        SceneDirector.SetCurrentScene(SceneNames.Home);
        var copy = Server.Realm.Players[0].Copy;
        Until(() => KnowsAll(copy));
        copy.Record!["o"]!["s"] = copy.Sequence += Elsewhere;
        Server.Faults.Delay = 300;
        Server.Realm.Broadcast("s0.8");
        Until(() => Server.Realm.Received.Contains("c1.1"));
        Player.AddCoin(1, "test");
        Until(() => Game.Get<IScreenManager>().PresenterIsShowing<PopUpSelectDataPresenter>());
    }

    /// <summary>The energy of the night must not make the copy here the newer one.</summary>
    [Fact]
    public void What_was_done_elsewhere_while_the_machine_slept_stays()
    {
        OpenHome();
        SceneDirector.SetCurrentScene(SceneNames.Home);
        Player.MinusEnergy(Player.GetEnergy(), "test");
        var copy = Server.Realm.Players[0].Copy;
        Until(() => KnowsAll(copy));
        Server.Drop();
        copy.Record!["d"]!["r1"]!["g"] = 7777;
        copy.Record["o"]!["s"] = copy.Sequence += Elsewhere;
        Game.World.Loop.Advance(0.1f, 8 * 3600);
        Until(() => Player.GetCoin() == 7777);
    }

    /// <summary>The last change from here reached the server, but the game did not hear of that. Nobody has played elsewhere.</summary>
    [Fact]
    public void A_change_under_way_when_the_line_ended_leads_to_no_question()
    {
        OpenHome();
        SceneDirector.SetCurrentScene(SceneNames.Home);
        var copy = Server.Realm.Players[0].Copy;
        Until(() => KnowsAll(copy));
        Server.Faults.IsMute = true;
        Player.AddCoin(1, "test");
        Until(() => copy.Sequence == Game.Get<UserRecord>().Other.Sequence);
        Server.Faults.Refuses = true;
        Server.Drop();
        Until(() => !Network.Connected);
        Server.Faults.IsMute = false;
        Player.AddCoin(1, "test");
        Server.Faults.Refuses = false;
        Until(() => (int?)copy.Record!["d"]!["r1"]!["g"] == Player.GetCoin());
    }

    /// <summary>Else few changes elsewhere would look older than many from here that have got lost on the way.</summary>
    [Fact]
    public void The_first_change_after_a_meeting_counts_more_than_can_get_lost()
    {
        OpenHome();
        SceneDirector.SetCurrentScene(SceneNames.Home);
        var copy = Server.Realm.Players[0].Copy;
        Until(() => Network.IsInStep && copy.Base is not null);
        long before = copy.Sequence;
        Server.Drop();
        Until(() => !Network.IsInStep);
        Until(() => Network.IsInStep);
        Player.AddCoin(1, "test");
        Until(() => copy.Sequence > before + Elsewhere / 2);
    }

    [Fact]
    public void Who_cannot_begin_anew_plays_on()
    {
        LoseAccount();
        // No backup can be made.
        Directory.CreateDirectory(Game.World.Folder["game_state.backup"]);
        Player.AddCoin(5000, "test");
        Question!.View.BtnNo!.Click();
        HearOfChanges();
        Assert.True(Player.GetCoin() > 5000);
    }

    [Fact]
    public void Who_begins_anew_while_the_server_says_nothing_gets_his_number_later()
    {
        LoseAccount();
        Server.Faults.IsMute = true;
        Question!.View.BtnNo!.Click();
        Until(() => Game.World.Scenes.Active.Name == SceneNames.InnerLoading);
        Server.Faults.IsMute = false;
        HearOfChanges();
        Assert.Equal(Server.Realm.Players[0].Code, Player.GetUserCode());
    }

    void LoseAccount()
    {
        OpenHome();
        SceneDirector.SetCurrentScene(SceneNames.Home);
        Until(() => Server.Realm.Players[0].Copy.Base is not null);
        Server.Realm.ForgetPlayers();
        Server.Drop();
        Until(() => Question is not null);
    }

    void HearOfChanges()
    {
        Until(() => Server.Realm.Players is [{ Copy.Base: not null }]);
        Player.AddCoin(1, "test");
        Until(() => (int?)Server.Realm.Players[0].Copy.Record!["d"]!["r1"]!["g"] == Player.GetCoin());
    }
}
