namespace Drellix.Game.UI.Battle;

/// <summary>What stands over a campaign battle. It also leads out of it: to the offer to come back, and to the result.</summary>
[ScreenInfo("ScreenHUD")]
public sealed class ScreenHUDPresenter(SignalBus signalBus, IScreenManager screenManager, GameClientTracker tracker, QuestTracker questTracker)
    : BaseScreenPresenter<ScreenHUDView>(signalBus)
{
    /// <summary>Seconds from the end of the battle to its result, and from the loss of the squad to what follows.</summary>
    const float ResultDelay = 1.25f, LossDelay = 1.5f;

    bool _played;

    public override void BindData()
    {
        Dispose();
        View.BtnPause.OnClick.Add(OnClickPause);
        SignalBus.Subscribe<PlayerNoMoreSignal>(OnPlayerNoMore);
        SignalBus.Subscribe<PlayerReviveSignal>(OnPlayerRevive);
        SignalBus.Subscribe<LevelStateChangedSignal>(OnLevelStateChanged);
    }

    /// <summary>The back key pauses.</summary>
    public override bool EscapeAction()
    {
        if (!_played) screenManager.OpenScreen<UIPopupPausePresenter>();
        return false;
    }

    public override void Dispose()
    {
        View.BtnPause.OnClick.RemoveAll();
        SignalBus.Unsubscribe<PlayerNoMoreSignal>(OnPlayerNoMore);
        SignalBus.Unsubscribe<PlayerReviveSignal>(OnPlayerRevive);
        SignalBus.Unsubscribe<LevelStateChangedSignal>(OnLevelStateChanged);
    }

    protected override void OnViewReady()
    {
        base.OnViewReady();
        OpenView();
        questTracker.SetRegularQuest(tracker.CurrentLevelDifficulty);
    }

    void OnClickPause()
    {
        UIServices.PlaySoundClick();
        screenManager.OpenScreen<UIPopupPausePresenter>();
    }

    void OnPlayerNoMore()
    {
        View.BtnPause.OnClick.RemoveAll();
        OfferRevival().Forget(this);
    }

    void OnPlayerRevive() => View.BtnPause.OnClick.Add(OnClickPause);

    /// <summary>Each vehicle comes back once at most.</summary>
    async Task OfferRevival()
    {
        await Delay.Seconds(LossDelay);
        if (LevelManager.Instance.IsOver) return;
        if (screenManager.GetPresenterByType<UIPopupRevivePresenter>() is { GetNextSelected: < 0 }) LevelManager.Instance.State = LevelState.Defeat;
        else await screenManager.OpenScreen<UIPopupRevivePresenter>();
    }

    void OnLevelStateChanged(LevelStateChangedSignal signal)
    {
        if (signal.State is not (LevelState.Victory or LevelState.Defeat)) return;
        _played = true;
        View.BtnPause.OnClick.RemoveAll();
        ShowResult().Forget(this);
    }

    async Task ShowResult()
    {
        await Delay.Seconds(ResultDelay);
        AudioManager.TemporaryStopAll();
        View.Joystick.Object.Hide();
        await screenManager.OpenScreen<ScreenResultOuttroPresenter>();
    }
}
