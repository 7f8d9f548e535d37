namespace Drellix.Engine.Animation;

/// <summary>
/// Clips and the states that choose between them, for all bodies whose joints have the same names. One set serves any number
/// of animators and never changes at run time.
/// </summary>
public sealed class Motions
{
    [Setting] public string Name { get; private set; } = "";

    [Setting("Parameters that hold a number")]
    string[] _numbers = [];

    [Setting("Parameters that are on or off")]
    string[] _switches = [];

    [Setting("Parameters that are on until a way takes them")]
    string[] _triggers = [];

    [Setting] internal MotionClip[] Clips { get; private set; } = [];

    [Setting("The first one leads, further ones play on top")]
    MotionLayer[] _layers = [];

    int[]? _parameters;

    internal bool HasStates => _layers.Length > 0;

    /// <summary>Its layers, or one with a state for each clip.</summary>
    internal MotionLayer[] Played { get; private set; } = [];

    /// <summary>Ids of the parameters: numbers, then switches, then triggers.</summary>
    internal int[] Parameters => _parameters ?? throw new InvalidOperationException($"Motions \"{Name}\" are not prepared.");

    /// <summary>Names of the objects that the clips move.</summary>
    internal string[] Joints { get; private set; } = [];

    /// <summary>A layer can be in that state. Motions without states have one for each clip.</summary>
    public bool HasState(string state, int layer = 0)
    {
        if (!HasStates) return layer == 0 && ClipOf(state) >= 0;
        return layer >= 0 && layer < _layers.Length && _layers[layer].StateOf(state) >= 0;
    }

    internal int SlotOf(int parameter) => Parameters.AsSpan().IndexOf(parameter);

    internal bool IsTrigger(int slot) => slot >= _numbers.Length + _switches.Length;

    internal int ClipOf(string name) => Array.FindIndex(Clips, clip => clip.Name == name);

    /// <summary>Turns names into numbers, once. What is wrong is logged and left out.</summary>
    internal void Prepare()
    {
        if (_parameters is not null) return;
        _parameters = [.. _numbers.Concat(_switches).Concat(_triggers).Select(Animator.IdOf)];
        Joints = [.. Clips.SelectMany(clip => clip.Tracks).Select(track => track.Name).Distinct()];
        foreach (var clip in Clips) clip.Prepare(Joints);
        Played = _layers.Length > 0 ? _layers : [MotionLayer.Of(Clips)];
        foreach (var layer in Played) layer.Prepare(this);
    }

    internal void Report(string fault) => Log.Error($"Motions \"{Name}\": {fault}");
}
