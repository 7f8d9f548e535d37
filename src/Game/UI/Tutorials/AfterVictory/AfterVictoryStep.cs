using Drellix.Game.UI.Battle;

namespace Drellix.Game.UI.Tutorials;

/// <summary>
/// Leads home from the result of a won level, where the next tutorial waits. It is only written down there, so whoever
/// leaves before comes by it again.
/// </summary>
public abstract class AfterVictoryStep : GuidingStep
{
    /// <summary>Seconds in which one sees what was won.</summary>
    const float LookTime = 2;

    const int FramesToWait = 2;

    [Inject] readonly SceneDirector _sceneDirector;
    [Inject] readonly GameClientTracker _clientTracker;

    /// <summary>Opens at home and begins the next tutorial.</summary>
    protected abstract Type Popup { get; }

    /// <summary>The player knows already what it leads to.</summary>
    protected virtual bool IsTooLate => false;

    protected ScreenResultOuttroPresenter Outro => _screenManager.GetPresenterByType<ScreenResultOuttroPresenter>()!;

    protected override void SubscribeNeededSignal()
    {
        base.SubscribeNeededSignal();
        _signalBus.Subscribe<LevelStateChangedSignal>(OnLevelState);
    }

    protected sealed override async Task Lead()
    {
        await Delay.Seconds(LookTime, LifeToken);
        Dim(CanvasTutorials.DARK_HOVER);
        await ShowReward();
        await Tap(ChooseExit(Outro), GoHome);
    }

    /// <summary>What the next tutorial is about.</summary>
    protected virtual Task ShowReward() => Task.CompletedTask;

    protected virtual UIRect ChooseExit(ScreenResultOuttroPresenter outro) => outro.Tutorial_HighlightAndGetButtonMapPos();

    void OnLevelState(LevelStateChangedSignal signal)
    {
        if (signal.State != LevelState.Victory || _recordManager.GetTutorialState((int)IndexOfTutorial)) return;
        if (IsTooLate) _recordManager.SetCompleteStep((int)IndexOfTutorial);
        else Ask().Forget(this);
    }

    async Task Ask()
    {
        await Delay.Frames(FramesToWait, LifeToken);
        await Delay.Until(_screenManager.PresenterIsShowing<ScreenResultOuttroPresenter>, token: LifeToken);
        _signalBus.Fire(new TutorialStartSignal { tutorialIndex = IndexOfTutorial, parent = Outro.Tutorial_GetViewTransform });
    }

    void GoHome()
    {
        _clientTracker.AddScreenToOpen(Popup);
        _sceneDirector.LoadInnerLoadingScene(SceneNames.Home);
    }
}
