/*
 * Runs the mission screen from signals: BindData listens, OnViewReady wires the pause button and
 * writes the rule, and the handlers switch the joystick and the pause button as the battle goes
 * on. The first victory or defeat sets _isOver and opens the result after a delay. A subclass
 * supplies that delay through EndDelay and the figures through Result.
 */
namespace Drellix.Game.UI.Battle;

/// <summary>What stands over a mission. It leads out of it, too: to the offer to come back, and to the result.</summary>
public abstract class AMissionHUDPresenter<TView>(
    SignalBus signalBus, IScreenManager screenManager, IClientLog clientLog, PlayerCombat playerCombat, GameSettings gameSettings,
    GameClientTracker tracker, MissionBlueprint missions)
    : BaseScreenPresenter<TView>(signalBus) where TView : AMissionHUDView
{
    /// <summary>Seconds from the end of the battle to its result.</summary>
    protected const float ResultDelay = 1.25f;

    /// <summary>Seconds; shorter battles are not told.</summary>
    const int ShortestSession = 4;

    int _tackleTimes;
    /// <summary>
    /// Set by the first victory or defeat and not cleared here. From then on the pause button does
    /// nothing and no second result opens.
    /// </summary>
    bool _isOver;

    protected MissionLevelRecord LevelRecord => missions[tracker.CurrentMission].GetLevelRecord(tracker.CurrentLevelMission);

    /// <summary>Seconds of play so far, where they are counted.</summary>
    protected int Duration { get; set; }

    protected abstract MissionResultModel Result { get; }

    public override void BindData()
    {
        Dispose();
        Listen<PlayerNoMoreSignal>(OnPlayerNoMore);
        Listen<PlayerReviveSignal>(OnPlayerRevive);
        Listen<LevelStateChangedSignal>(OnLevelStateChanged);
        Listen<EnemyKnockBackSignal>(OnEnemyKnockBack);
        Listen<ChangeSideButtonSignal>(signal => View.ChangeSide(signal.isLeft));
    }

    /// <summary>The back key pauses, also after the end.</summary>
    public override bool EscapeAction()
    {
        screenManager.OpenScreen<UIPopupPausePresenter>();
        return false;
    }

    protected override void OnViewReady()
    {
        base.OnViewReady();
        View.BtnPause.OnClick.Add(OnClickPause);
        // A mission without a rule leaves the text empty.
        View.TxtRule.Text = missions.GetRule(tracker.CurrentMission, tracker.CurrentLevelMission) ?? "";
        OpenView();
        View.PrepareControls(gameSettings);
    }

    /// <summary>Seconds until the result opens.</summary>
    protected abstract float EndDelay(bool isWon);

    void OnClickPause()
    {
        // The button is off from the moment the player falls until a revival, so it can't open the
        // pause over the offer to come back.
        if (_isOver || View.BtnPause.IsOff) return;
        UIServices.PlaySoundClick();
        screenManager.OpenScreen<UIPopupPausePresenter>();
    }

    void OnEnemyKnockBack() => _tackleTimes++;

    void OnPlayerNoMore()
    {
        View.BtnPause.IsOff = true;
        View.Joystick.ForceReset();
        View.ShowJoystick(false);
        // Not awaited: the handler returns at once. If the player comes back, OnPlayerRevive
        // undoes the steps above when its signal arrives.
        Revival.Offer(screenManager).Forget(this);
    }

    void OnPlayerRevive()
    {
        View.BtnPause.IsOff = false;
        View.ShowJoystick(true);
    }

    void OnLevelStateChanged(LevelStateChangedSignal signal)
    {
        switch (signal.State)
        {
            case LevelState.Started:
                View.ShowJoystick(true);
                View.Later(Wait.Seconds(View.ViewRuleTime), View.GoRule.Hide);
                break;
            case LevelState.StartedBossFight:
                View.ShowJoystick(true);
                break;
            case LevelState.FacingBoss:
                View.ShowJoystick(false);
                break;
            // The condition holds for both states. A defeat that follows a victory matches no
            // case, so the first outcome stands.
            case LevelState.Victory or LevelState.Defeat when !_isOver:
                _isOver = true;
                View.Joystick.ForceReset();
                View.ShowJoystick(false);
                OpenResult(EndDelay(signal.State == LevelState.Victory)).Forget(this);
                break;
        }
        // Reached at each change of state, not just at the end, and also when no case matched.
        LogExternal();
    }

    async Task OpenResult(float delay)
    {
        await Delay.Seconds(delay);
        AudioManager.TemporaryStopAll();
        // Result is read after the wait, not when the battle ended, so it includes what changed in
        // between. The sounds are stopped only now, so they can be heard during the delay.
        await screenManager.OpenScreen<ScreenResultOuttroMissionPresenter, MissionResultModel>(Result);
    }

    void LogExternal()
    {
        string name = $"{missions[tracker.CurrentMission].Name}_{tracker.CurrentLevelMission}";
        // The cast drops the fraction: 0.8 becomes 0 and is not logged, while 7.9 is logged as
        // "07".
        int damage = (int)playerCombat.TotalDamage;
        if (damage > 0) clientLog.LogProperty($"{name}_{ExternalResourceType.Damage}", $"{damage:00}", (int)ExternalResourceType.Damage);
        if (_tackleTimes > 0) clientLog.LogProperty($"{name}_{ExternalResourceType.Tackle}", $"{_tackleTimes:00}", (int)ExternalResourceType.Tackle);
        // 4 seconds are not logged, 5 are. Where a subclass doesn't count Duration it stays 0, and
        // no session is logged.
        if (Duration > ShortestSession) clientLog.LogSessionAtFeature(Duration, name);
    }
}
