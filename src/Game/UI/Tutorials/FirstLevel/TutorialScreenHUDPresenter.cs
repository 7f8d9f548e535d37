using Drellix.Game.UI.Battle;

namespace Drellix.Game.UI.Tutorials;

/// <summary>What stands over the first battle: little more than the stick. It leads to its result.</summary>
[ScreenInfo("ScreenHUD")]
public sealed class TutorialScreenHUDPresenter(
    SignalBus signalBus, IScreenManager screenManager, QuestTracker questTracker, FirstVictoryPayout payout)
    : BaseScreenPresenter<TutorialHUDView>(signalBus)
{
    /// <summary>Seconds from the end of the battle to its result.</summary>
    const float ResultDelay = 1.25f;

    public override void BindData()
    {
        Dispose();
        Listen<PlayerNoMoreSignal>(OnPlayerNoMore);
        Listen<PlayerReviveSignal>(OnPlayerRevive);
        Listen<LevelStateChangedSignal>(OnLevelStateChanged);
        Listen<ApplicationPauseSignal>(OnProgramPaused);
    }

    public override bool EscapeAction() => false;

    protected override void OnViewReady()
    {
        base.OnViewReady();
        OpenView();
        View.ShowJoystick(false);
        questTracker.SetRegularQuest(LevelDifficulty.Easy);
    }

    /// <summary>Who ends the program as soon as the battle is won is paid all the same.</summary>
    void OnProgramPaused(ApplicationPauseSignal signal)
    {
        if (signal.PauseStatus && LevelManager.Instance.State == LevelState.Victory) payout.Settle();
    }

    void OnPlayerNoMore()
    {
        View.ShowJoystick(false);
        Revival.Offer(screenManager).Forget(this);
    }

    void OnPlayerRevive() => View.ShowJoystick(true);

    void OnLevelStateChanged(LevelStateChangedSignal signal)
    {
        if (signal.State == LevelState.Started) View.ShowJoystick(true);
        else if (signal.State is LevelState.Victory or LevelState.Defeat) ShowResult().Forget(this);
    }

    async Task ShowResult()
    {
        AudioManager.TemporaryStopAll();
        View.Joystick.ForceReset();
        await Delay.Seconds(ResultDelay);
        View.ShowJoystick(false);
        await screenManager.OpenScreen<ResultOuttroTutorialPresenter>();
    }
}
