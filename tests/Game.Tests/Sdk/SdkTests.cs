/*
 * Runs the game's reporting against a collector server in the same process and checks what
 * arrives, what stays on the disk and what is never sent. Start builds a world over one temporary
 * folder, and Restart quits it and builds the next, so saved data and the hand-set clock carry
 * over between runs. Until advances the loop until something has happened; Run advances it for a
 * fixed game time, mostly to show that nothing more happens. Told is the collector's list without
 * repeats.
 */
using System.Diagnostics;
using System.Text.Json.Nodes;

namespace Drellix.Game.Tests.Sdk;

/// <summary>A game beside a collector, from its start to its end and to the next start.</summary>
public sealed class SdkTests : IDisposable
{
    readonly PlayerFolder _folder = new(Directory.CreateTempSubdirectory("drellix").FullName);
    readonly FixedClock _clock = new();
    /// <summary>
    /// Task.Run keeps the start off the synchronization context of the test, so that blocking on
    /// Result cannot wait for itself.
    /// </summary>
    readonly GameServer.GameServer _server = Task.Run(() => GameServer.GameServer.Start()).Result;
    World _world;

    /// <summary>One that was on its way at the end of a run may come again, with the same number.</summary>
    (string Page, JsonObject Message)[] Told => [.. _server.Collector.Messages.DistinctBy(told => (told.Page, (int?)told.Message["apiId"]))];

    /// <summary>A world belongs to the thread of its test.</summary>
    public SdkTests() => Start();

    /// <summary>
    /// Some tests have disposed of the world already, so World.Dispose has to bear a second call.
    /// The folder goes last, when neither the world nor the server is running any more.
    /// </summary>
    public void Dispose()
    {
        _world.Dispose();
        _server.DisposeAsync().AsTask().Wait();
        Directory.Delete(_folder.Path, recursive: true);
    }

    /// <summary>
    /// The three gains of 10, 5 and 2 must arrive as one message of 17. The spending that follows
    /// is of another flow and item type, and its arrival is the sign that the gains can be counted.
    /// </summary>
    [Fact]
    public void A_shower_of_coins_is_one_message()
    {
        foreach (int amount in (ReadOnlySpan<int>)[10, 5, 2]) Get<IClientLog>().LogResource(FlowType.Source, "chest", "lid", "Coin", amount);
        Get<IClientLog>().LogResource(FlowType.Sink, "shop", "drone", "Coin", 7);
        Until(() => Told.Any(told => (string?)told.Message["itemType"] == "shop"));
        var gained = Assert.Single(Told, told => (string?)told.Message["itemType"] == "chest").Message;
        Assert.Equal((17, "Source", "lid"), ((int)gained["amount"]!, (string)gained["flowType"]!, (string)gained["itemId"]!));
    }

    /// <summary>
    /// Waiting for the word on the disk before the world is disposed of is what makes this a test
    /// of the saved copy: the next run can learn of the step only from the file.
    /// </summary>
    [Fact]
    public void What_a_broken_collector_does_not_take_arrives_after_the_next_start()
    {
        Until(() => Told.Length > 0);
        _server.Collector.IsBroken = true;
        Get<IClientLog>().LogFunnel("road", 3, "first_step", 0);
        Until(() => IsKept("first_step"));
        // The game is killed: it saves nothing on its way out.
        _world.Dispose();
        _server.Collector.IsBroken = false;
        Start();
        Until(() => Told.Any(told => told.Page == "/funnel-log"));
        var step = Told.First(told => told.Page == "/funnel-log").Message;
        Assert.Equal(("first_step", "2026-12-24", 3), ((string)step["action"]!, (string)step["funnelDay"]!, (int)step["level"]!));
    }

    [Fact]
    public void Whoever_comes_next_in_the_folder_meets_no_writer()
    {
        var data = Get<ZData>();
        data.SaveData();
        // About 16.8 million characters make the write long enough to be still running when the
        // world is disposed of. The file is then read without waiting, so Dispose has to return
        // only after the write has ended.
        data.Save("much", new string('x', 1 << 24));
        data.SaveSoon();
        _world.Dispose();
        Assert.True(IsKept("much"));
    }

    /// <summary>
    /// The starts fall on the 24th at 12:00 and 13:00 and on the 25th at 13:00. The second adds no
    /// message, and the third reports day 1 but still carries the date of the first day.
    /// </summary>
    [Fact]
    public void A_day_is_told_once_and_counted_from_the_first()
    {
        foreach (int hours in (ReadOnlySpan<int>)[0, 1, 24])
        {
            _clock.Now += TimeSpan.FromHours(hours);
            Restart();
            Until(() => Get<ZomedaMain>().InitComplete);
            Run(1);
        }
        Until(() => Told.Count(told => told.Page == "/retention-log") == 2);
        // Six more seconds give a surplus message time to arrive before the list is compared.
        Run(6);
        Assert.Equal([(0, "2026-12-24"), (1, "2026-12-24")], Told.Where(told => told.Page == "/retention-log")
            .Select(told => ((int)told.Message["day"]!, (string)told.Message["localDate"]!)));
    }

    /// <summary>
    /// The loop does not move the clock, so the session is exactly the 90 seconds added here.
    /// Losing the focus and being paused both come with leaving, yet together they may give only
    /// one message.
    /// </summary>
    [Fact]
    public void Leaving_the_window_tells_how_long_the_game_was_played()
    {
        Until(() => Get<ZomedaMain>().InitComplete);
        _clock.Now += TimeSpan.FromSeconds(90);
        _world.Focus(false);
        _world.Pause(true);
        Until(() => Told.Any(told => told.Page == "/session-log"));
        Run(6);
        var session = Assert.Single(Told, told => told.Page == "/session-log").Message;
        Assert.Equal((90, "USER_TOTAL_TIME"), ((int)session["sessionTime"]!, (string)session["gameMode"]!));
    }

    [Fact]
    public void The_last_session_of_a_run_arrives_before_its_end_and_not_again()
    {
        Until(() => Get<ZomedaMain>().InitComplete && Told.Length > 0);
        Run(1);
        _world.Focus(false);
        Restart();
        Until(() => Get<ZomedaMain>().InitComplete);
        Run(6);
        // The raw list is used because Told would hide a message that was sent twice.
        Assert.Single(_server.Collector.Messages, told => told.Page == "/session-log");
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void Where_the_player_is_to_be_asked_nothing_leaves_before_his_answer(bool isAllowed)
    {
        Until(() => Told.Length > 0);
        _server.Collector.SetValue("ShowConsent", true);
        // The new value reaches the game only through a fresh fetch, hence the restart before
        // anything is logged.
        Restart();
        Until(() => Get<ZomedaMain>().InitComplete);
        int told = Told.Length;
        Get<IClientLog>().LogProperty("colour", "red", 0);
        Run(8);
        // The message must wait on the disk, since it has to outlive the next restart and still be
        // there when the player answers.
        Until(() => IsKept("colour"));
        // He closes the game in place of an answer.
        Restart();
        Until(() => Get<ZomedaMain>().InitComplete);
        Run(8);
        Assert.Equal((true, told), (Get<PlayConsent>().IsAwaited, Told.Length));

        Get<GameSettings>().ChooseSharing(isAllowed);
        if (isAllowed) Until(() => Told.Any(message => (string?)message.Message["pName"] == "colour"));
        else Run(8);
        Assert.Equal(isAllowed, Told.Length > told);
        // The collector's answer comes a little after it has the message.
        Until(() => !IsKept("colour"));
    }

    [Fact]
    public void What_a_battle_tells_carries_its_level()
    {
        // The two AtCurrent calls take level 7 from the tracker, while the plain LogProperty
        // passes its own 0 and must keep it.
        Get<GameClientTracker>().SetCurrentLevel(7, LevelDifficulty.Easy);
        Get<IClientLog>().LogPropertyAtCurrent("class_2", "01", 0);
        Get<IClientLog>().LogExternalResourceAtCurrent(FlowType.Source, "Easy", "Easy", ExternalResourceType.Damage, 90);
        Get<IClientLog>().LogProperty("colour", "red", 0);
        // This query is not run here but anew each time it is enumerated, so Until sees messages
        // that arrive later. Adding ToList would freeze it at the first look and the wait would
        // never end well.
        var levels = new[] { ("pName", "class_2"), ("currency", "Damage"), ("pName", "colour") }
            .Select(wanted => Told.FirstOrDefault(told => (string?)told.Message[wanted.Item1] == wanted.Item2).Message?["level"]?.GetValue<int>());
        Until(() => levels.All(level => level is not null));
        Assert.Equal([7, 7, 0], levels);
    }

    /// <summary>
    /// Both ends belong to the range: "3,10" takes 3 and 10 but not 2 or 11. A reversed pair, a
    /// lone number or text that is no number takes none of the levels tried.
    /// </summary>
    [Theory]
    [InlineData("3,10", "3 10")]
    [InlineData("10,3", "")]
    [InlineData("5,5", "")]
    [InlineData("3", "")]
    [InlineData("a,b", "")]
    [InlineData("-1", "")]
    public void Levels_with_a_bonus_for_an_ad_are_a_range(string range, string levels)
    {
        var values = new DrellixRemoteConfig { LevelsShowAdPowerUp = range };
        Assert.Equal(levels, string.Join(' ', new[] { 0, 2, 3, 10, 11 }.Where(values.IsAvailableToShowAdPowerUp)));
    }

    [Fact]
    public void Values_of_a_test_hold_at_once_and_also_when_the_next_answer_fails()
    {
        _server.Collector.Test = "faster";
        _server.Collector.SetValue("PlayerSpeedMultiplier", "1.2");
        // A text that is no number leaves EnergyPerPlay at 5, but the report below still repeats
        // it as it was received.
        _server.Collector.SetValue("EnergyPerPlay", "many");
        Restart();
        Until(() => Get<ZomedaConfigs>().UpdateFromNet == ExecState.Succeed);
        Assert.Equal((1.2f, 5), (DrellixConfig.RemoteConfig.PlayerSpeedMultiplier, DrellixConfig.RemoteConfig.EnergyPerPlay));
        Get<IClientLog>().LogProperty("colour", "red", 0);
        Until(() => Told.Any(told => told.Page == "/property-log"));
        Assert.Equal("PlayerSpeedMultiplier:1.2_EnergyPerPlay:many", (string?)Told.First(told => told.Page == "/property-log").Message["abTestingValue"]);

        // The second start gets no usable answer, so 1.2 has to hold without one.
        _server.Collector.IsBroken = true;
        Restart();
        Until(() => Get<ZomedaConfigs>().UpdateFromNet == ExecState.Failed);
        Assert.Equal(1.2f, DrellixConfig.RemoteConfig.PlayerSpeedMultiplier);
    }

    [Fact]
    public void Nothing_leaves_before_the_first_values_say_whether_the_player_is_to_be_asked()
    {
        _world.Dispose();
        // Values kept by an earlier run would answer the question of consent, so the data folder
        // must be gone.
        if (Directory.Exists(_folder["data"])) Directory.Delete(_folder["data"], recursive: true);
        // Messages could reach the collector, but the values are asked for at another address.
        // Only the missing values can therefore hold the message back; the later Restart uses the
        // collector for both.
        Start(new SdkSettings { Analytics = _server.CollectorAddress, Config = new Uri("http://localhost:9/") });
        Until(() => Get<ZomedaMain>().InitComplete);
        Get<IClientLog>().LogProperty("colour", "red", 0);
        Run(8);
        Assert.False(HasColour());
        Restart();
        Until(HasColour);

        bool HasColour() => Told.Any(told => (string?)told.Message["pName"] == "colour");
    }

    [Fact]
    public void Without_an_address_nothing_is_kept_and_nothing_waits()
    {
        _world.Dispose();
        // Settings without addresses make the start fail, and the game must then neither store the
        // message nor create the data folder, even on Quit.
        Start(new SdkSettings());
        Run(1);
        Assert.Equal(ExecState.Failed, Get<ZomedaMain>().InitState);
        Get<IClientLog>().LogProperty("colour", "red", 0);
        Run(40);
        _world.Quit();
        Assert.False(Directory.Exists(_folder["data"]));
    }

    /// <summary>
    /// The red message is waiting on the disk when sharing is switched off, and the blue one is
    /// logged afterwards. Neither may be sent, even when the window loses the focus, and the file
    /// may keep no trace of them.
    /// </summary>
    [Fact]
    public void Who_forbids_it_is_not_heard_of_again()
    {
        Until(() => Told.Length > 0);
        _server.Collector.IsBroken = true;
        Get<IClientLog>().LogProperty("colour", "red", 0);
        // So many end a round: from then on nothing is on its way.
        Until(() => _server.Collector.Refusals == 3);
        Get<GameSettings>().SharesPlay = false;
        _server.Collector.IsBroken = false;
        int told = Told.Length;
        Get<IClientLog>().LogProperty("colour", "blue", 0);
        Run(40);
        _world.Focus(false);
        Run(2);
        Assert.Equal(told, Told.Length);
        Assert.DoesNotContain("colour", File.ReadAllText(_folder["data/Sdk/Data.txt"]));
    }

    /// <summary>
    /// Plain http is taken for localhost only, and a bare word is no full address. The lookup gives
    /// the same address whatever name it is asked for.
    /// </summary>
    [Theory]
    [InlineData("https://collector.example/a/", true)]
    [InlineData("http://localhost:9/a", true)]
    [InlineData("http://collector.example/a", false)]
    [InlineData("collector", false)]
    public void Only_what_is_encrypted_leaves_the_machine(string address, bool isTaken) =>
        Assert.Equal(isTaken, SdkSettings.Read(_ => address).HasAny);

    /// <summary>
    /// The attribute tells the compiler that _world is set, which the constructor relies on. Clock
    /// and settings are bound before MakeAtStart, so that what is made there finds them. Without
    /// settings, both addresses are the collector's.
    /// </summary>
    [MemberNotNull(nameof(_world))]
    void Start(SdkSettings? settings = null)
    {
        _world = new World { Folder = new PlayerFolder(_folder.Path) };
        _world.Project.BindInstance<TimeProvider>(_clock);
        _world.Project.BindInstance(settings ?? new SdkSettings { Analytics = _server.CollectorAddress, Config = _server.CollectorAddress });
        _world.Project.Install(new ProjectInstaller());
        _world.Project.MakeAtStart();
        _world.Project.Start();
    }

    void Restart()
    {
        _world.Quit();
        Start();
    }

    /// <summary>
    /// Asks the current world, so an object fetched before a Restart belongs to the run that has
    /// ended.
    /// </summary>
    T Get<T>() where T : class => _world.Project.Resolve<T>();

    /// <summary>A message with this word waits on the disk.</summary>
    bool IsKept(string word)
    {
        string file = _folder["data/Sdk/Data.txt"];
        return File.Exists(file) && File.ReadAllText(file).Contains(word, StringComparison.Ordinal);
    }

    /// <summary>
    /// Run(6) makes 60 steps of 0.1 seconds. The short sleep lets the server and the tasks in the
    /// background keep up; _clock stays where it is.
    /// </summary>
    void Run(int seconds)
    {
        for (int i = 0; i < seconds * 10; i++)
        {
            _world.Loop.Advance(0.1f);
            Thread.Sleep(1);
        }
    }

    /// <summary>
    /// The condition is checked before the first step, so something already true costs no frame.
    /// After 60 real seconds the test fails and lists the pages that did arrive.
    /// </summary>
    void Until(Func<bool> condition)
    {
        for (var watch = Stopwatch.StartNew(); !condition(); _world.Loop.Advance(0.05f))
        {
            Assert.True(watch.Elapsed.TotalSeconds < 60, $"It did not happen; told: {string.Join(" ", Told.Select(told => told.Page))}");
            Thread.Sleep(1);
        }
    }

    sealed class FixedClock : TimeProvider
    {
        public DateTimeOffset Now = new(2026, 12, 24, 12, 0, 0, TimeSpan.Zero);

        /// <summary>
        /// A fixed zone keeps the local dates in the messages the same on any machine.
        /// </summary>
        public override TimeZoneInfo LocalTimeZone => TimeZoneInfo.Utc;

        public override DateTimeOffset GetUtcNow() => Now;
    }
}
