using R3;

namespace Drellix.Game.Net.Session;

/// <summary>
/// One conversation with the game server, which outlives its connections. It numbers what the game sends, takes what the server
/// sends in order, and hands answers to whoever has asked.
/// </summary>
public class ZSession : IDisposable
{
    /// <summary>Seconds of real time between two looks for requests that nobody has answered.</summary>
    const float SweepInterval = 1.2f;

    /// <summary>Seconds of real time after which the server is asked once more to open the session: its word may have got lost.</summary>
    const float LongestOpening = 5;

    /// <summary>Milliseconds.</summary>
    const int PingInterval = 5000;

    readonly List<ISessionListener> _listeners = [];
    readonly Queue<CSMessage> _importantQueue = new();
    readonly Dictionary<string, RCSMessage> _responseSet = [];
    readonly Queue<HeldMessage> _held = new();
    readonly ZPing _ping = new();
    Timer? _pings;
    IDisposable? _sweep;
    volatile bool _isOpen;
    bool _isStarted, _isDisposed;
    long _maxCSSequence, _maxSCSequence, _confirmed;
    int _newSessions, _holds;
    float? _askedToOpen;

    /// <summary>How often the server was asked to open the session since it last said anything about that.</summary>
    int _openings;

    public ZSession(ZChannel channel)
    {
        Channel = channel;
        channel.Session = this;
    }

    public ZChannel Channel { get; }

    /// <summary>The same on each connection, so that the server knows the game again.</summary>
    public string SessionId { get; } = Guid.NewGuid().ToString();

    /// <summary>The server has opened the session, or taken it up again, on the connection that there is.</summary>
    public virtual bool IsActive => _isOpen;

    public void AddListener(ISessionListener listener) => _listeners.Add(listener);

    public void Start()
    {
        var world = World.Current;
        _sweep = world.Streams.Interval(SweepInterval, Clock.Real).Subscribe(_ => Clean());
        // On a thread of its own: the server hears of the game also while a scene is loaded.
        _pings = new Timer(_ =>
        {
            if (_isOpen) Channel.Send(_ping);
        }, null, 0, PingInterval);
        world.LifeToken.Register(_pings.Dispose);
        // The frame in which the player leaves goes on to its end.
        world.LifeToken.Register(_sweep.Dispose);
        Channel.Start();
    }

    /// <param name="important">Kept and sent again until the server has confirmed it.</param>
    public virtual void Send(CSMessage message, bool important)
    {
        if (!_isOpen && !(important && _isStarted))
        {
            (message as RCSMessage)?.ThrowException();
            return;
        }
        message.tc = ZMessage.CurrentTimeMillis;
        Number(message);
        if (important) _importantQueue.Enqueue(message);
        // Behind those that wait for the next connection: the server takes numbers only in their order.
        if (_isOpen) Pass(message);
        if (message is RCSMessage { IsListenerAvailable: true } request) Await(request);
    }

    /// <summary>Sends it and asks for the server's word about it.</summary>
    /// <param name="wanted"><see cref="ZFuture.RECEIVED"/> or <see cref="ZFuture.PROCESSED"/>.</param>
    public ZFuture Send(CSMessage message, ZFuture wanted)
    {
        message.response = wanted == ZFuture.PROCESSED ? ZMessage.OnceHandled : ZMessage.OnReceipt;
        message._id = Guid.NewGuid().ToString();
        var future = new ZFuture(message._id);
        ZFutureManager.Instance.Put(future);
        Send(message, important: false);
        return future;
    }

    /// <summary>What the game says from the beginning of an act leaves after its end, in order.</summary>
    public async Task HoldDuring(Func<Task> act)
    {
        _holds++;
        try
        {
            await act();
        }
        finally
        {
            _holds--;
            while (_holds == 0 && _held.TryDequeue(out var message)) Channel.Send(message);
        }
    }

    /// <summary>Ends the connection; requests without an answer fail.</summary>
    public void Dispose()
    {
        if (_isDisposed) return;
        _isDisposed = true;
        _isOpen = _isStarted = false;
        _pings?.Dispose();
        _sweep?.Dispose();
        Channel.Dispose();
        foreach (var listener in _listeners) listener.OnChannelDisconnected(this);
        Clean(force: true);
        GC.SuppressFinalize(this);
    }

    public void OnChannelConnected()
    {
        foreach (var listener in _listeners) listener.OnChannelConnected(this);
        AskToOpen();
    }

    public void OnChannelDisconnected()
    {
        _isOpen = false;
        _held.Clear();
        _askedToOpen = null;
        foreach (var listener in _listeners) listener.OnChannelDisconnected(this);
    }

    public void OnChannelReconnected()
    {
        foreach (var listener in _listeners) listener.OnChannelReconnected(this);
    }

    public void OnMessage(SCMessage message)
    {
        if (_isDisposed) return;
        switch (message)
        {
            case SCInitSession opened: Open(opened); break;
            case SCCloseSession: Close(); break;
            default: Take(message); break;
        }
    }

    void AskToOpen()
    {
        _askedToOpen = World.Current.Time.RealNow;
        _openings++;
        Channel.Send(new CSInitSession(SessionId));
    }

    void Open(SCInitSession opened)
    {
        bool isNew = IsNew(opened);
        (_askedToOpen, _openings) = (null, 0);
        if (isNew) NewSession();
        else ContinueCurrentSession(opened.csSequence);
    }

    /// <summary>
    /// The server opened it anew and goes on with that, if its first word of it got lost. Then it knows less than it had confirmed. When no
    /// word can have got lost, it goes on with the old one, and need not say here what it knows.
    /// </summary>
    bool IsNew(SCInitSession opened) =>
        opened.state == SCInitSession.STATE_NEW_SESSION || _newSessions == 0 || _openings > 1 && opened.csSequence < _confirmed;

    void NewSession()
    {
        _isOpen = _isStarted = true;
        (_maxCSSequence, _maxSCSequence, _confirmed) = (0, 0, 0);
        _importantQueue.Clear();
        bool isFirst = _newSessions++ == 0;
        foreach (var listener in _listeners)
        {
            if (isFirst) listener.OnFirstSession(this);
            listener.OnNewSession(this);
        }
    }

    /// <summary>What the server missed goes out again, and waits on until it is confirmed.</summary>
    void ContinueCurrentSession(long received)
    {
        _isOpen = _isStarted = true;
        Confirm(received);
        foreach (var message in _importantQueue) Pass(message);
        foreach (var listener in _listeners) listener.OnContinueCurrentSession(this);
    }

    void Close()
    {
        _isOpen = _isStarted = false;
        Channel.Disconnect();
        foreach (var listener in _listeners) listener.OnChannelDisconnected(this);
        Clean(force: true);
    }

    void Take(SCMessage message)
    {
        if (message.scSequence < _maxSCSequence) return;
        _maxSCSequence = message.scSequence;
        Confirm(message.csSequence);
        if (message.response == ZMessage.OnReceipt) Acknowledge(message);
        Guard.Run(message, static message => message.OnData());
        if (_responseSet.TryGetValue(message.GetEvent(), out var request) && !IsLate(message, request))
        {
            // Out of the set before it is told: the callback may ask the same again.
            _responseSet.Remove(message.GetEvent());
            Guard.Run(() => request.Fire(message));
        }
        if (message.response == ZMessage.OnceHandled) Acknowledge(message);
    }

    /// <summary>It left before the server had this request, so it answers an earlier one, which has failed. Who counts nothing says 0.</summary>
    static bool IsLate(SCMessage answer, RCSMessage request) => answer.csSequence > 0 && answer.csSequence < request.csSequence;

    void Confirm(long received)
    {
        _confirmed = Math.Max(_confirmed, received);
        while (_importantQueue.TryPeek(out var oldest) && oldest.csSequence <= received) _importantQueue.Dequeue();
    }

    void Acknowledge(SCMessage message)
    {
        var answer = new CSSCResponse(message._id, success: true, "");
        Number(answer);
        Pass(answer);
    }

    void Pass(ZMessage message)
    {
        if (_holds > 0) _held.Enqueue(new HeldMessage(message));
        else Channel.Send(message);
    }

    void Number(ZMessage message) => (message.csSequence, message.scSequence) = (++_maxCSSequence, _maxSCSequence);

    /// <summary>An answer names only the kind of its request, so there is one of each kind; an older one has none of its own to hope for.</summary>
    void Await(RCSMessage request)
    {
        string answer = request.AnswerEvent;
        _responseSet.Remove(answer, out var replaced);
        _responseSet[answer] = request;
        if (replaced is null || replaced == request) return;
        if (replaced.TakesNextAnswer) request.AnswerAlso(replaced);
        else replaced.ThrowException();
    }

    void Clean(bool force = false)
    {
        float now = World.Current.Time.RealNow;
        if (!force && now - _askedToOpen >= LongestOpening) AskToOpen();
        foreach (var (answer, request) in _responseSet.ToArray())
        {
            if (!force && now - request.TimeSent < request.TimeOut) continue;
            // Whoever heard of a failure before this one may have asked anew.
            if (_responseSet.GetValueOrDefault(answer) != request) continue;
            _responseSet.Remove(answer);
            Guard.Run(request.ThrowException);
        }
    }
}
