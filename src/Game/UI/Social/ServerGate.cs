namespace Drellix.Game.UI.Social;

/// <summary>Shows one line in place of a screen that can do nothing without the game server.</summary>
public sealed class ServerGate : Component
{
    [Setting("What needs the server.")] UIRect _inside;
    [Setting("Says so.")] UIRect _needsServer;

    [Inject] readonly NetworkMessageManager _network;

    /// <summary>The server is there while the screen is open.</summary>
    public event Action? Opened;

    public bool IsOpen => _network.Connected;

    protected override void OnEnabled()
    {
        Show();
        ListenWhileOn<ServerConnectionChangedSignal>(OnChanged);
        ListenWhileOn<InternetConnectionChangedSignal>(OnChanged);
    }

    void OnChanged()
    {
        bool wasOpen = _inside.Object.IsActive;
        Show();
        if (IsOpen && !wasOpen) Opened?.Invoke();
    }

    void Show()
    {
        _inside.Object.SetActive(IsOpen);
        _needsServer.Object.SetActive(!IsOpen);
    }
}
