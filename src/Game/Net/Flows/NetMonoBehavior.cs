namespace Drellix.Game.Net.Flows;

/// <summary>
/// Starts the game: looks after the saved state, opens the session with the server if there is one, and then runs the flows.
/// Each of them begins with the <see cref="StartStep"/> that the one before it names in its last signal.
/// </summary>
public sealed class NetMonoBehavior : Component
{
    /// <summary>Seconds in which the server has to open the session.</summary>
    const float LongestOpening = 3;

    /// <summary>How platforms begin the id of a device that they do not name.</summary>
    const string NoDevice = "00000000";

    /// <summary>What an earlier version stored where the platform named no device.</summary>
    const string UnknownDevice = "UnSupported";

    [Setting("false when another page of the scene begins the flows, on the session that is there.")] bool _begins = true;

    [Inject] readonly SignalBus _bus;
    [Inject] readonly Container _container;
    [Inject] readonly ServerSettings _server;
    [Inject] readonly IServerLine _line;
    [Inject] readonly NetworkMessageManager _network;
    [Inject] readonly ValidateVersionFlow _validateVersionFlow;
    [Inject] readonly LoginFlow _loginFlow;
    [Inject] readonly DataSyncFlow _syncDataFlow;
    [Inject] readonly UserRecord _record;

    protected override void OnStarted()
    {
        _bus.Subscribe<LoadingSignal>(OnLoadingProgress);
        if (_begins) StartRoutine(Begin());
    }

    protected override void OnDestroyed()
    {
        if (!World.IsQuitting) _network.LeaveStart();
    }

    IEnumerator<Wait> Begin()
    {
        yield return Wait.NextFrame;
        yield return Wait.For(_container.Create<SavedStateCheck>().Run());
        SettleDeviceID();
        if (_server.HasServer)
        {
            Connect();
            float end = World.Time.RealNow + LongestOpening;
            yield return Wait.UntilLate(() => SocketClient.IsSessionActive || World.Time.RealNow >= end);
            if (!SocketClient.IsSessionActive) Log.Info("Offline start loading...");
        }
        Work();
    }

    void Work() => _bus.Fire(LoadingSignal.Start());

    /// <summary>The id goes with the saved state, so that the account stays the same when a player moves it to another machine.</summary>
    void SettleDeviceID()
    {
        string id = _record.AuthInfo.DeviceID ?? "";
        bool isOwn = id.Length > 0 && id != UnknownDevice && !id.StartsWith(NoDevice, StringComparison.Ordinal);
        if (!isOwn) _record.AuthInfo.DeviceID = ZDeviceInfo.GetDeviceId();
    }

    void Connect()
    {
        Log.Info($"Start Connect to {_server.Address!.Host}");
        SocketClient.Open(new ZSession(_line.MakeChannel()), _container.Create<ServerListener>());
    }

    void OnLoadingProgress(LoadingSignal signal)
    {
        switch (signal.Begins)
        {
            case StartStep.CheckVersion: _validateVersionFlow.StartFlow(); break;
            case StartStep.LogIn: _loginFlow.StartFlow(); break;
            case StartStep.SyncData: _syncDataFlow.StartFlow(); break;
        }
    }
}
