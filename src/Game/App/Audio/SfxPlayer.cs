/*
 * Plays one named sound through AudioManager whenever PlaySfx is called, once or as a timed
 * series, flat or from a transform.
 */
using R3;

namespace Drellix.Game.App.Audio;

/// <summary>A sound of the scene that others start.</summary>
public sealed class SfxPlayer : Component
{
    [Setting(Names = "Sound")] string _sfxName = "";
    [Setting("Seconds.")] float _delay;
    [Setting("Heard from the place of the transform.")] bool _play3DSound;
    [Setting] Transform? _soundTransform;
    [Setting] bool _multiplePlay;
    [Setting("How many times.")] int _timePlay = 2;
    [Setting("Seconds of game time.")] float _delayBetween = 0.1f;

    public void PlaySfx()
    {
        if (_multiplePlay && _timePlay >= 2) PlayMultipleSound();
        else Play(_delay);
    }

    /// <summary>
    /// With the default settings the sounds come about 0.1 and 0.2 seconds after the call. Play
    /// gets 0 because the timer already contains the delay.
    /// </summary>
    void PlayMultipleSound() =>
        World.Streams.Timer(_delay + _delayBetween, MathF.Max(_delayBetween, 0.001f), Clock.Scaled).Take(_timePlay).Listen(this, _ => Play(0));

    void Play(float delay)
    {
        if (_play3DSound) AudioManager.Play3DSfxAtTransform(_sfxName, _soundTransform ?? Transform, delay);
        else AudioManager.Play2DSfx(_sfxName, delay);
    }
}
