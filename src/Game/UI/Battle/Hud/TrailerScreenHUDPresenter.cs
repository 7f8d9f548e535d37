/*
 * Runs the controls of a test drive by the signals of the battle. OnViewReady wires the three
 * buttons and puts the stick away; BindData listens for signals, and OnLevelStateChanged then
 * shows the stick, hides it or starts the way home. The two extra buttons keep their state in
 * IsOff, which the click handlers check themselves.
 */
namespace Drellix.Game.UI.Battle;

/// <summary>What stands over a test drive. There is no result: its end leads home.</summary>
[ScreenInfo("ScreenHUD")]
public sealed class TrailerScreenHUDPresenter(SignalBus signalBus, GameSettings gameSettings, IScreenManager screenManager, SceneDirector sceneDirector)
    : BaseScreenPresenter<TrailerScreenHUDView>(signalBus)
{
    /// <summary>Seconds from the loss of the vehicle to the way home.</summary>
    const float LeaveDelay = 1.25f;

    public override void BindData()
    {
        Dispose();
        // Neither has a use yet: the way to the boss opens when the level starts, the reset once a
        // skill has been used.
        View.BtnBossFight.IsOff = View.BtnResetCD.IsOff = true;
        Listen<ActiveAbilitySignal>(() => View.BtnResetCD.IsOff = false);
        Listen<PlayerNoMoreSignal>(OnPlayerNoMore);
        Listen<LevelStateChangedSignal>(OnLevelStateChanged);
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
        View.BtnBossFight.OnClick.Add(OnClickBossFight);
        View.BtnResetCD.OnClick.Add(OnClickResetCD);
        OpenView();
        // Puts the stick away until the level reports Started.
        View.PrepareControls(gameSettings);
    }

    void OnClickPause()
    {
        // The check belongs to the button alone, as EscapeAction also serves the back key.
        if (!LevelManager.Instance.IsOver) EscapeAction();
    }

    /// <summary>Leaves out the way to the boss.</summary>
    void OnClickBossFight()
    {
        // A tap counts once, and only while the battle runs.
        if (View.BtnBossFight.IsOff || LevelManager.Instance.IsOver) return;
        View.BtnBossFight.IsOff = true;
        LevelManager.Instance.ForceClear();
        LevelManager.Instance.State = LevelState.FacingBoss;
    }

    void OnClickResetCD()
    {
        if (View.BtnResetCD.IsOff) return;
        View.BtnResetCD.IsOff = true;
        View.VehicleSkillUI.ResetCooldown();
    }

    /// <summary>
    /// Only clears the controls away. Leaving waits for the level to report Victory or Defeat.
    /// </summary>
    void OnPlayerNoMore()
    {
        View.BtnBossFight.Object.Hide();
        View.BtnResetCD.Object.Hide();
        View.Joystick.ForceReset();
        View.ShowJoystick(false);
    }

    void OnLevelStateChanged(LevelStateChangedSignal signal)
    {
        switch (signal.State)
        {
            case LevelState.Started:
                View.ShowJoystick(true);
                View.BtnBossFight.IsOff = false;
                break;
            // Nobody drives until StartedBossFight brings the stick back. The boss button stays
            // off from here, however the boss was reached.
            case LevelState.FacingBoss:
                View.ShowJoystick(false);
                View.BtnBossFight.IsOff = true;
                break;
            case LevelState.StartedBossFight:
                View.ShowJoystick(true);
                break;
            case LevelState.Victory or LevelState.Defeat:
                View.Joystick.ForceReset();
                // The handler doesn't wait for this. With the default setting, a victory leaves 4
                // seconds to see the end, a defeat 1.25.
                Leave(signal.State == LevelState.Victory ? View.EndingTime : LeaveDelay).Forget(this);
                break;
        }
    }

    async Task Leave(float delay)
    {
        await Delay.Seconds(delay);
        sceneDirector.LoadInnerLoadingScene(SceneNames.Home);
    }
}

public sealed class TrailerScreenHUDView : StickView
{
    [Setting("Seconds from the death of the boss to the way home.")] public float EndingTime { get; private set; } = 4;
    [Setting] public Button BtnPause { get; private set; }
    [Setting("Makes the skills ready at once.")] public Button BtnResetCD { get; private set; }
    [Setting("Leads straight to the boss.")] public Button BtnBossFight { get; private set; }
}
