namespace Drellix.Game.UI.Social;

/// <summary>Shows one line in place of a screen that can do nothing without the game server.</summary>
public sealed class ServerGate : Component
{
    [Setting("What needs the server.")] UIRect _inside;
    [Setting("Says so.")] UIRect _needsServer;

    [Inject] readonly NetworkMessageManager _network;

    bool _isKnown;

    /// <summary>The server knows again who asks. After a drop that takes some seconds longer than the connection.</summary>
    public event Action? Opened;

    public bool IsOpen => _network.Connected;

    protected override void OnEnabled()
    {
        Show();
        _isKnown = _network.IsLoggedIn;
        ListenWhileOn<ServerConnectionChangedSignal>(Show);
        ListenWhileOn<InternetConnectionChangedSignal>(Show);
    }

    protected override void OnFrame()
    {
        bool wasKnown = _isKnown;
        _isKnown = _network.IsLoggedIn;
        if (_isKnown && !wasKnown) Opened?.Invoke();
    }

    void Show()
    {
        _inside.Object.SetActive(IsOpen);
        _needsServer.Object.SetActive(!IsOpen);
    }
}
