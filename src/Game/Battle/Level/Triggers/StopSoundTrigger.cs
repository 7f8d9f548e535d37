namespace Drellix.Game.Battle.Level;

/// <summary>Ends a sound that began elsewhere.</summary>
public sealed class StopSoundTrigger : ColliderTrigger
{
    [Setting(Names = "Sound", Required = true)] string _sound = "";

    public override void OnTrigger() => AudioManager.FadeOutToStopSfx(_sound, 1);
}
