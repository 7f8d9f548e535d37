namespace Drellix.Game.App.Audio;

/// <summary>Plays a sound when an animation state begins, and again at one point of each of its loops.</summary>
public sealed class PlaySoundOnAnim : StateBehaviour
{
    [Setting(Names = "Sound")] string _sfxName = "";
    [Setting("Share of a loop.")] float _triggerPos = 0.5f;

    float _last;

    public override void OnEnter(in StateInfo state)
    {
        _last = state.Time;
        AudioManager.Play2DSfx(_sfxName);
    }

    public override void OnFrame(in StateInfo state)
    {
        // Frames seldom land on the point, so it counts when it was passed since the last one.
        if (MathF.Floor(state.Time - _triggerPos) > MathF.Floor(_last - _triggerPos)) AudioManager.Play2DSfx(_sfxName);
        _last = state.Time;
    }
}
