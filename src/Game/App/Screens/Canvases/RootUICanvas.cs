using Drellix.Game.UI.Battle;
using Drellix.Game.UI.Tutorials;

namespace Drellix.Game.App.Screens.Canvases;

/// <summary>The canvas on which the screens of a scene open. When the player leaves the program in a battle, it opens the pause.</summary>
public sealed class RootUICanvas : Component
{
    [Setting("Parent of open screens; this node unless another one is given.")] UIRect? _rootUIShowTransform;
    [Setting("Parent of closed screens; this node unless another one is given.")] UIRect? _rootUIClosedTransform;

    [Inject] readonly SignalBus _signalBus;
    [Inject] readonly IScreenManager _screenManager;

    /// <summary>An ad pauses the program as well.</summary>
    bool _avoidPause;

    // Installers ask before this component wakes.
    public Transform RootUIShowTransform => _rootUIShowTransform ?? Transform;

    public Transform RootUIClosedTransform => _rootUIClosedTransform ?? Transform;

    public void FireOnDayChange() => _signalBus.Fire<DayChangedSignal>();

    protected override void OnCreated() => _signalBus.Subscribe<AdsWatchSignal>(OnAdsWatch);

    protected override void OnPaused(bool isPaused)
    {
        if (isPaused && !_avoidPause) PauseBattle();
        _avoidPause = false;
    }

    /// <summary>Whoever turns to another window cannot steer.</summary>
    protected override void OnFocus(bool hasFocus)
    {
        if (!hasFocus) PauseBattle();
    }

    void PauseBattle()
    {
        if (IsInBattle() && !IsHeldByLesson()) _screenManager.OpenScreen<UIPopupPausePresenter>();
    }

    /// <summary>A lesson that has stopped the battle waits for the player by itself, and would lie over the pause.</summary>
    bool IsHeldByLesson() => CanvasTutorials.IsBusy && World.Time.Scale <= 0 && _screenManager.CurrentScreen is not { IsPopup: true };

    void OnAdsWatch() => _avoidPause = true;

    bool IsInBattle()
    {
        string scene = World.Scenes.Active.Name;
        return scene.StartsWith("level", StringComparison.OrdinalIgnoreCase) && !scene.Contains("tut", StringComparison.OrdinalIgnoreCase)
            && LevelManager.Exists && LevelManager.Instance.State is not (LevelState.Victory or LevelState.Defeat);
    }
}
