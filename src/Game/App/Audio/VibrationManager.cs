namespace Drellix.Game.App.Audio;

/// <summary>Impacts that the player feels, if the options allow it and the device has any.</summary>
public static class VibrationManager
{
    sealed class State
    {
        public bool Vibrate;
    }

    public static void LoadSettings(GameSettings settings) => ToggleSetting(settings.VibrationAlive);

    public static void ToggleSetting(bool canVibrate) => World.Current.Part<State>().Vibrate = canVibrate;

    public static void VibrateLight() => Play(Impact.Light);

    public static void VibrateMedium() => Play(Impact.Medium);

    public static void VibrateHeavy() => Play(Impact.Heavy);

    static void Play(Impact impact)
    {
        if (World.Current.Part<State>().Vibrate) World.Current.Haptics.Play(impact);
    }
}
