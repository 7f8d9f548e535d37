using System.Text.Json.Nodes;
using Drellix.GameServer;

namespace Drellix.Game.Tests.Net;

/// <summary>The game and a server that runs beside it, with a real connection between them.</summary>
public sealed class GameServerTests : StartWorld, IAsyncLifetime
{
    /// <summary>Milliseconds.</summary>
    const long LongestStep = 10;

    GameServer.GameServer _server = null!;

    UserRecord Record => World.Project.Resolve<UserRecord>();

    UserRecordManager Player => World.Project.Resolve<UserRecordManager>();

    NetworkMessageManager Network => World.Project.Resolve<NetworkMessageManager>();

    RecordCopy Copy => _server.Realm.Players[0].Copy;

    public async ValueTask InitializeAsync()
    {
        _server = await GameServer.GameServer.Start();
        World.Project.BindInstance(new ServerSettings { Address = _server.Address });
    }

    public ValueTask DisposeAsync()
    {
        Dispose();
        return _server.DisposeAsync();
    }

    [Fact]
    public void A_new_player_is_registered_and_every_change_follows()
    {
        Start();
        Player.AddCoin(70, "test");
        Player.AddFuel(2.5f, "test");
        Player.AddBooster(2, 3, "test");
        Player.SetCompleteStep(4);
        Player.SetLastBoughtEnergyTimestamp(1000);
        Settle();
        Assert.True(JsonNode.DeepEquals(JsonNode.Parse(Json.Write(new NetworkUserRecord().FetchLocal(Record))), Copy.Record), $"{Copy.Record}");
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void What_changes_while_the_line_is_down_reaches_the_server_with_the_next_one(bool restarts)
    {
        Start();
        Player.AddCoin(1, "before");
        Settle();
        if (restarts) _server.Realm.ForgetSessions();
        DropLine();
        Player.AddCoin(2, "meanwhile");
        Until(() => Network is { Connected: true, IsLoggedIn: true });
        Player.AddCoin(4, "after");
        Settle();
        Assert.Equal(Player.GetCoin(), (int)Copy.Record!["d"]!["r1"]!["g"]!);
        Assert.Equal(2, _server.Realm.Received.Count(name => name == "c0.12"));
    }

    /// <summary>Nor does the server's copy then seem newer than what is earned while the line is down.</summary>
    [Fact]
    public void Looks_at_the_rankings_make_no_copy_newer()
    {
        Start();
        long before = Record.Other.Sequence;
        for (int i = 0; i < 5; i++) Network.SendNWUpdateAchievementPoint();
        Until(() => _server.Realm.Received.Count(static name => name == "c8.5") == 5);
        Settle();
        Assert.Equal(before, Copy.Sequence);
        DropLine();
        Player.AddCoin(70, "test");
        Settle();
        Assert.Equal(370, Player.GetCoin());
    }

    /// <summary>New tasks make no copy newer, although the server hears of them and counts them.</summary>
    [Fact]
    public void What_only_the_server_has_saved_comes_back_after_a_crash()
    {
        Start();
        Player.CheckDailyRefreshRemote(null);
        Until(() => _server.Realm.Received.Contains("c8.4"));
        Settle();
        var saved = Json.Copy(Record);
        Player.CheckMonthlyLogin();
        Player.AddCash(100, "test");
        Until(() => _server.Realm.Received.Contains("c2.2"));

        var claimed = (Player.GetCash(), 1);
        (Record.Data, Record.Other) = (saved.Data, saved.Other);
        // As in a new run, in which nothing was done yet.
        World.Project.Resolve<TwoCopies>().Meet();
        SceneDirector.SetCurrentScene(SceneNames.Loading);
        Start();
        Assert.Equal(claimed, (Player.GetCash(), Player.GetMonthlyLoginReward().RewardTimes));
    }

    [Fact]
    public void A_server_that_has_lost_all_players_gets_this_one_back()
    {
        Start();
        Player.AddCoin(70, "test");
        Settle();
        _server.Realm.ForgetPlayers();
        _server.Drop();
        Until(() => Screens.PresenterIsShowing<SavedStatePresenter>());
        Screens.GetPresenterByType<SavedStatePresenter>()!.View.BtnYes!.Click();
        Settle();
        Assert.Equal(370, (int)Copy.Record!["d"]!["r1"]!["g"]!);
        Assert.Equal((370, _server.Realm.Players[0].Code), (Player.GetCoin(), Record.AuthInfo.Code));
    }

    [Fact]
    public void Who_started_anew_stays_when_he_comes_with_a_device_that_knows_the_old_player()
    {
        Start();
        for (int i = 0; i < 70; i++) Player.AddCoin(1, "test");
        Settle();
        var old = Json.Copy(Record);
        _server.Realm.ForgetPlayers();
        _server.Drop();
        Until(() => Screens.PresenterIsShowing<SavedStatePresenter>());
        Screens.GetPresenterByType<SavedStatePresenter>()!.View.BtnNo!.Click();
        // Home opens, and the scene that ends with that may log in once more. Both would get in the way of the next start.
        Until(() => World.Scenes.Active.Name == SceneNames.Home);
        float moved = World.Time.Now;
        Until(() =>
        {
            if (!Network.IsInStep) moved = World.Time.Now;
            return World.Time.Now > moved + 5;
        });
        Settle();

        (Record.Info, Record.Data, Record.AuthInfo, Record.Other) = (old.Info, old.Data, old.AuthInfo, old.Other);
        SceneDirector.SetCurrentScene(SceneNames.Loading);
        Start();
        Assert.Equal(300, Player.GetCoin());
    }

    [Fact]
    public void An_important_message_arrives_once_however_often_the_line_drops()
    {
        Start();
        for (int i = 0; i < 12; i++)
        {
            Network.SendMessage(new CSUpdateSocialData(null, $"{i}"), important: true);
            if (i % 5 == 1) _server.Drop();
            World.Loop.Frames(10);
            Thread.Sleep(100);
        }
        Until(() => _server.Realm.Received.Count(name => name == "c2.10") >= 12);
        Player.AddCoin(1, "last");
        Settle();
        Assert.Equal(12, _server.Realm.Received.Count(name => name == "c2.10"));
    }

    [Fact]
    public void Rubbish_changes_nothing()
    {
        Start();
        string before = Json.Write(Record);
        var now = TimeUpdater.Now;
        _server.SendRubbish();
        bool isHeard = false;
        World.Project.Signals.Subscribe<NetworkChatSignal>(signal => isHeard |= signal.ChatMessage!.Code == 3);
        _server.Realm.Broadcast("s10.3", new() { ["m"] = new JsonObject { ["c"] = 3 } });
        Until(() => isHeard);
        Assert.Equal(before, Json.Write(Record));
        Assert.InRange(TimeUpdater.Now - now, TimeSpan.Zero, TimeSpan.FromMinutes(1));
        Assert.DoesNotContain(World.Log.Lines, line => line.Text.Length > 1000);
    }

    void Start()
    {
        Open("FakeLoading");
        Until(() => Steps.Texts.Contains("0.6 Begin load blueprint data..."));
        // On a busy machine the connection may come too late for the login of the start, which waits for a moment only.
        Until(() => Network.Connected);
        Network.LeaveStart();
        Settle();
        SceneDirector.SetCurrentScene(SceneNames.Home);
    }

    /// <summary>The next line may else be there before the game has had a frame without one.</summary>
    void DropLine()
    {
        _server.Faults.Refuses = true;
        _server.Drop();
        Until(() => !Network.Connected);
        _server.Faults.Refuses = false;
    }

    /// <summary>Until the server has got everything and said so, also what the game collects for a frame before it sends it.</summary>
    void Settle()
    {
        World.Loop.Frames(2);
        Until(() => _server.Realm.Players is [{ Copy: { } copy }] && copy.Sequence == Record.Other.Sequence && Record.Other.Agreed == copy.Sequence);
    }

    /// <summary>
    /// Time passes as it really does, since the server has its own; only the pauses of the game are short. On a busy machine it
    /// passes slower, so that the game still waits for a busy server.
    /// </summary>
    void Until(Func<bool> condition)
    {
        World.Time.Scale = 20;
        long start = Environment.TickCount64, last = start;
        while (!condition())
        {
            // Somebody is here.
            World.Input.TurnWheel(default);
            Thread.Sleep(5);
            long now = Environment.TickCount64;
            // Whoever starts anew leaves the scene that tells them.
            if (now > start + 300_000)
                Assert.Fail($"Steps: {string.Join(", ", Steps?.Texts ?? [])}; heard: {string.Join(" ", _server.Realm.Received)}");
            World.Loop.Advance(Math.Min(now - last, LongestStep) / 1000f);
            last = now;
        }
    }
}
