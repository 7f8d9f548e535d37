namespace Drellix.Game.UI.Social;

/// <summary>Shows one line in place of a screen that can do nothing without the game server.</summary>
public sealed class ServerGate : Component
{
    [Setting("What needs the server.")] UIRect _inside;
    [Setting("Says so.")] UIRect _needsServer;

    [Inject] readonly NetworkMessageManager _network;

    ServerRequests? _requests;
    Action? _fill;
    bool _isKnown, _isDue;

    public bool IsOpen => _network.Connected;

    /// <summary>
    /// Fills the screen whenever the server knows again who asks. After a drop that takes some seconds longer than the connection, and
    /// what was asked for before may still wait in vain for its answer.
    /// </summary>
    public void FillWith(ServerRequests requests, Action fill) => (_requests, _fill) = (requests, fill);

    protected override void OnEnabled()
    {
        Show();
        (_isKnown, _isDue) = (_network.IsLoggedIn, false);
        ListenWhileOn<ServerConnectionChangedSignal>(Show);
        ListenWhileOn<InternetConnectionChangedSignal>(Show);
    }

    protected override void OnFrame()
    {
        bool wasKnown = _isKnown;
        _isKnown = _network.IsLoggedIn;
        _isDue = _isKnown && (_isDue || !wasKnown);
        if (!_isDue || _requests is { IsBusy: true }) return;
        _isDue = false;
        _fill?.Invoke();
    }

    void Show()
    {
        _inside.Object.SetActive(IsOpen);
        _needsServer.Object.SetActive(!IsOpen);
    }
}
