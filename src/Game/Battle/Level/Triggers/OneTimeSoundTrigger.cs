/*
 * Plays its sound on the first tagged entry; if that sound is already playing then, nothing starts
 * and the one chance is spent.
 */
namespace Drellix.Game.Battle.Level;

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
