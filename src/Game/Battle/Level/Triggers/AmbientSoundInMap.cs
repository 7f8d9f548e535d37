namespace Drellix.Game.Battle.Level;

/// <summary>Heard from the start of the level to its end.</summary>
public sealed class AmbientSoundInMap : Component
{
    [Setting(Names = "Sound", Required = true)] string _sound = "";

    protected override void OnStarted() => AudioManager.Play2DSfx(_sound);

    /// <summary>Whoever leaves in the middle of a level would else hear it at home.</summary>
    protected override void OnDisabled() => AudioManager.StopSpecificSfx(_sound);
}
