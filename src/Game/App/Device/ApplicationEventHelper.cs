namespace Drellix.Game.App.Device;

/// <summary>The program was minimised or suspended, or came back.</summary>
public sealed class ApplicationPauseSignal
{
    public bool PauseStatus;
}

/// <summary>Tells the game that the program was paused, and saves whenever the player may be leaving.</summary>
public sealed class ApplicationEventHelper : Component
{
    readonly ApplicationPauseSignal _pause = new();

    [Inject] readonly SignalBus _signalBus;
    [Inject] readonly ILocalDataServices _localDataServices;

    /// <summary>On some systems a logout gives no other sign.</summary>
    protected override void OnFocus(bool hasFocus)
    {
        if (hasFocus) return;
        _localDataServices.StoreChanges();
        InsecureDataServices.Save();
    }

    protected override void OnPaused(bool isPaused)
    {
        _pause.PauseStatus = isPaused;
        _signalBus.Fire(_pause);
        if (!isPaused) return;
        _localDataServices.StoreAllToLocal();
        InsecureDataServices.Save();
    }

    protected override void OnQuit() => _localDataServices.StoreAllToLocal();
}
