namespace Drellix.Game.Battle.Level;

/// <summary>Heard as long as the squad is there.</summary>
public sealed class SoundInRangeTrigger : ColliderTrigger
{
    [Setting(Names = "Sound", Required = true)] string _sound = "";
    [Setting] float _volume = 1;

    public override void OnTrigger() => AudioManager.Play2DSfx(_sound, volume: _volume);

    public override void ExitTrigger() => AudioManager.FadeOutToStopSfx(_sound, 1);
}
