namespace Drellix.Game.Battle.Level;

/// <summary>Engines, flames and beams are silent while the game stands still. Nobody else would stop a sound without an end.</summary>
public sealed class AudioOnPauseManager : Component
{
    [Setting("All that go on without an end, unless some are named.", Names = "Sound")] string[] _audiosNeedToPauseOnAction = [];
    [Inject] readonly SignalBus _signalBus;

    string[] _names = [];

    protected override void OnCreated()
    {
        _names = _audiosNeedToPauseOnAction;
        if (_names.Length == 0) _names = [.. World.Content.All<Sound>().Where(static sound => sound.Loops).Select(static sound => sound.Name)];
        _signalBus.Subscribe<TimeScaleChangeSignal>(OnTimeScale);
    }

    /// <summary>Whoever leaves in the middle of a battle would else hear them at home.</summary>
    protected override void OnDisabled()
    {
        foreach (string name in _names) AudioManager.StopSpecificSfx(name);
    }

    void OnTimeScale(TimeScaleChangeSignal signal)
    {
        if (signal.scaleValue == 0) AudioManager.PauseSfx(_names);
        else if (signal.scaleValue >= 1) AudioManager.UnpauseSfx(_names);
    }
}
