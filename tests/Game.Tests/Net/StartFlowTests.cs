/*
 * Plays the start of the game against a scripted server and checks what the loading bar shows,
 * which requests the server hears and what is left in the player's record. A test files its
 * answers with Answer, and Start then writes the record, connects the server if asked to, opens
 * the loading scene and runs the loop. The steps come from the StepList of that scene and the
 * requests from the server's Received list, both in the order they happened. Answers must be filed
 * before Start, because the login runs inside it.
 */
namespace Drellix.Game.Tests.Net;

public sealed class StartFlowTests : StartWorld
{
    readonly ScriptedServer _server = new();

    UserRecord Record => World.Project.Resolve<UserRecord>();

    /// <summary>Starts the game until nothing more happens.</summary>
    void Start(int code = 0, long sequence = 1, bool isOnline = true)
    {
        // Room comes first so that both numbers are in the record before FakeLoading opens and the
        // login compares them with the server's.
        Open("Room");
        (Record.AuthInfo.Code, Record.Other.Sequence) = (code, sequence);
        // Connecting before the loading scene opens lets the flow find a server at its first step;
        // with isOnline false no session exists at all.
        if (isOnline) _server.Connect(World.Project.Signals);
        Open("FakeLoading");
        World.Loop.Frames(30);
    }

    /// <summary>
    /// An answer is filed under the request it belongs to: its event name with c put for s, so an
    /// s1.0 replies to c1.0. A second answer of the same event takes the place of the first, which
    /// lets a test change the server's mind between two starts.
    /// </summary>
    void Answer(params ReadOnlySpan<SCMessage> answers)
    {
        foreach (var answer in answers) _server.Answers[answer.GetEvent().Replace('s', 'c')] = answer;
    }

    [Fact]
    public void Without_a_server_nobody_waits()
    {
        Start(isOnline: false);
        Assert.Equal([
            "0.02 Start loading...", "0.05 Connecting...", "0.2 Start client login...", "0.23 Attempt logging...", "0.4 Start data client syncing...",
            "0.43 Try reconnect...", "0.49 Start blueprint client loading...", "0.5 Get config data...", "0.6 Begin load blueprint data...",
        ], Steps.Texts);
        // The steps have to spread over at least one frame, yet ten frames at most may pass from
        // first to last, which leaves no room for a wait on a reply.
        Assert.InRange(Steps.Frames, 1, 10);
        // The flow rests at 0.6 until the tables report that they are loaded. Nothing loads them
        // here, so the test fires that signal itself.
        World.Project.Signals.Fire<LoadBlueprintDataSucceededSignal>();
        Assert.Equal("0.95 Game starting...", Steps.Texts[^1]);
    }

    /// <summary>The account's number and count of changes here, what the server says, what it hears, and both numbers afterwards.</summary>
    public static TheoryData<string, int, long, SCMessage[], string, int, long> Players => new()
    {
        { "a new player is registered", 0, 1, [new SCGetSequence { CodeStatus = 401 }, new SCGetNewCode { Code = 9 }], "c1.0 c1.2 c2.02 c4.1", 9, 1 },
        { "no number is no answer", 0, 1, [new SCGetSequence { CodeStatus = 401 }, new SCGetNewCode()], "c1.0 c1.2", 0, 1 },
        { "a known device gets its player back", 0, 1, [new SCGetSequence { CodeStatus = 200, Seq = 5 }, Copy(7)], "c1.0 c1.1 c2.02 c4.1", 7, 5 },
        { "a copy without a number gets one", 0, 1, [new SCGetSequence { CodeStatus = 200, Seq = 5 }, Copy(1), new SCGetNewCode { Code = 8 }],
            "c1.0 c1.1 c1.2 c2.02 c4.1", 8, 5 },
        { "the newer copy is the server's", 4, 3, [new SCGetSequence { CodeStatus = 200, Seq = 5 }, Copy(6)], "c1.0 c1.1 c2.03 c4.12", 6, 5 },
        { "the newer copy is here", 4, 5, [new SCGetSequence { CodeStatus = 200, Seq = 5 }], "c1.0 c2.03 c4.12", 4, 5 },
        { "no copy changes nothing", 4, 3, [new SCGetSequence { CodeStatus = 200, Seq = 5 }, new SCGetSelfData()], "c1.0 c1.1", 4, 3 },
        { "an empty copy changes nothing", 4, 3, [new SCGetSequence { CodeStatus = 200, Seq = 5 }, new SCGetSelfData { NwRecord = new() }], "c1.0 c1.1", 4, 3 },
        { "a refusal changes nothing", 4, 3, [new SCGetSequence { CodeStatus = 401, Seq = 5 }], "c1.0", 4, 3 },
        { "no answer changes nothing", 0, 3, [], "c1.0", 0, 3 },
    };

    /// <summary>
    /// The server's count is compared with the one here. With 3 here and 5 there, c1.1 fetches the
    /// server's copy and the record ends at 6 and 5. With 5 on both sides the copy here stays and
    /// c1.1 is not sent, so a tie goes to this device. A refusal or a copy without content leaves
    /// code and sequence as they were.
    /// </summary>
    [Theory, MemberData(nameof(Players))]
    public void The_copy_with_more_changes_wins_and_the_tables_load_once(string what, int code, long sequence,
        SCMessage[] answers, string heard, int newCode, long newSequence)
    {
        Answer(answers);
        // Version and device are accepted in each row, so the rows differ in nothing but the
        // answers about the player.
        Answer(new SCValidateVersion { Success = true }, new SCAuthDevice { Success = true, CodeStatus = 200 });
        Start(code, sequence);
        Assert.Equal($"c9.12 c0.12 {heard}", string.Join(" ", _server.Received));
        // The row's name stands on both sides so that a failed comparison shows which case it was.
        Assert.Equal((what, newCode, newSequence), (what, Record.AuthInfo.Code, Record.Other.Sequence));
        // Exactly one such step is allowed: taking over another copy must not start the loading of
        // the tables a second time.
        Assert.Single(Steps.Texts, "0.6 Begin load blueprint data...");
    }

    /// <summary>
    /// There are two ways to lose the player here. With code 0 and status 200 the server's count of
    /// 5 beats the 1 here and Copy(7) moves in; with code 5 and status 202 the player answers no
    /// and begins anew. Both must leave a backup.
    /// </summary>
    [Theory]
    [InlineData(0, 200)]
    [InlineData(5, 202)]
    public void Before_another_player_takes_its_place_the_saved_state_is_kept(int code, int status)
    {
        Open("Room");
        World.Project.Resolve<UserRecordManager>().Save();
        // Saving finishes in the background, so the test waits up to a minute for the file.
        // Without it there would be nothing to back up.
        Assert.True(SpinWait.SpinUntil(() => File.Exists(World.Folder["game_state"]), 60_000));
        Answer(new SCAuthDevice { Success = true, CodeStatus = status }, new SCGetSequence { CodeStatus = 200, Seq = status == 200 ? 5 : 0 }, Copy(7));
        Start(code);
        AnswerForgotten(plays: false);
        Assert.True(File.Exists(World.Folder["game_state.backup"]));
    }

    /// <summary>
    /// The step shown follows from the code held here, 0 for creating and 5 for logging in, while
    /// the server's status decides whether that code survives: 200 keeps the 5, and 202 followed by
    /// a no sets it to 0.
    /// </summary>
    [Theory]
    [InlineData(0, 202, 0, "0.3 Creating account...")]
    [InlineData(5, 200, 5, "0.3 Login into account...")]
    [InlineData(5, 202, 0, "0.3 Login into account...")]
    public void A_new_account_on_the_server_begins_a_new_player_here(int code, int status, int expected, string step)
    {
        Answer(new SCAuthDevice { Success = true, CodeStatus = status });
        Start(code);
        AnswerForgotten(plays: false);
        Assert.Equal(expected, Record.AuthInfo.Code);
        Assert.NotEmpty(Record.AuthInfo.DeviceID!);
        Assert.Contains(step, Steps.Texts);
    }

    [Fact]
    public void A_player_whom_the_server_has_forgotten_is_asked_and_keeps_everything()
    {
        Answer(new SCAuthDevice { Success = true, CodeStatus = 202 }, new SCGetSequence { CodeStatus = 200 }, new SCGetNewCode { Code = 9 });
        Open("Room");
        Record.Data.Resource.Gold = 12_345;
        Start(code: 5, sequence: 70);
        // The tables must wait for the player's decision, since it settles whose record they will
        // be used with.
        Assert.DoesNotContain("0.6 Begin load blueprint data...", Steps.Texts);
        AnswerForgotten(plays: true);
        Assert.Equal("c9.12 c0.12 c1.0 c1.2 c2.02 c4.1", string.Join(" ", _server.Received));
        // The player gets the new code 9 from the server, but gold and sequence stay as they were
        // before the question.
        Assert.Equal((9, 12_345, 70), (Record.AuthInfo.Code, Record.Data.Resource.Gold, Record.Other.Sequence));
        Assert.Single(Steps.Texts, "0.6 Begin load blueprint data...");
    }

    /// <summary>
    /// For the last two ids it is enough that another value stands in the record afterwards; the
    /// first must survive unchanged.
    /// </summary>
    [Theory]
    [InlineData("a3f9", true)]
    [InlineData("UnSupported", false)]
    [InlineData("00000000-0000", false)]
    public void A_device_keeps_only_an_id_of_its_own(string id, bool isKept)
    {
        Open("Room");
        Record.AuthInfo.DeviceID = id;
        Start(isOnline: false);
        Assert.Equal(isKept, Record.AuthInfo.DeviceID == id);
    }

    [Fact]
    public void A_linked_account_that_is_refused_logs_in_as_a_guest()
    {
        Open("Room");
        Record.AuthInfo.GPGID = "linked";
        Answer(new SCAuthThirdParty { CodeStatus = 100 }, new SCAuthDevice { Success = true, CodeStatus = 200 });
        // The server's count equals the 1 that Start writes, so the copy here stays and the login
        // ends without fetching another.
        Answer(new SCGetSequence { CodeStatus = 200, Seq = 1 });
        Start(code: 5);
        // c0.2 is the attempt with the linked account. After its refusal c0.12 follows in the same
        // start, without a second version check.
        Assert.Equal("c9.12 c0.2 c0.12 c1.0 c2.03 c4.12", string.Join(" ", _server.Received));
        Assert.True(World.Project.Resolve<NetworkMessageManager>().IsLoggedIn);
    }

    /// <summary>What came back while the player was away is counted when the tables have been read.</summary>
    [Fact]
    public void The_server_tells_the_time_before_the_tables_are_read()
    {
        var time = new DateTime(2030, 5, 1, 12, 0, 0, DateTimeKind.Utc);
        Answer(new SCAuthDevice { Success = true, CodeStatus = 200, ts = new DateTimeOffset(time).ToUnixTimeMilliseconds() });
        Open("Room");
        DateTime? read = null;
        // The subscription has to stand before Start, because the signal fires inside it. If it
        // never fired, read would stay null and the comparison would fail.
        World.Project.Signals.Subscribe<LoadBlueprintDataSignal>(() => read = TimeUpdater.Now);
        Start(code: 5);
        Assert.Equal(time, read);
    }

    [Fact]
    public void Records_that_a_slow_server_did_not_compare_at_the_start_are_compared_after_it()
    {
        Answer(new SCAuthDevice { Success = true, CodeStatus = 200 });
        Start(code: 5);
        // The first c1.0 went unanswered and the start went on without it. From here the server
        // can answer, with a count equal to the one here.
        Answer(new SCGetSequence { CodeStatus = 200, Seq = 1 });
        World.Input.TurnWheel(default);
        World.Project.Resolve<NetworkMessageManager>().LeaveStart();
        World.Loop.Frames(3 * 60);
        // The second login begins at c0.12: the device is authorised again and the counts are
        // compared, but the version is not checked twice.
        Assert.Equal("c9.12 c0.12 c1.0 c0.12 c1.0 c2.03 c4.12", string.Join(" ", _server.Received));
    }

    [Fact]
    public void A_version_that_was_refused_stays_out_until_a_check_succeeds()
    {
        Answer(new SCValidateVersion { Success = false });
        Start();
        Assert.True(Screens.PresenterIsShowing<UIPopupForceUpdatePresenter>());
        // No setting names a store page.
        Assert.Equal(World.Texts["update_by_hand"], Screens.GetPresenterByType<UIPopupForceUpdatePresenter>()!.View.Message.Text);
        Assert.Equal("0.1 Validating version...", Steps.Texts[^1]);

        // Silence after a refusal is no permission. The refusal is remembered across the reopened
        // scene until a successful check clears NeedUpdateVersion.
        _server.Answers.Clear();
        Open("FakeLoading");
        World.Loop.Frames(10);
        Assert.Equal("0.1 Validating version...", Steps.Texts[^1]);

        Answer(new SCValidateVersion { Success = true });
        Open("FakeLoading");
        World.Loop.Frames(10);
        Assert.Contains("0.2 Start login with validated version...", Steps.Texts);
        Assert.False(World.Project.Resolve<GameSettings>().NeedUpdateVersion);
    }

    /// <summary>The game would else stay closed, also without that server.</summary>
    [Fact]
    public void A_server_in_trouble_refuses_no_version()
    {
        // Neither answer reports success, but one carries the code for a server failure and the
        // other has nothing filled in. Both count as trouble on the server's side and not as a
        // verdict on the version.
        foreach (var answer in (SCValidateVersion[])[new() { Success = false, Code = SCMessage.Code_ServerFail }, new()])
        {
            Answer(answer);
            Start();
            Assert.False(Screens.PresenterIsShowing<UIPopupForceUpdatePresenter>());
            Assert.Contains("0.2 Start login with validated version...", Steps.Texts);
        }
    }

    [Fact]
    public void A_server_that_does_not_answer_holds_the_start_up_for_three_seconds()
    {
        // With an address set the game expects a server and waits for it, although no session is
        // ever opened. The settings must be bound before Start reads them.
        World.Project.BindInstance(new ServerSettings { Address = new Uri("http://127.0.0.1:9/drellix/") });
        Start(isOnline: false);
        Assert.Empty(Steps.Texts);
        // Start has run 30 frames without a single step. Three more seconds at 60 frames each must
        // be enough to give up waiting and reach the tables.
        World.Loop.Frames(3 * 60);
        Assert.Equal("0.6 Begin load blueprint data...", Steps.Texts[^1]);
    }

    /// <summary>If the player is asked at all.</summary>
    void AnswerForgotten(bool plays)
    {
        // Tests may call this whether or not the question came up; without an open window it
        // changes nothing.
        if (Screens.GetPresenterByType<SavedStatePresenter>() is not { ScreenStatus: ScreenStatus.Opened } window) return;
        (plays ? window.View.BtnYes : window.View.BtnNo)!.Click();
        World.Loop.Frames(30);
    }

    /// <summary>
    /// The sequence of 5 matches the Seq of 5 that the tests let the server announce, so the copy
    /// fits its announcement.
    /// </summary>
    static SCGetSelfData Copy(int code) => new() { NwRecord = new() { Auth = new() { Code = code }, Data = new(), Other = new() { Sequence = 5 } } };
}
