namespace Drellix.Game.UI.Battle;

/// <summary>Stops the battle while the player rests. It goes on after a countdown.</summary>
[PopupInfo("UIPopupPause", isCloseWhenTapOutside: false)]
public sealed class UIPopupPausePresenter(
    SignalBus signalBus, GameClientTracker tracker, SquadStats squadStats, DrellixPlayer player, GameSettings gameSettings,
    SceneDirector sceneDirector, Joystick joystick, TimeWrapper time, MissionBlueprint missions)
    : BasePopupPresenter<UIPopupPause>(signalBus)
{
    const int CountdownFrom = 3;

    /// <summary>A campaign level pays with its result, so nobody may go home before. Missions and test drives can be left at any time.</summary>
    bool IsTooLate => !tracker.IsInMission && !tracker.IsTrySomething && LevelManager.Instance.IsOver;

    /// <summary>The battle may end while the view is still loading.</summary>
    public override void OpenView()
    {
        if (!IsTooLate) base.OpenView();
    }

    public override void BindData()
    {
        time.PauseFor(this);
        View.Main.Show();
        View.Countdown.Object.Hide();
        View.TxtLevel.Text = tracker.IsTrySomething ? ScriptLocalization.test_drive : LevelTitles.Of(tracker, missions);
    }

    /// <summary>Who leaves the program during the countdown is asked anew.</summary>
    public override void FirstLook()
    {
        if (View.Main.IsActive) return;
        View.StopRoutines();
        BindData();
        SignalBus.Fire(new PopupShowedSignal { ScreenPresenter = this });
    }

    /// <summary>The back key continues.</summary>
    public override bool EscapeAction()
    {
        if (View.Main.IsActive) Resume();
        return false;
    }

    public override void Dispose() => time.UnpauseFor(this);

    protected override void OnViewReady()
    {
        base.OnViewReady();
        View.Options.OnChange.Add(FollowOptions);
        View.BtnContinue.OnClick.Add(Resume);
        View.BtnGoHomeMenu.OnClick.Add(OnClickGoHomeMenu);
        View.Listen<LevelStateChangedSignal>(LeaveToResult);
    }

    /// <summary>What was on its way in the frame of the pause may still end the battle.</summary>
    void LeaveToResult()
    {
        if (IsTooLate) CloseView();
    }

    void FollowOptions()
    {
        UITextDamageManager.Instance.AllowToShow(gameSettings.ShowTextDamage);
        joystick.IsStatic = gameSettings.StaticJoystick;
        SignalBus.Fire(new ChangeSideButtonSignal { isLeft = !gameSettings.IsLeftSkillPosition });
    }

    void Resume()
    {
        UIServices.PlaySoundClick();
        View.Main.Hide();
        View.Countdown.Object.Show();
        // Time to find the enemies again.
        SignalBus.Fire<PopupLeavesGroundSignal>();
        View.StartRoutine(CountDown());
    }

    IEnumerator<Wait> CountDown()
    {
        for (int left = CountdownFrom; left > 0; left--)
        {
            View.Countdown.Write(left);
            yield return Wait.RealSeconds(1);
        }
        CloseView();
    }

    void OnClickGoHomeMenu()
    {
        UIServices.PlaySoundClick();
        squadStats.ResetSlotIndex();
        // Nothing may happen to the squad on its way home.
        player.Object.GetBelow<FullDefensePower>()?.Hold();
        time.UnpauseFor(this);
        if (tracker.IsInMission)
            tracker.AddScreenToOpen(typeof(UIMissionInfoPresenter), new MissionLevelInfoModel { missionType = tracker.CurrentMission }, NavigateBtnEnum.Event);
        sceneDirector.LoadInnerLoadingScene(SceneNames.Home);
    }
}
