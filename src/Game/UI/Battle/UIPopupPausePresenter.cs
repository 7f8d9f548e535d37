namespace Drellix.Game.UI.Battle;

/// <summary>Stops the battle while the player rests. It goes on after a countdown.</summary>
[PopupInfo("UIPopupPause", isCloseWhenTapOutside: false)]
public sealed class UIPopupPausePresenter(
    SignalBus signalBus, GameClientTracker tracker, SquadStats squadStats, DrellixPlayer player, GameSettings gameSettings, SceneDirector sceneDirector, Joystick joystick, TimeWrapper time)
    : BasePopupPresenter<UIPopupPause>(signalBus)
{
    const int CountdownFrom = 3;

    public override void BindData()
    {
        RemoveListeners();
        time.PauseFor(this);
        View.Main.Show();
        View.Countdown.Object.Hide();
        View.TxtLevel.Text = LevelTitles.Of(tracker.CurrentLevel, tracker.CurrentLevelDifficulty);
        View.MusicSetting.Value = gameSettings.MusicVolume;
        View.SfxSetting.Value = gameSettings.SfxVolume;
        View.ToggleVibrate.Show(gameSettings.VibrationAlive);
        View.ToggleTextDamage.Show(!gameSettings.ShowTextDamage);
        View.ToggleJoystick.Show(!gameSettings.StaticJoystick);
        View.ToggleLeftSkillPosition.Show(gameSettings.IsLeftSkillPosition);
        View.MusicSetting.OnChange.Add(OnMusicChange);
        View.SfxSetting.OnChange.Add(OnSfxChange);
        View.ToggleVibrate.OnChange.Add(() => gameSettings.VibrationAlive = View.ToggleVibrate.Value);
        View.ToggleTextDamage.OnChange.Add(OnTextDamageChange);
        View.ToggleJoystick.OnChange.Add(OnJoystickChange);
        View.ToggleLeftSkillPosition.OnChange.Add(OnSkillSideChange);
        View.BtnContinue.OnClick.Add(Resume);
        View.BtnGoHomeMenu.OnClick.Add(OnClickGoHomeMenu);
    }

    /// <summary>The back key continues.</summary>
    public override bool EscapeAction()
    {
        if (View.Main.IsActive) Resume();
        return false;
    }

    public override void Dispose()
    {
        time.UnpauseFor(this);
        RemoveListeners();
    }

    void RemoveListeners()
    {
        View.MusicSetting.OnChange.RemoveAll();
        View.SfxSetting.OnChange.RemoveAll();
        View.ToggleVibrate.OnChange.RemoveAll();
        View.ToggleTextDamage.OnChange.RemoveAll();
        View.ToggleJoystick.OnChange.RemoveAll();
        View.ToggleLeftSkillPosition.OnChange.RemoveAll();
        View.BtnContinue.OnClick.RemoveAll();
        View.BtnGoHomeMenu.OnClick.RemoveAll();
    }

    void OnMusicChange()
    {
        gameSettings.MusicVolume = View.MusicSetting.Value;
        AudioManager.SetPlaylistVolume(gameSettings.MusicVolume);
    }

    void OnSfxChange()
    {
        gameSettings.SfxVolume = View.SfxSetting.Value;
        AudioManager.SetSFXVolume(gameSettings.SfxVolume);
    }

    void OnTextDamageChange()
    {
        gameSettings.ShowTextDamage = !View.ToggleTextDamage.Value;
        UITextDamageManager.Instance.AllowToShow(gameSettings.ShowTextDamage);
    }

    void OnJoystickChange()
    {
        gameSettings.StaticJoystick = !View.ToggleJoystick.Value;
        joystick.IsStatic = gameSettings.StaticJoystick;
    }

    void OnSkillSideChange()
    {
        gameSettings.IsLeftSkillPosition = View.ToggleLeftSkillPosition.Value;
        SignalBus.Fire(new ChangeSideButtonSignal { isLeft = !gameSettings.IsLeftSkillPosition });
    }

    void Resume()
    {
        UIServices.PlaySoundClick();
        View.Main.Hide();
        View.Countdown.Object.Show();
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
        sceneDirector.LoadInnerLoadingScene(SceneNames.Home);
    }
}
