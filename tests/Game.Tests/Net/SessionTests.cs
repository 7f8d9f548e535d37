/*
 * Tests how a session matches answers to requests, numbers its messages, and gets over timeouts
 * and lost connections. The test plays the server: it hands messages to OnMessage, while Wire
 * records what the session sends. Callbacks write to _heard, so its order shows who was answered
 * or failed, and when. Time passes only through the loop of the world, which Pass moves on. xUnit
 * makes a new instance for each test, so every test begins with empty lists and an opened session.
 */
using System.Net;
using System.Net.Sockets;
using System.Text;

namespace Drellix.Game.Tests.Net;

/// <summary>A session whose channel writes down what leaves, and says what the test lets the server say.</summary>
public sealed class SessionTests : IDisposable
{
    readonly World _world = new();
    readonly Wire _wire = new();
    readonly ZSession _session;
    readonly List<string> _heard = [];

    public SessionTests()
    {
        _session = new ZSession(_wire);
        _session.Start();
        // Requests are sent without naming a session, so they find this one only once it is the
        // active one.
        SocketClient.SetActiveSession(_session);
        _session.OnMessage(new SCInitSession());
    }

    public void Dispose()
    {
        _session.Dispose();
        _world.Dispose();
    }

    [Fact]
    public void The_newest_request_of_a_kind_gets_the_answer_and_the_one_before_fails()
    {
        Ask("first");
        Ask("second");
        _session.OnMessage(new SCGetSequence());
        // Nobody is waiting any more, so this second answer must add nothing.
        _session.OnMessage(new SCGetSequence());
        Assert.Equal(["first failed", "second answered"], _heard);
    }

    /// <summary>Whoever wants to know by it what has arrived would else have to wait for the next ping.</summary>
    [Fact]
    public void Whoever_asks_for_the_time_hears_the_answer_to_a_later_question_too()
    {
        AskTime("first");
        AskTime("second");
        // The questions have the numbers 1 and 2. An answer from a server that had received only 1
        // is too early for both; the one that knows of 2 serves both, in the order of asking.
        _session.OnMessage(new SCPingTimer { csSequence = 1 });
        Assert.Empty(_heard);
        _session.OnMessage(new SCPingTimer { csSequence = 2 });
        AskTime("third");
        AskTime("fourth");
        Pass(3.6f);
        Assert.Equal(["first answered", "second answered", "third failed", "fourth failed"], _heard);
    }

    /// <summary>The server says which message it had received last.</summary>
    [Fact]
    public void A_late_answer_to_an_earlier_request_is_not_taken_for_that_to_the_next()
    {
        Ask("first");
        Pass(3.6f);
        Ask("second");
        // The number 1 belongs to the request that has already run out of time, so the second,
        // with number 2, goes on waiting.
        _session.OnMessage(new SCGetSequence { csSequence = 1 });
        Assert.Equal(["first failed"], _heard);
        _session.OnMessage(new SCGetSequence { csSequence = 2 });
        Assert.Equal(["first failed", "second answered"], _heard);
    }

    [Fact]
    public void Whoever_gets_an_answer_may_ask_the_same_again()
    {
        // The callback asks again while the answer is still being handled. The old request must be
        // done with by then, or the new one of the same kind would be lost with it.
        new CSGetSequence().SendWithResponse(_ => Ask("again"), false, null);
        _session.OnMessage(new SCGetSequence());
        _session.OnMessage(new SCGetSequence());
        Assert.Equal(["again answered"], _heard);
    }

    [Fact]
    public void A_request_fails_after_its_own_time()
    {
        var patient = new CSGetFriendData();
        // The two requests are of different kinds, so neither drives out the other. Nothing fails
        // at 1.9 seconds, the usual one has failed by 3.6, and the patient one only by 6.6.
        patient.SetCustomTimeOut(5);
        patient.SendWithResponse(_ => { }, false, () => _heard.Add("patient failed"));
        Ask("usual");
        Pass(1.9f);
        Assert.Empty(_heard);
        Pass(1.7f);
        Assert.Equal(["usual failed"], _heard);
        Pass(3);
        Assert.Equal(["usual failed", "patient failed"], _heard);
    }

    [Theory]
    [InlineData(ZMessage.Unconfirmed, "answered")]
    [InlineData(ZMessage.OnReceipt, "cs_sc_response answered")]
    [InlineData(ZMessage.OnceHandled, "answered cs_sc_response")]
    public void A_message_is_confirmed_when_the_server_wants_it(int response, string expected)
    {
        // The callback writes to the same list as the wire, so one list shows whether the
        // confirmation left before or after the handling.
        new CSGetSequence().SendWithResponse(_ => _wire.Sent.Add("answered"), false, null);
        _wire.Sent.Clear();
        _session.OnMessage(new SCGetSequence { response = response, _id = "7" });
        Assert.Equal(expected, string.Join(' ', _wire.Sent));
    }

    [Fact]
    public void Whoever_wants_to_know_hears_that_a_message_has_arrived()
    {
        var message = new CSUpdateMarked(true);
        SocketClient.Send(message, ZFuture.PROCESSED)!.AddActionOnResponse(word => _heard.Add($"{word.message} {message.response}"));
        // The confirmation finds its message by _id, so one with a foreign id must not be heard.
        _session.OnMessage(new CSSCResponse("another", true, "of another"));
        _session.OnMessage(new CSSCResponse(message._id, true, "dealt with"));
        Assert.Equal(["dealt with 2"], _heard);
    }

    [Fact]
    public void A_datagram_reaches_the_server_and_its_answer_the_game()
    {
        // Port 0 lets the system choose a free one. The timeout makes a lost datagram fail the
        // test instead of blocking it forever.
        using var server = new UdpClient(new IPEndPoint(IPAddress.Loopback, 0)) { Client = { ReceiveTimeout = 60_000 } };
        IPEndPoint? game = null;
        SocketClient.SendDatagram(new CSGetClientCountry(), new() { DatagramAddress = new($"udp://{server.Client.LocalEndPoint}") });
        Assert.StartsWith($"c9.5:{_session.SessionId}:{{", Encoding.UTF8.GetString(server.Receive(ref game)));

        var word = new ZFuture("8");
        word.AddActionOnResponse(_ => _heard.Add("answered"));
        ZFutureManager.Instance.Put(word);
        // The first two answers cannot be read, and must not keep the third from arriving.
        foreach (string answer in (string[])["rubbish", "cs_sc_response:{", "cs_sc_response:{\"_id\":\"8\"}"])
            server.Send(Encoding.UTF8.GetBytes(answer), game);
        for (int tries = 0; _heard.Count == 0 && tries < 6000; tries++)
        {
            // The answer comes over a real socket, so real time has to pass as well as that of the
            // game. 6000 tries of 10 ms make at least a minute.
            Thread.Sleep(10);
            _world.Loop.Advance(0.1f);
        }
        Assert.Equal(["answered"], _heard);
    }

    [Fact]
    public void An_older_message_of_the_server_is_passed_over()
    {
        Ask("question");
        _session.OnMessage(new SCPingTimer { scSequence = 5 });
        _session.OnMessage(new SCGetSequence { scSequence = 4 });
        Assert.Empty(_heard);
        // Only a lower number is passed over; one equal to the highest so far is still taken.
        _session.OnMessage(new SCGetSequence { scSequence = 5 });
        Assert.Equal(["question answered"], _heard);
    }

    [Fact]
    public void Important_messages_go_out_on_each_new_connection_until_they_are_confirmed()
    {
        for (int i = 0; i < 3; i++) _session.Send(new CSUpdateMarked(true), important: true);
        Assert.Equal(3, Reconnect(received: 1, expected: 2));
        Assert.Equal(3, Reconnect(received: 2, expected: 1));
        Assert.Equal(3, Reconnect(received: 3, expected: 0));

        long Reconnect(long received, int expected)
        {
            _session.OnChannelDisconnected();
            _session.OnChannelConnected();
            // Cleared after the connection is up, so that only what the answer of the server sets
            // off is counted. With 1 of 3 received, two go out again under their old numbers, and
            // the highest stays 3.
            _wire.Sent.Clear();
            _session.OnMessage(new SCInitSession { state = SCInitSession.STATE_OLD_SESSION, csSequence = received });
            Assert.Equal(expected, _wire.Sent.Count);
            return _wire.LastNumber;
        }
    }

    /// <summary>Not every server says with that how much it has received. It passes over whatever has an old number.</summary>
    [Fact]
    public void The_numbers_go_on_with_a_session_that_the_server_takes_up_again()
    {
        Ask("before");
        _session.OnMessage(new SCGetSequence { csSequence = 1, scSequence = 1 });
        _session.OnChannelDisconnected();
        _session.OnChannelConnected();
        _session.OnMessage(new SCInitSession { state = SCInitSession.STATE_OLD_SESSION });
        Ask("after");
        // Had the count begun anew, the second request would have had number 1 again and the
        // highest would still be 1.
        Assert.Equal(2, _wire.LastNumber);
    }

    /// <summary>A server that has begun anew meanwhile goes on with what it then began, and counts from there.</summary>
    [Fact]
    public void A_session_opens_though_the_first_word_of_it_gets_lost()
    {
        _session.OnMessage(new SCGetSequence { csSequence = 2, scSequence = 9 });
        _session.OnChannelDisconnected();
        _session.OnChannelConnected();
        _wire.Sent.Clear();
        Pass(7);
        Assert.Equal(["z_cs_init_session"], _wire.Sent);
        _session.OnMessage(new SCInitSession { state = SCInitSession.STATE_OLD_SESSION });
        Ask("anew");
        // This 1 is lower than the 9 heard before the break, so the answer gets through only if
        // the session no longer measures by the old count.
        _session.OnMessage(new SCGetSequence { csSequence = 1, scSequence = 1 });
        Assert.Equal(["anew answered"], _heard);
    }

    [Fact]
    public void A_server_that_closes_the_session_ends_all_requests_and_the_connection()
    {
        Ask("open");
        _session.OnMessage(new SCCloseSession());
        // A request after the end fails at once, without any time passing.
        Ask("late");
        Assert.Equal(["open failed", "late failed"], _heard);
        Assert.True(_wire.IsClosed);
    }

    void Ask(string who) => Ask(new CSGetSequence(), who);

    void AskTime(string who) => Ask(new CSPingTimer(), who);

    void Ask(RCSMessage question, string who) =>
        question.SendWithResponse(_ => _heard.Add($"{who} answered"), false, () => _heard.Add($"{who} failed"));

    void Pass(float seconds)
    {
        // Small steps let timeouts fall due one after another, as in play. The margin of 0.001
        // keeps a rounding rest from adding a step.
        for (float left = seconds; left > 0.001f; left -= 0.1f) _world.Loop.Advance(0.1f);
    }

    sealed class Wire : ZChannel
    {
        public List<string> Sent { get; } = [];

        /// <summary>
        /// The highest number so far, not that of the latest message, so sending an old message
        /// again does not change it.
        /// </summary>
        public long LastNumber { get; private set; }

        public bool IsClosed { get; private set; }

        public override void Start()
        {
        }

        public override void Send(ZMessage message)
        {
            // Pings come from a thread of their own.
            if (message is ZPing) return;
            Sent.Add(message.GetEvent());
            LastNumber = Math.Max(LastNumber, message.csSequence);
        }

        public override void Disconnect() => IsClosed = true;
    }
}
