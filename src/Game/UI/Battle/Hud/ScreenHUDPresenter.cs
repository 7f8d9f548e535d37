namespace Drellix.Game.UI.Battle;

/// <summary>What stands over a campaign battle. It also leads out of it: to the offer to come back, and to the result.</summary>
[ScreenInfo("ScreenHUD")]
public class ScreenHUDPresenter(
    SignalBus signalBus, IScreenManager screenManager, IClientLog clientLog, GameClientTracker tracker,
    GameSettings gameSettings, PlayerCombat playerCombat, QuestTracker questTracker, CampaignPayout payout)
    : BaseScreenPresenter<ScreenHUDView>(signalBus)
{
    /// <summary>Seconds from the end of the battle to its result.</summary>
    const float ResultDelay = 1.25f;

    int _tackleTimes;
    bool _isOver, _hasBoss, _isLost;

    /// <summary>Holds the cards of the squad.</summary>
    public UIRect Tutorial_GetSwapContainer => (UIRect)Tutorial_GetBtnSwapAtIndex(0).Transform.Parent!;

    public SwappableButton Tutorial_GetBtnSwapAtIndex(int index) => View.PlayerHUD.GetSwapBtn(index);

    /// <summary>The squad lives and the battle goes on.</summary>
    bool CanPause => !_isOver && !_isLost;

    public override void BindData()
    {
        Dispose();
        Listen<PlayerNoMoreSignal>(OnPlayerNoMore);
        Listen<PlayerReviveSignal>(OnPlayerRevive);
        Listen<LevelStateChangedSignal>(OnLevelStateChanged);
        Listen<EnemyKnockBackSignal>(OnEnemyKnockBack);
        Listen<ChangeSideButtonSignal>(OnChangeSide);
        Listen<ApplicationPauseSignal>(OnProgramPaused);
    }

    /// <summary>The back key pauses.</summary>
    public override bool EscapeAction()
    {
        if (CanPause) screenManager.OpenScreen<UIPopupPausePresenter>();
        return false;
    }

    protected override void OnViewReady()
    {
        base.OnViewReady();
        View.BtnPause.OnClick.Add(OnClickPause);
        OpenView();
        View.PrepareControls(gameSettings);
        questTracker.SetRegularQuest(tracker.CurrentLevelDifficulty);
        View.StartCounter();
    }

    void OnClickPause()
    {
        if (!CanPause) return;
        UIServices.PlaySoundClick();
        screenManager.OpenScreen<UIPopupPausePresenter>();
    }

    void OnEnemyKnockBack() => _tackleTimes++;

    void OnChangeSide(ChangeSideButtonSignal signal) => View.ChangeSide(signal.isLeft);

    /// <summary>Who ends the program on the way to the result also has the coins that have come since the end.</summary>
    void OnProgramPaused(ApplicationPauseSignal signal)
    {
        if (signal.PauseStatus && _isOver) Settle();
    }

    void OnPlayerNoMore()
    {
        _isLost = true;
        View.ShowJoystick(false);
        Revival.Offer(screenManager).Forget(this);
    }

    /// <summary>Nobody steers on the way into the area of a boss.</summary>
    void OnPlayerRevive()
    {
        _isLost = false;
        View.ShowJoystick(LevelManager.Instance.State != LevelState.FacingBoss);
    }

    void OnLevelStateChanged(LevelStateChangedSignal signal)
    {
        switch (signal.State)
        {
            case LevelState.Started or LevelState.StartedBossFight:
                View.ShowJoystick(true);
                break;
            case LevelState.FacingBoss:
                _hasBoss = true;
                View.ShowJoystick(false);
                break;
            case LevelState.Victory or LevelState.Defeat:
                End(signal.State == LevelState.Victory);
                break;
        }
    }

    void End(bool isWon)
    {
        if (_isOver) return;
        _isOver = true;
        View.StopCounter();
        clientLog.LogLevel((int)View.Duration, isWon);
        View.Joystick.ForceReset();
        // What a boss leaves comes to the squad by itself.
        if (isWon && _hasBoss) View.ShowJoystick(false);
        SettleSoon().Forget(this);
        LeadOut(isWon);
        string difficulty = tracker.CurrentLevelDifficulty.ToString();
        clientLog.LogExternalResourceAtCurrent(FlowType.Source, difficulty, difficulty, ExternalResourceType.Damage, (int)playerCombat.TotalDamage);
        clientLog.LogExternalResourceAtCurrent(FlowType.Source, difficulty, difficulty, ExternalResourceType.Tackle, _tackleTimes);
    }

    /// <summary>To the result. A boss takes its time to fall.</summary>
    protected virtual void LeadOut(bool isWon) => ShowResult(isWon && _hasBoss ? View.EndingTime : ResultDelay).Forget(this);

    /// <summary>The outcome counts before the result shows it, also when the program is killed on the way there.</summary>
    protected virtual void Settle() => payout.Settle();

    /// <summary>Once all who listen know that the battle is over.</summary>
    async Task SettleSoon()
    {
        await Delay.NextFrame();
        Settle();
    }

    async Task ShowResult(float delay)
    {
        await Delay.Seconds(delay);
        AudioManager.TemporaryStopAll();
        View.ShowJoystick(false);
        await screenManager.OpenScreen<ScreenResultOuttroPresenter>();
    }
}
