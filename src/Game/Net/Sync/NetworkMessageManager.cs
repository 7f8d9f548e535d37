using R3;

namespace Drellix.Game.Net.Sync;

/// <summary>
/// The way of all messages to the game server, for the whole run. It knows whether there is a connection, keeps the clock
/// right, and logs in again when the server comes back.
/// </summary>
public sealed partial class NetworkMessageManager(
    World world, SignalBus signalBus, TimeUpdater timeUpdater, UserRecordManager player, UserRecord record, DeedCount count,
    BasementRecordManager basement, BasementRecord basementRecord, ServerSettings server, ILocalDataServices store, Container container)
    : IRecordMirror, IInitializable, IDisposable
{
    sealed class Running
    {
        public NetworkMessageManager? Manager;
    }

    /// <summary>Seconds of game time until the first ping, and between two.</summary>
    const float FirstPing = 13, PingInterval = 10;

    /// <summary>Seconds of real time for the comparison of both copies, and for the server's last word when the player quits.</summary>
    const float LongestComparison = 8, LongestFarewell = 2;

    readonly CSPingTimer _csPingTimer = new();
    ReloginFlow? _relogFlow;
    IDisposable? _pings;

    /// <summary>Changes of this frame wait for its end.</summary>
    bool _isCollecting;

    /// <summary>Something has come by itself, of which the server hears with the whole copy.</summary>
    bool _hasPassed;

    /// <summary>The player goes on with another device, and can only leave here.</summary>
    bool _isSentAway;

    /// <summary>Through which messages of the server reach the game.</summary>
    public static NetworkMessageManager? Instance => World.Current.Part<Running>().Manager;

    public bool ConnectedToInternet { get; private set; }

    public bool ConnectedToServer { get; private set; }

    public bool Connected => ConnectedToInternet && ConnectedToServer;

    /// <summary>The server knows who plays on this connection.</summary>
    public bool IsLoggedIn { get; set; }

    /// <summary>
    /// The copies of the player here and on the server were compared on this connection, and the newer one has taken the place of the
    /// other. Before that a single change from here would spoil what another device has brought to the server.
    /// </summary>
    public bool IsInStep
    {
        get;
        set
        {
            field = value && ConnectedToServer;
            if (!value) count.Part();
            if (!field) return;
            _hasPassed = false;
            count.Agree();
            Agreed?.Invoke();
        }
    }

    /// <summary>Both copies are the same now, with all changes so far.</summary>
    public event Action? Agreed;

    public void Initialize()
    {
        world.Part<Running>().Manager = this;
        world.Farewell = TakeLeave;
        signalBus.Subscribe<InternetConnectionChangedSignal>(OnInternetConnectionChanged);
        signalBus.Subscribe<ServerConnectionChangedSignal>(OnServerConnectionChanged);
        signalBus.Subscribe<DeedMissedSignal>(OnDeedMissed);
        signalBus.Subscribe<StatsChangedSignal>(SendNWUpdatePower);
        signalBus.Subscribe<PlayerReplacedSignal>(ForgetFriends);
        signalBus.Subscribe<DayChangedSignal>(RenewGifts);
        signalBus.Subscribe<ApplicationPauseSignal>(OnProgramPaused);
        _ = new PlayerRecordMirror(world, signalBus, player, this);
        _ = new BaseRecordMirror(world, signalBus, basement, this);
        _pings = world.Streams.Timer(FirstPing, PingInterval, Clock.Scaled).Subscribe(_ => PingTimer());
    }

    public void Dispose() => _pings?.Dispose();

    /// <summary>Sends whatever the state of the connection, and counts no change.</summary>
    public void SendMessage(CSMessage request, bool important = false) => request.Send(important);

    /// <param name="exception">Runs instead when no answer comes, or a wrong one.</param>
    public void SendMessageWithResponse<TReply>(RCSMessage request, Action<TReply>? responseSC, Action? exception = null, bool important = false)
        where TReply : SCMessage =>
        request.SendWithResponse(message =>
        {
            if (message is TReply reply) responseSC?.Invoke(reply);
            else exception?.Invoke();
        }, important, exception);

    public void SendSeqMess(CSMessage request, bool important = false)
    {
        AddClientSequence();
        SendCounted(request, important);
    }

    /// <summary>For a change that was counted before.</summary>
    public void SendCounted(CSMessage request, bool important = false)
    {
        if (!Connected || !IsInStep) return;
        LeaveTogether();
        bool isNewDay = request is CSCheckDailyTaskRefresh or CSCheckWeeklyTaskRefresh;
        // The server counts what it is told of, and may refuse a copy that counts less.
        if (_hasPassed && !isNewDay) return;
        // It has to hear of a new day. The first deed then puts its count right.
        if (isNewDay) count.Part();
        SendMessage(request, important);
    }

    /// <summary>Where the change cannot be sent neither callback runs.</summary>
    public void SendSeqMessWithResponse<TReply>(RCSMessage request, Action<TReply>? responseSC, Action? exception = null, bool important = false)
        where TReply : SCMessage
    {
        AddClientSequence();
        if (!Connected || !IsInStep) return;
        LeaveTogether();
        SendMessageWithResponse(request, responseSC, exception, important);
    }

    /// <summary>
    /// Grants what the server has given for an open trade, and closes that. The server hears of it after the disk: of a program that is
    /// killed in between, its copy would be the newer one and hold the gift, while the trade stood open on the disk and granted it again.
    /// </summary>
    public void Settle(Action grant) => SocketClient.HoldDuring(async () =>
    {
        grant();
        player.Save();
        await store.WhenWritten();
    }).Forget(this);

    /// <summary>Whatever the player has done counts, also if it cannot be sent: so the next login finds that this copy has gone on.</summary>
    public void AddClientSequence()
    {
        if (Meanwhile.IsPassing)
        {
            _hasPassed |= IsInStep;
            return;
        }
        bool isTold = Connected && IsInStep;
        count.Add(isTold);
        if (isTold) SocketClient.NoteDeed();
    }

    /// <summary>
    /// Both records as they are. The server then stands at the same count. The disk knows of that before the server: else the next start would
    /// find that both copies have gone on, if the program is killed in between.
    /// </summary>
    /// <param name="isCompared">False for a copy that the server has not had before.</param>
    public void SendWhole(bool isCompared = true) => SocketClient.HoldDuring(async () =>
    {
        // The server takes nothing from here any more, so both copies do not become the same.
        if (_isSentAway) return;
        if (!IsInStep) count.Meet();
        bool isNews = count.IsAhead;
        IsInStep = true;
        // This also mends the record.
        if (isNews)
        {
            player.Save();
            SocketClient.NoteDeed();
        }
        var copy = new NetworkUserRecord().FetchLocal(record);
        SendMessage(isCompared ? new CSUpdateValidatedSelfData(copy) : new CSUpdateSelfData(copy));
        SendMessage(isCompared ? new CSUpdateValidatedBasementData(basementRecord) : new CSUpdateBasementData(basementRecord));
        if (isNews) await store.WhenWritten();
    }).Forget(this);

    /// <summary>
    /// For what the server gives once: a copy that takes the place of the player here would not have it. Ends soon also when nobody
    /// answers.
    /// </summary>
    public Task WhenInStep() => Delay.Until(() => IsInStep || !Connected, LongestComparison, world.LifeToken);

    /// <summary>A connection that came too late for the start, or was too slow for all of it, gets a login of its own.</summary>
    public void LeaveStart()
    {
        if (ConnectedToServer && !(IsLoggedIn && IsInStep)) LogInAgain();
    }

    /// <summary>
    /// All changes of a frame leave at its end. Else the server could know of a price, but not of what it has paid for, when the program is
    /// killed in between. While a trade is open they also wait for the disk: so a newer copy there can only be that of another device.
    /// </summary>
    void LeaveTogether()
    {
        if (!_isCollecting) SocketClient.HoldDuring(EndFrame).Forget(this);

        async Task EndFrame()
        {
            _isCollecting = true;
            await Delay.For(Wait.EndOfFrame, world.LifeToken);
            _isCollecting = false;
            // What could not leave before goes along: the server must not know of a price alone.
            if ((count.IsAhead || _hasPassed) && IsInStep) SendWhole();
            if (OpenTrades.Of(player, store).AreSettled) return;
            player.Save();
            await store.WhenWritten();
        }
    }

    /// <summary>Not where the player was sent away from: that would end the game on the device on which he plays.</summary>
    void LogInAgain()
    {
        if (!_isSentAway) (_relogFlow ??= container.Create<ReloginFlow>()).StartFlow();
    }

    void OnInternetConnectionChanged(InternetConnectionChangedSignal signal) => ConnectedToInternet = signal.IsConnected;

    void OnServerConnectionChanged(ServerConnectionChangedSignal signal)
    {
        bool isBack = signal.IsConnected && !ConnectedToServer;
        ConnectedToServer = signal.IsConnected;
        if (!signal.IsConnected) IsLoggedIn = IsInStep = false;
        // The flows of the start log in by themselves.
        if (SceneDirector.CurrentSceneName == SceneNames.Loading) return;
        if (isBack) (_relogFlow ??= container.Create<ReloginFlow>()).Reset();
        if (signal.IsConnected && _relogFlow is not null) LogInAgain();
    }

    /// <summary>
    /// Whoever quits may go on with another device, where he finds only what the server has got. If that does not soon have all, he is asked
    /// when he is back here.
    /// </summary>
    async Task TakeLeave()
    {
        if (SocketClient.MissesDeed && Connected)
            await Delay.Until(() => !SocketClient.MissesDeed || !Connected, LongestFarewell, world.LifeToken);
        if (SocketClient.MissesDeed) OnDeedMissed();
    }

    /// <summary>The disk knows it before he leaves for another device.</summary>
    void OnDeedMissed()
    {
        count.Miss();
        player.Save();
    }

    /// <summary>The clock has stood still with the program, perhaps for a night.</summary>
    void OnProgramPaused(ApplicationPauseSignal signal)
    {
        if (!signal.PauseStatus) PingTimer();
    }

    void PingTimer()
    {
        if (!Connected) timeUpdater.ValidateTimerOffline();
        SendMessageWithResponse<SCPingTimer>(_csPingTimer, OnPinged);
    }

    /// <summary>An answer proves more than the watchers know.</summary>
    void OnPinged(SCPingTimer reply)
    {
        ConnectedToServer = ConnectedToInternet = true;
        timeUpdater.ValidateTimer(reply.ts);
        // Else a change that could not leave would wait for the next one.
        if (IsInStep && count.IsAhead) LeaveTogether();
    }
}
