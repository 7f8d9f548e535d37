/*
 * Plays the named clip, if one is set, and in either case then restarts the music, which also ends
 * AudioManager's TemporaryStopAll.
 */
namespace Drellix.Game.App.Audio;

/// <summary>Starts the music of its scene.</summary>
public sealed class BGMPlayer : Component
{
    [Setting("Without one, the last piece begins anew.", Names = "Music")] string _clip = "";

    protected override void OnStarted()
    {
        if (_clip.Length > 0) World.Audio.Music.Play(_clip);
        AudioManager.ReplayBackgroundMusic();
    }
}
