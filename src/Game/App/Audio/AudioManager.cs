namespace Drellix.Game.App.Audio;

/// <summary>All sound of the game by name. Without a wish of its own a sound plays at once, at full volume.</summary>
public static class AudioManager
{
    static SoundDesk Desk => World.Current.Audio;

    public static void LoadSettings(GameSettings settings)
    {
        SetPlaylistVolume(settings.MusicVolume);
        SetSFXVolume(settings.SfxVolume);
    }

    /// <summary>Starts the music from its beginning and lets all sounds be heard again.</summary>
    public static void ReplayBackgroundMusic() => Desk.Music.Restart();

    /// <summary>From 0 to 1; anything else is ignored.</summary>
    public static void SetPlaylistVolume(float volume)
    {
        if (volume is >= 0 and <= 1) Desk.Music.Volume = volume;
    }

    /// <summary>From 0 to 1; anything else is ignored.</summary>
    public static void SetSFXVolume(float volume)
    {
        if (volume is >= 0 and <= 1) Desk.Volume = volume;
    }

    public static void PlayPlaylistClip(string playlist, string clip) => Desk.Music.Play(playlist, clip);

    public static void NextPlaylistClip() => Desk.Music.Next();

    public static void RandomPlaylistClip() => Desk.Music.PlayRandom();

    public static void StopPlaylist() => Desk.Music.Stop();

    /// <summary>The level is over: until the music starts anew only the interface and the jingles are heard.</summary>
    public static void TemporaryStopAll() => Desk.StopForNow();

    /// <param name="delay">Seconds.</param>
    public static void Play2DSfx(string name, float delay = 0, float volume = 1) => Desk.Play(name, volume, delay);

    public static void Play3DSfxAtTransform(string name, Transform transform, float delay = 0) => Desk.PlayAt(name, transform, delay);

    public static void Play3DSfxAtPosition(string name, Vector3 position, float delay = 0) => Desk.PlayAt(name, position, delay);

    /// <summary>Starts a sound, or stops all of its name.</summary>
    public static void SetSpecific2DSfx(string name, bool on, float delay = 0)
    {
        if (on) Play2DSfx(name, delay);
        else StopSpecificSfx(name);
    }

    public static void SetSpecific3DSfxAtTransform(string name, Transform transform, bool on, float delay = 0)
    {
        if (on) Play3DSfxAtTransform(name, transform, delay);
        else StopSpecificSfx(name);
    }

    public static void SetSpecific3DSfxAtPosition(string name, Vector3 position, bool on, float delay = 0)
    {
        if (on) Play3DSfxAtPosition(name, position, delay);
        else StopSpecificSfx(name);
    }

    public static void StopSpecificSfx(string name) => Desk.Stop(name);

    public static bool IsSfxPlaying(string name) => Desk.IsPlaying(name);

    public static void ChangeSfxPitch(string name, float pitch) => Desk.SetPitch(name, pitch);

    public static void PauseSfx(params ReadOnlySpan<string> names)
    {
        foreach (string name in names) Desk.Pause(name);
    }

    public static void UnpauseSfx(params ReadOnlySpan<string> names)
    {
        foreach (string name in names) Desk.Resume(name);
    }

    public static void SetVolumeSfx(string name, float volume) => Desk.SetVolume(name, volume);

    /// <summary>Fades to silence and stops; the next one has its usual volume again.</summary>
    public static void FadeOutToStopSfx(string name, float fadeTime) => Desk.FadeOut(name, fadeTime);
}
