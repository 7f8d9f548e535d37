/*
 * Drives the real NetworkMessageManager of an installed project against a scripted server and
 * compares the names of the messages that reach it. A test connects the server or fires the
 * connection signals itself, lays down answers by message name, and lets time go by in Pass. What
 * the manager does on a timer or collects for a frame shows only after such a Pass or a frame.
 * Some tests clear Received or skip its beginning, so that only the messages after a certain step
 * are compared.
 */
namespace Drellix.Game.Tests.Net;

public sealed class NetworkMessageManagerTests : IDisposable
{
    readonly World _world = new();
    readonly ScriptedServer _server = new();
    readonly NetworkMessageManager _manager;

    public NetworkMessageManagerTests()
    {
        _world.Project.Install(new ProjectInstaller());
        _world.Project.MakeAtStart();
        _world.Project.Start();
        _manager = _world.Project.Resolve<NetworkMessageManager>();
    }

    long Sequence => _world.Project.Resolve<UserRecord>().Other.Sequence;

    SignalBus Signals => _world.Project.Signals;

    public void Dispose() => _world.Dispose();

    /// <summary>
    /// Fires the signal alone, without a session, so nothing can be received and the tests that use
    /// it look at the log instead.
    /// </summary>
    void SetServer(bool isConnected) => Signals.Fire(new ServerConnectionChangedSignal { IsConnected = isConnected });

    /// <summary>
    /// Finds logins by the exact text of the log line, so a new wording in the manager would make
    /// this count 0.
    /// </summary>
    int CountLogins() => _world.Log.Lines.Count(line => line.Text == "Network reconnected, start sync");

    [Fact]
    public void A_change_counts_always_and_leaves_only_while_all_is_connected()
    {
        // The first change has no session and the third no internet, so only the second arrives,
        // while the sequence rises with all three.
        SendChange();
        _server.Connect(Signals);
        SendChange();
        Signals.Fire(new InternetConnectionChangedSignal { IsConnected = false });
        SendChange();
        Assert.Equal(["c12.3"], _server.Received);

        void SendChange()
        {
            long before = Sequence;
            _manager.SendSeqMess(new CSUpdateMarked(true));
            Assert.True(Sequence > before);
        }
    }

    /// <summary>It counts what it is told, and may refuse a copy that counts less.</summary>
    [Fact]
    public void What_comes_by_itself_reaches_the_server_with_the_whole_copy_alone()
    {
        // Neither signal gets a message of its own: the list has just the record (c2.03), its base
        // (c4.12) and the explicit change (c12.3).
        _server.Connect(Signals);
        using (Meanwhile.Begin())
        {
            Signals.Fire(new EnergyChangedSignal { ValueChange = 1 });
            Signals.Fire(new UpdateVehicleSlotSignal());
        }
        _world.Loop.Frames(1);
        _manager.SendSeqMess(new CSUpdateMarked(true));
        Assert.Equal(["c2.03", "c4.12", "c12.3"], _server.Received);
    }

    [Theory]
    [InlineData(true, "c12.3 c2.03 c4.12")]
    [InlineData(false, "c2.03 c4.12")]
    public void A_change_that_could_not_leave_goes_along_with_the_next_one_or_follows_by_itself(bool hasNext, string expected)
    {
        // Pass(25) runs beyond the pings at about 13 and 23 seconds, so an answer for them lies
        // ready.
        _server.Answers["c9.0"] = new SCPingTimer();
        _server.Connect(Signals);
        SendChange();
        Signals.Fire(new InternetConnectionChangedSignal { IsConnected = false });
        SendChange();
        _server.Received.Clear();
        // With a next change, that one leaves first and the whole copy follows. Without one, no
        // signal brings the internet back either, and the copy must still leave within the 25
        // seconds.
        if (hasNext)
        {
            Signals.Fire(new InternetConnectionChangedSignal { IsConnected = true });
            SendChange();
        }
        Pass(25);
        Assert.Equal(expected, string.Join(' ', _server.Received));

        void SendChange()
        {
            _manager.SendSeqMess(new CSUpdateMarked(true));
            Pass(0.2f);
        }
    }

    /// <summary>Things of which there are several kinds leave late in the frame.</summary>
    [Fact]
    public void A_change_in_whose_frame_the_line_ends_follows_by_itself()
    {
        var player = _world.Project.Resolve<UserRecordManager>();
        _server.Answers["c9.0"] = new SCPingTimer();
        _server.Connect(Signals);
        // This first change and the Clear get the opening traffic out of the way, so that the list
        // below holds only what the second change causes.
        player.AddMetalAlloy(1, 1, "test");
        Pass(0.2f);
        _server.Received.Clear();
        player.AddMetalAlloy(1, 1, "test");
        // No frame has run since the change, so its own message (c2.21) is still waiting and
        // cannot leave any more. Only the whole copy brings it over.
        Signals.Fire(new InternetConnectionChangedSignal { IsConnected = false });
        Pass(25);
        Assert.Equal(["c2.03", "c4.12"], _server.Received);
    }

    [Fact]
    public void A_request_without_a_session_or_with_a_wrong_answer_fails_once()
    {
        int failures = 0;
        // Fails at once the first time for want of a session, and the second time because c1.0 is
        // answered with an SCGetNewCode where an SCGetSequence is expected. No frame runs in
        // between, so each failure must be reported within the call, and only once.
        void Ask() => _manager.SendMessageWithResponse<SCGetSequence>(new CSGetSequence(), _ => Assert.Fail(), () => failures++);
        Ask();
        Assert.Equal(1, failures);
        _server.Connect(Signals);
        _server.Answers["c1.0"] = new SCGetNewCode();
        Ask();
        Assert.Equal(2, failures);
    }

    [Fact]
    public void The_first_ping_leaves_after_thirteen_seconds_of_game_time_and_its_answer_sets_the_clock()
    {
        SocketClient.SetActiveSession(_server);
        _server.Answers["c9.0"] = new SCPingTimer { ts = 1_900_000_000_000 };
        // Twenty seconds at scale 0 must not count. After that 12.8 seconds are just too few and
        // 13.2 are enough; ten more bring the second ping. The answer is in milliseconds, the
        // clock is read in seconds.
        _world.Time.Scale = 0;
        Pass(20);
        _world.Time.Scale = 1;
        Pass(12.8f);
        Assert.Equal(0, _server.Pings);
        Pass(0.4f);
        Assert.Equal(1, _server.Pings);
        Assert.True(_manager.Connected);
        Assert.InRange(TimeUtils.GetCurrentTimestampInSeconds(), 1_900_000_000, 1_900_000_001);
        Pass(10);
        Assert.Equal(2, _server.Pings);
    }

    /// <summary>It may have been minimised over midnight.</summary>
    [Fact]
    public void The_clock_is_set_as_soon_as_the_program_is_back()
    {
        SocketClient.SetActiveSession(_server);
        _server.Answers["c9.0"] = new SCPingTimer { ts = 1_900_000_000_000 };
        _world.Pause(true);
        Assert.Equal(0, _server.Pings);
        // The clock is checked without a frame in between, so the ping must leave and be answered
        // during the return itself, not at the next turn of the timer.
        _world.Pause(false);
        Assert.InRange(TimeUtils.GetCurrentTimestampInSeconds(), 1_900_000_000, 1_900_000_001);
    }

    [Fact]
    public void After_the_start_a_server_that_comes_back_is_logged_in_to()
    {
        // While the start still runs, a connection that comes causes no login. It is taken away
        // again so that the one after Home is a real change.
        SetServer(true);
        SetServer(false);
        Assert.Equal(0, CountLogins());
        SceneDirector.SetCurrentScene(SceneNames.Home);
        SetServer(true);
        Assert.Equal(1, CountLogins());
    }

    /// <summary>
    /// The rows give connected, logged in, in step, and the logins expected. Without a connection
    /// there is nothing to log in to, and who is in step needs no login; being logged in without
    /// being in step is not enough.
    /// </summary>
    [Theory]
    [InlineData(false, false, false, 0)]
    [InlineData(true, true, true, 0)]
    [InlineData(true, true, false, 1)]
    [InlineData(true, false, false, 1)]
    public void A_connection_too_late_for_the_start_is_logged_in_to_when_it_ends(bool isConnected, bool isLoggedIn, bool isInStep, int logins)
    {
        SetServer(isConnected);
        (_manager.IsLoggedIn, _manager.IsInStep) = (isLoggedIn, isInStep);
        _manager.LeaveStart();
        Assert.Equal(logins, CountLogins());
    }

    /// <summary>It says 0 then, or gives no copy. What another device has brought there would give way to an older one from here.</summary>
    [Fact]
    public void A_server_in_trouble_gets_no_copy()
    {
        _server.Answers["c0.12"] = new SCAuthDevice { Success = true, CodeStatus = SCMessage.Code_Success };
        _server.Answers["c1.0"] = new SCGetSequence { CodeStatus = SCMessage.Code_ServerFail };
        _world.Project.Resolve<UserRecord>().AuthInfo.Code = 5;
        _server.Connect(Signals);
        _manager.LeaveStart();
        Pass(5);
        Assert.Equal(["c0.12", "c1.0"], _server.Received);
        // Now the server counts one more than the game, so the game asks for that copy with c1.1.
        // The answer fails, and so neither a copy nor the change sent afterwards may leave.
        _server.Answers["c1.0"] = new SCGetSequence { CodeStatus = SCMessage.Code_Success, Seq = Sequence + 1 };
        _server.Answers["c1.1"] = new SCGetSelfData { CodeError = SCMessage.Code_ServerFail };
        Pass(12);
        _manager.SendSeqMess(new CSUpdateMarked(true));
        Assert.Equal(["c0.12", "c1.0", "c1.1"], _server.Received.Skip(2));
        // Seq is as unset as in the failed answer at the top; only the status differs, and that
        // alone lets the copy go.
        _server.Answers["c1.0"] = new SCGetSequence { CodeStatus = SCMessage.Code_Success };
        Pass(12);
        Assert.Equal(["c0.12", "c1.0", "c2.03", "c4.12"], _server.Received.Skip(5));
    }

    /// <summary>A server that says so after each login would else never be done with them.</summary>
    [Fact]
    public void News_of_a_newer_copy_that_is_none_change_nothing()
    {
        // The server counts exactly as much as the game. So the forced reload ends with the
        // question c1.0, fetches nothing, and the next change leaves as usual.
        _server.Answers["c1.0"] = new SCGetSequence { CodeStatus = SCMessage.Code_Success, Seq = Sequence };
        _server.Connect(Signals);
        _manager.ForceReloadGame();
        Pass(5);
        _manager.SendSeqMess(new CSUpdateMarked(true));
        Assert.Equal(["c1.0", "c12.3"], _server.Received);
    }

    [Fact]
    public void A_login_without_an_answer_is_tried_again()
    {
        _server.Connect(Signals);
        _manager.LeaveStart();
        Pass(5);
        Assert.Equal(["c0.12"], _server.Received);
        _server.Answers["c0.12"] = new SCAuthDevice { Success = true, CodeStatus = SCMessage.Code_Success };
        Pass(12);
        Assert.True(_manager.IsLoggedIn);
    }

    /// <summary>He pays for something in each frame, also in the one in which the game logs in.</summary>
    [Fact]
    public void A_login_comes_between_no_price_and_what_it_has_paid()
    {
        var player = _world.Project.Resolve<UserRecordManager>();
        _server.Connect(Signals);
        _manager.LeaveStart();
        // Each turn pays a coin (c2.2) and gets alloy (c2.21), until the login is seen. A login
        // that came between the two would leave one c2.2 more than c2.21.
        while (!_server.Received.Contains("c0.12"))
        {
            player.MinusCoin(1, "test");
            player.AddMetalAlloy(1, 1, "test");
            Pass(0.1f);
        }
        Assert.Equal(_server.Received.Count(static name => name == "c2.2"), _server.Received.Count(static name => name == "c2.21"));
    }

    void Pass(float seconds)
    {
        // Goes in steps of a tenth, as timers would see it. The small limit swallows the rounding
        // error of the subtraction, which could otherwise add a step.
        for (float left = seconds; left > 0.001f; left -= 0.1f) _world.Loop.Advance(0.1f);
    }
}
