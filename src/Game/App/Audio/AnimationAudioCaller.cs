/*
 * Counts world time from the entry into a state and plays a sound once the count reaches a set
 * share of the state's length, once per entry or once per loop.
 */
namespace Drellix.Game.App.Audio;

/// <summary>Plays a sound at a moment of an animation state.</summary>
public sealed class AnimationAudioCaller : StateBehaviour
{
    [Setting(Names = "Sound")] string _audioName = "";
    [Setting("Plays the sound again in every loop of the state.")] bool _loop;
    [Setting("When, in percent of the state's length.")] float _audioTimeEvent = 50;

    float _prepareTime = -1, _timing;
    bool _allowUpdate, _triggered;

    public override void OnEnter(in StateInfo state)
    {
        (_timing, _triggered) = (0, false);
        // Worked out on the first entry only, while it is still -1; a length of 2 at 50 percent
        // gives 1.
        if (_prepareTime < 0) _prepareTime = state.Length * _audioTimeEvent / 100;
        _allowUpdate = _audioName.Length > 0;
    }

    public override void OnFrame(in StateInfo state)
    {
        if (!_allowUpdate) return;
        _timing += Animator.World.Time.Delta;
        if (_timing >= _prepareTime && !_triggered)
        {
            AudioManager.Play2DSfx(_audioName);
            (_triggered, _allowUpdate) = (true, _loop);
        }
        // Comes after the check above, so a sound set at 100 percent plays before the count
        // restarts.
        if (_loop && _timing >= state.Length) (_timing, _triggered) = (0, false);
    }
}
