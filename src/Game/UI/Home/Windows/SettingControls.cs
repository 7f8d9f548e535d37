/*
 * Ties sliders and toggles to GameSettings. OnCreated adds the handlers once, and OnEnabled copies
 * the settings into the controls each time they appear, so changes made elsewhere show up. Each
 * handler writes back to the settings and tells the audio or vibration manager; the three battle
 * options share one handler, which runs OnChange for listeners.
 */
namespace Drellix.Game.UI.Home;

/// <summary>The controls of the player's options, on whatever screen has them. Each change counts at once.</summary>
public sealed class SettingControls : Component
{
    [Setting] Slider _settingMusic, _settingSound;
    [Setting] Toggle _settingVibration;
    [Setting("On hides the numbers.")] Toggle _textDamageToggle;
    [Setting("On lets the stick come to the thumb.")] Toggle _dynamicJoystickToggle;
    [Setting] Toggle _toggleLeftSkillPosition;

    [Inject] readonly GameSettings _settings;

    /// <summary>After a change of what a battle shows, so that a running one can follow.</summary>
    public Calls OnChange { get; } = new();

    protected override void OnCreated()
    {
        _settingMusic.OnChange.Add(OnChange_MusicVolume);
        _settingSound.OnChange.Add(OnChange_SoundVolume);
        _settingVibration.OnChange.Add(OnChange_Vibration);
        foreach (var toggle in (ReadOnlySpan<Toggle>)[_textDamageToggle, _dynamicJoystickToggle, _toggleLeftSkillPosition])
            toggle.OnChange.Add(OnChange_Battle);
    }

    protected override void OnEnabled()
    {
        _settingMusic.Value = _settings.MusicVolume;
        _settingSound.Value = _settings.SfxVolume;
        _settingVibration.Show(_settings.VibrationAlive);
        // This toggle and the next say the reverse of their setting: with ShowTextDamage true, the
        // toggle is off. OnChange_Battle turns them round again, so both places must change
        // together.
        _textDamageToggle.Show(!_settings.ShowTextDamage);
        _dynamicJoystickToggle.Show(!_settings.StaticJoystick);
        _toggleLeftSkillPosition.Show(_settings.IsLeftSkillPosition);
    }

    void OnChange_MusicVolume()
    {
        _settings.MusicVolume = _settingMusic.Value;
        AudioManager.SetPlaylistVolume(_settings.MusicVolume);
    }

    /// <summary>One hears the new volume.</summary>
    void OnChange_SoundVolume()
    {
        _settings.SfxVolume = _settingSound.Value;
        // The volume is set before the click is played, so that the click is heard at the new
        // level. At 0 no click is played.
        AudioManager.SetSFXVolume(_settings.SfxVolume);
        if (_settings.SfxVolume > 0) UIServices.PlaySoundClick();
    }

    void OnChange_Vibration()
    {
        _settings.VibrationAlive = _settingVibration.Value;
        // The manager learns the choice before it is asked to vibrate, so the short buzz comes
        // under the new setting.
        VibrationManager.ToggleSetting(_settings.VibrationAlive);
        VibrationManager.VibrateLight();
    }

    /// <summary>
    /// Writes all three options whichever toggle was changed; the other two get the value that
    /// their toggles show.
    /// </summary>
    void OnChange_Battle()
    {
        _settings.ShowTextDamage = !_textDamageToggle.Value;
        _settings.StaticJoystick = !_dynamicJoystickToggle.Value;
        _settings.IsLeftSkillPosition = _toggleLeftSkillPosition.Value;
        // Comes after the writes, so listeners that read the settings find the new values.
        OnChange.Run();
    }
}
