namespace Drellix.Game.Battle.Units;

/// <summary>
/// A sound without an end, heard as long as its object is on and the battle goes on. Those that share one are heard as one, until the last of
/// them has gone.
/// </summary>
public sealed class LoopWhileOn : Component
{
    [Setting("One that loops.", Names = "Sound", Required = true)] string _sound = "";
    [Inject] readonly SignalBus _signalBus;

    Dictionary<string, int> Counts => World.Part<Sources>().Counts;

    protected override void OnCreated() => _signalBus.Subscribe<LevelStateChangedSignal>(OnLevelState);

    protected override void OnEnabled()
    {
        Counts[_sound] = Counts.GetValueOrDefault(_sound) + 1;
        if (!AudioManager.IsSfxPlaying(_sound)) AudioManager.Play2DSfx(_sound);
    }

    protected override void OnDisabled()
    {
        Counts[_sound]--;
        if (Counts[_sound] == 0) AudioManager.StopSpecificSfx(_sound);
    }

    /// <summary>What a boss has switched on may outlast its script.</summary>
    void OnLevelState(LevelStateChangedSignal signal)
    {
        if (signal.State is LevelState.Victory or LevelState.Defeat) Enabled = false;
    }

    /// <summary>How many are on, by the name of their sound.</summary>
    sealed class Sources
    {
        public Dictionary<string, int> Counts { get; } = [];
    }
}
