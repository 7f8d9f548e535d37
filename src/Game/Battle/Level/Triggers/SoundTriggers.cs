namespace Drellix.Game.Battle.Level;

// Sounds of places.

/// <summary>Heard from the start of the level.</summary>
public sealed class AmbientSoundInMap : Component
{
    [Setting(Names = "Sound", Required = true)] string _sound = "";

    protected override void OnStarted() => AudioManager.Play2DSfx(_sound);
}

/// <summary>Heard once, when the squad first comes.</summary>
public sealed class OneTimeSoundTrigger : OneTimeColliderTrigger
{
    [Setting(Names = "Sound", Required = true)] string _sound = "";
    [Setting] float _volume = 1;

    public override void OnTrigger()
    {
        if (!AudioManager.IsSfxPlaying(_sound)) AudioManager.Play2DSfx(_sound, volume: _volume);
    }
}

/// <summary>Heard as long as the squad is there.</summary>
public sealed class SoundInRangeTrigger : ColliderTrigger
{
    [Setting(Names = "Sound", Required = true)] string _sound = "";
    [Setting] float _volume = 1;

    public override void OnTrigger() => AudioManager.Play2DSfx(_sound, volume: _volume);

    public override void ExitTrigger() => AudioManager.FadeOutToStopSfx(_sound, 1);
}

/// <summary>Ends a sound that began elsewhere.</summary>
public sealed class StopSoundTrigger : ColliderTrigger
{
    [Setting(Names = "Sound", Required = true)] string _sound = "";

    public override void OnTrigger() => AudioManager.FadeOutToStopSfx(_sound, 1);
}
