using R3;

namespace Drellix.Game.Net.Sync;

/// <summary>
/// The way of all messages to the game server, for the whole run. It knows whether there is a connection, keeps the clock
/// right, and logs in again when the server comes back.
/// </summary>
public sealed partial class NetworkMessageManager(
    World world, SignalBus signalBus, TimeUpdater timeUpdater, UserRecordManager player, UserRecord record, TwoCopies copies,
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

    ReloginFlow? _relogFlow;
    IDisposable? _pings;

    /// <summary>Changes of this frame wait for its end.</summary>
    bool _isCollecting;

    /// <summary>The server has had the copy before that is due.</summary>
    bool _isCompared = true;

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
    public bool IsInStep { get; set => field = value && ConnectedToServer; }

    /// <summary>The server can hear of a change.</summary>
    bool CanTell => Connected && IsInStep;

    public void Initialize()
    {
        world.Part<Running>().Manager = this;
        world.Farewell = TakeLeave;
        signalBus.Subscribe<InternetConnectionChangedSignal>(OnInternetConnectionChanged);
        signalBus.Subscribe<ServerConnectionChangedSignal>(OnServerConnectionChanged);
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

    /// <param name="patience">Seconds for the answer; 0 for as long as usual.</param>
    /// <returns>None when no answer comes, or a wrong one.</returns>
    public Task<TReply?> Ask<TReply>(RCSMessage request, float patience = 0) where TReply : SCMessage
    {
        var answer = new TaskCompletionSource<TReply?>();
        request.SetCustomTimeOut(patience);
        SendMessageWithResponse<TReply>(request, answer.SetResult, () => answer.SetResult(null));
        return answer.Task;
    }

    public void SendSeqMess(CSMessage request, bool important = false)
    {
        if (AddClientSequence()) SendCounted(request, important);
    }

    /// <summary>The server counts it all the same. The whole copy right behind it sets that count back.</summary>
    public void SendUncounted(CSMessage request)
    {
        using var passage = Meanwhile.Begin();
        AddClientSequence();
        if (!CanTell) return;
        SendMessage(request);
        _isCompared = false;
    }

    /// <summary>For a change that was counted before, perhaps when the line was still there.</summary>
    public void SendCounted(CSMessage request, bool important = false)
    {
        if (CanTell) SendMessage(request, important);
        else copies.IsWholeDue = true;
    }

    /// <summary>Where the change cannot be sent neither callback runs.</summary>
    public void SendSeqMessWithResponse<TReply>(RCSMessage request, Action<TReply>? responseSC, Action? exception = null, bool important = false)
        where TReply : SCMessage
    {
        AddClientSequence();
        if (CanTell) SendMessageWithResponse(request, responseSC, exception, important);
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

    /// <summary>Something has changed here, of which the server hears at the end of the frame at the latest.</summary>
    /// <returns>Whether that counts, see <see cref="TwoCopies"/>. What does not count reaches the server with the whole copy alone.</returns>
    public bool AddClientSequence()
    {
        if (CanTell) LeaveTogether();
        return copies.Note(CanTell);
    }

    /// <summary>Both records leave as they are at the end of this frame, and then both copies are the same.</summary>
    /// <param name="isCompared">False for a copy that the server has not had before.</param>
    public void SendWhole(bool isCompared = true)
    {
        // The server takes nothing from here any more.
        if (_isSentAway) return;
        copies.Meet();
        (IsInStep, _isCompared) = (true, isCompared);
        LeaveTogether();
    }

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

    /// <summary>Not where the player was sent away from: that would end the game on the device on which he plays.</summary>
    public void LogInAgain()
    {
        if (!_isSentAway) (_relogFlow ??= container.Create<ReloginFlow>()).StartFlow();
    }

    /// <summary>
    /// All changes of a frame leave at its end. Else the server could know of a price, but not of what it has paid for, when the program is
    /// killed in between. Some also wait for the disk: while a trade is open, a newer copy on the server can only be that of another device; and
    /// of a stretch of numbers that the disk does not know the next start would think the same.
    /// </summary>
    void LeaveTogether()
    {
        if (!_isCollecting) SocketClient.HoldDuring(EndFrame).Forget(this);

        async Task EndFrame()
        {
            _isCollecting = true;
            await Delay.For(Wait.EndOfFrame, world.LifeToken);
            _isCollecting = false;
            bool isWhole = copies.IsWholeDue && IsInStep, waits = isWhole && copies.HasNews || !OpenTrades.Of(player, store).AreSettled;
            // This also mends the record, before it leaves.
            if (waits) player.Save();
            if (isWhole) SendCopies();
            AskWhatArrived();
            if (waits) await store.WhenWritten();
        }
    }

    void SendCopies()
    {
        var copy = new NetworkUserRecord().FetchLocal(record);
        SendMessage(_isCompared ? new CSUpdateValidatedSelfData(copy) : new CSUpdateSelfData(copy));
        SendMessage(_isCompared ? new CSUpdateValidatedBasementData(basementRecord) : new CSUpdateBasementData(basementRecord));
        (copies.IsWholeDue, _isCompared) = (false, true);
    }

    /// <summary>The answer proves that all that left before has arrived.</summary>
    void AskWhatArrived(bool setsClock = false)
    {
        long told = IsInStep && !_isCollecting && !copies.IsWholeDue ? record.Other.Sequence : 0;
        SendMessageWithResponse<SCPingTimer>(new CSPingTimer(), reply =>
        {
            if (setsClock) timeUpdater.ValidateTimer(reply.ts);
            OnPinged(told);
        });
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
        if (!CanTell || !copies.HasNews) return;
        LeaveTogether();
        await Delay.Until(() => !copies.HasNews || !CanTell, LongestFarewell, world.LifeToken);
    }

    /// <summary>The clock has stood still with the program, perhaps for a night.</summary>
    void OnProgramPaused(ApplicationPauseSignal signal)
    {
        if (!signal.PauseStatus) PingTimer();
    }

    void PingTimer()
    {
        if (!Connected) timeUpdater.ValidateTimerOffline();
        AskWhatArrived(setsClock: true);
    }

    /// <summary>An answer proves more than the watchers know.</summary>
    /// <param name="told">The count up to which the server had been told all.</param>
    void OnPinged(long told)
    {
        ConnectedToServer = ConnectedToInternet = true;
        // Out of step the server may have passed over it, and then needs the whole copy first.
        if (IsInStep && !copies.IsWholeDue && copies.HasNews)
        {
            copies.Agree(told);
            // The disk has to know before he goes on with another device, however this run ends.
            if (!copies.HasNews) player.Save();
        }
        // Else a change that could not leave would wait for the next one.
        if (IsInStep && copies.IsWholeDue) LeaveTogether();
    }
}
