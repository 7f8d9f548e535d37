namespace Drellix.Game.App.Device;

/// <summary>The program was minimised or suspended, or came back.</summary>
public sealed class ApplicationPauseSignal
{
    public bool PauseStatus;
}

/// <summary>
/// Tells the game that the program was paused, and saves whenever the player may be leaving. Outside battles it also saves every
/// half minute what has changed, so that a crash costs no more.
/// </summary>
public sealed class ApplicationEventHelper : Component
{
    /// <summary>Seconds between two looks for changes.</summary>
    const float SaveInterval = 30;

    readonly ApplicationPauseSignal _pause = new();

    [Inject] readonly SignalBus _signalBus;
    [Inject] readonly ILocalDataServices _localDataServices;

    protected override void OnStarted() => World.Streams.Interval(SaveInterval, Clock.Real).Listen(this, _ => SaveOutsideBattle());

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

    void SaveOutsideBattle()
    {
        if (SceneDirector.IsGamingScene(SceneDirector.CurrentSceneName)) return;
        _localDataServices.StoreChanges();
        InsecureDataServices.SaveSoon();
    }
}
