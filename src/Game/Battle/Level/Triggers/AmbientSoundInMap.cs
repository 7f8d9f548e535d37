namespace Drellix.Game.Battle.Level;

/// <summary>Heard from the start of the level.</summary>
public sealed class AmbientSoundInMap : Component
{
    [Setting(Names = "Sound", Required = true)] string _sound = "";

    protected override void OnStarted() => AudioManager.Play2DSfx(_sound);
}
