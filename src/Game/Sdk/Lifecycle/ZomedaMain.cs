namespace Drellix.Game.Sdk;

/// <summary>
/// Begins, beats and ends all that speaks to the outside world about how the game is played. Without an address it has failed at
/// once and never wakes again.
/// </summary>
public sealed class ZomedaMain : Component
{
    /// <summary>Seconds between two looks at what waits; a killed game loses no more than these.</summary>
    const float Beat = 1;

    /// <summary>As many as the sender keeps.</summary>
    const int MostWaiting = MessageSender.MaxSize;

    readonly Queue<Action> _waiting = [];

    [Inject] readonly SdkSettings _settings;
    [Inject] readonly ZData _data;
    [Inject] readonly ZomedaConfigs _configs;
    [Inject] readonly MessageSender _sender;
    [Inject] readonly PlayTimeCounter _playTime;
    [Inject] readonly MessageContext _context;
    [Inject] readonly ResourceCounter _resources;

    bool _isStopped;

    public ExecState InitState { get; private set; }

    public bool InitComplete => InitState == ExecState.Succeed;

    /// <summary>Goes on at once where a run is on its way or has succeeded.</summary>
    public void Init()
    {
        if (!InitState.CanStart()) return;
        InitState = _settings.HasAny ? ExecState.Processing : ExecState.Failed;
        if (InitState == ExecState.Processing) Prepare().Forget(this);
        else _waiting.Clear();
    }

    /// <summary>Runs the work now, or as soon as what it may tell is known. Where nothing can be sent it never runs.</summary>
    public void WhenReady(Action work)
    {
        if (InitComplete) Guard.Run(work);
        if (InitComplete || InitState == ExecState.Failed) return;
        if (_waiting.Count >= MostWaiting) _waiting.Dequeue();
        _waiting.Enqueue(work);
    }

    /// <summary>The player's options have been read by now.</summary>
    protected override void OnStarted() => Init();

    protected override void OnFocus(bool hasFocus) => Stop(!hasFocus);

    protected override void OnPaused(bool isPaused) => Stop(isPaused);

    protected override void OnQuit()
    {
        Stop(true);
        if (InitComplete)
        {
            _sender.SendLast();
            _sender.Keep();
        }
        Guard.Run(_data.SaveData);
    }

    async Task Prepare()
    {
        await _configs.Fetch();
        _playTime.Begin();
        if (_context.Retention.BeginDay())
            _sender.Enqueue(new DwhRetentionLog(_context, _context.Retention.Retention, _context.Retention.FirstLoginDate, _context.Time.CurrentTimeMillis));
        _sender.Begin();
        InitState = ExecState.Succeed;
        while (_waiting.TryDequeue(out var work)) Guard.Run(work);
        StartRoutine(Work());
    }

    IEnumerator<Wait> Work()
    {
        while (true)
        {
            yield return Wait.RealSeconds(Beat);
            _resources.Beat();
            _sender.Beat();
            _sender.Keep();
            _data.SaveSoon();
        }
    }

    /// <summary>The player has left the window, or is back.</summary>
    void Stop(bool isStopped)
    {
        if (_isStopped == isStopped) return;
        _isStopped = isStopped;
        if (!InitComplete) return;
        if (!isStopped)
        {
            _playTime.Continue();
            return;
        }
        _playTime.Stop();
        _resources.Flush();
        _sender.Flush();
        _sender.Keep();
        Guard.Run(_data.SaveData);
    }
}
