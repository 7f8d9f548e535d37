namespace Drellix.Game.App.Device;

/// <summary>Applies the player's options to sound and vibration. It starts before all else in its scene, so that no music begins at a wrong volume.</summary>
[Order(-1000)]
public sealed class InitSettings : Component
{
    [Inject] readonly GameSettings _settings;

    protected override void OnStarted()
    {
        AudioManager.LoadSettings(_settings);
        VibrationManager.LoadSettings(_settings);
    }
}
