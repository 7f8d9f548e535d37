namespace Drellix.Engine.Animation;

/// <summary>
/// Clips and the states that choose between them, for all bodies whose joints have the same names. One set serves any number
/// of animators and never changes at run time.
/// </summary>
public sealed class Motions
{
    [Setting] string _name = "";

    [Setting("Parameters that hold a number")]
    string[] _numbers = [];

    [Setting("Parameters that are on or off")]
    string[] _switches = [];

    [Setting("Parameters that are on until a way takes them")]
    string[] _triggers = [];

    [Setting] MotionClip[] _clips = [];

    [Setting("The first one leads, further ones play on top")]
    MotionLayer[] _layers = [];

    int[]? _parameters;

    public string Name => _name;

    internal MotionClip[] Clips => _clips;

    internal bool HasStates => _layers.Length > 0;

    /// <summary>Its layers, or one with a state for each clip.</summary>
    internal MotionLayer[] Played { get; private set; } = [];

    /// <summary>Ids of the parameters: numbers, then switches, then triggers.</summary>
    internal int[] Parameters => _parameters ?? throw new InvalidOperationException($"Motions \"{_name}\" are not prepared.");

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

    internal int ClipOf(string name) => Array.FindIndex(_clips, clip => clip.Name == name);

    /// <summary>Turns names into numbers, once. What is wrong is logged and left out.</summary>
    internal void Prepare()
    {
        if (_parameters is not null) return;
        _parameters = [.. _numbers.Concat(_switches).Concat(_triggers).Select(Animator.IdOf)];
        Joints = [.. _clips.SelectMany(clip => clip.Tracks).Select(track => track.Name).Distinct()];
        foreach (var clip in _clips) clip.Prepare(Joints);
        Played = _layers.Length > 0 ? _layers : [MotionLayer.Of(_clips)];
        foreach (var layer in Played) layer.Prepare(this);
    }

    internal void Report(string fault) => Log.Error($"Motions \"{_name}\": {fault}");
}
