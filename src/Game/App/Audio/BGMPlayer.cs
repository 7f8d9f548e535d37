namespace Drellix.Game.App.Audio;

/// <summary>Starts the music of its scene.</summary>
public sealed class BGMPlayer : Component
{
    protected override void OnStarted() => AudioManager.ReplayBackgroundMusic();
}
