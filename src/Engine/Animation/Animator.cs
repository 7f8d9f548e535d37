using System.Collections.Concurrent;

namespace Drellix.Engine.Animation;

/// <summary>
/// Moves the joints below its object by the clips of some motions. Their states choose the clips; motions without states, and
/// jointed figures on screens, are played by the clip's name. Hidden and shown again, it starts anew.
/// </summary>
[Partner]
public sealed class Animator : Component
{
    static readonly ConcurrentDictionary<string, int> _ids = new();
    static int _lastId;

    [Setting] Motions? _motions;

    [Setting("Factor of the playing speed")]
    float _speed = 1;

    [Setting("The clip that plays from the start, where motions have no states")]
    string _clip = "";

    Motions? _playing;
    LayerRun[] _layers = [];
    Joint[] _joints = [];
    JointPose[] _poses = [];
    bool _startsAnew = true;

    public Motions? Motions
    {
        get => _motions;
        set
        {
            if (_motions == value) return;
            _motions = value;
            if (IsOn) Begin();
        }
    }

    public float Speed
    {
        get => _speed;
        set => _speed = value;
    }

    internal float[] Values { get; private set; } = [];

    /// <summary>Place in the list of all that are on.</summary>
    internal int Slot { get; set; } = -1;

    internal ObjectOperations Operations => field ??= new ObjectOperations(Object);

    /// <summary>The number of a parameter's name, the same for all motions. Take it once, then set by it.</summary>
    public static int IdOf(string parameter) => _ids.GetOrAdd(parameter, static _ => Interlocked.Increment(ref _lastId));

    /// <summary>The state that a layer is in; while two cross, still the old one.</summary>
    public StateInfo State(int layer = 0) => layer >= 0 && layer < _layers.Length ? _layers[layer].Info : default;

    /// <summary>How strongly a layer plays on top of the others, 0 to 1, until the object is hidden.</summary>
    public void SetWeight(int layer, float weight)
    {
        if (_playing != _motions) Bind();
        if (layer >= 0 && layer < _layers.Length) _layers[layer].Weight = weight;
    }

    public void SetNumber(int parameter, float value)
    {
        int slot = SlotOf(parameter);
        if (slot >= 0) Values[slot] = value;
    }

    public void SetNumber(string parameter, float value) => SetNumber(IdOf(parameter), value);

    /// <summary>0 for a parameter that the motions don't have.</summary>
    public float Number(int parameter) => SlotOf(parameter) is >= 0 and var slot ? Values[slot] : 0;

    public void SetSwitch(int parameter, bool isOn) => SetNumber(parameter, isOn ? 1 : 0);

    public void SetSwitch(string parameter, bool isOn) => SetSwitch(IdOf(parameter), isOn);

    public bool IsSet(int parameter) => Number(parameter) != 0;

    public void SetTrigger(int parameter) => SetNumber(parameter, 1);

    public void ResetTrigger(int parameter) => SetNumber(parameter, 0);

    /// <summary>Operations for content.</summary>
    public void Trigger(string parameter) => SetTrigger(IdOf(parameter));

    public void SetOn(string parameter) => SetSwitch(parameter, true);

    public void SetOff(string parameter) => SetSwitch(parameter, false);

    /// <summary>Goes to a state of any layer, or to a clip where there are no states.</summary>
    public void Play(string name) => Play(name, -1);

    /// <param name="layer">-1 looks in all.</param>
    /// <param name="blend">Seconds in which the old state fades.</param>
    /// <param name="time">Share of the clip at which it starts.</param>
    public void Play(string name, int layer, float blend = 0, float time = 0)
    {
        if (Find(name, layer, out int state) is not { } on) return;
        if (blend > 0) on.Cross(state, blend);
        else on.Start(state, time);
    }

    /// <summary>Plays a clip or state to its end, then another one. For jointed figures on screens, such as a badge that turns up and then shines.</summary>
    /// <param name="then">Left out, the last pose stays.</param>
    /// <param name="over">Called once when the first has played through; never when something else is played before.</param>
    public void PlayThrough(string name, string? then = null, Action? over = null)
    {
        if (Find(name, -1, out int state) is not { } on) return;
        int next = then is null ? -1 : on.Layer.StateOf(then);
        if (then is not null && next < 0) Log.Warning($"\"{Object.Path}\" has no \"{then}\" to follow \"{name}\".");
        on.Start(state);
        on.Follow(next, over);
    }

    protected internal override void OnEnabled()
    {
        World.Animators.Add(this);
        if (_startsAnew) Begin();
        _startsAnew = false;
    }

    protected internal override void OnDisabled()
    {
        World.Animators.Remove(this);
        if (Object.IsActive) return;
        _startsAnew = true;
        Array.Clear(Values);
    }

    internal void Advance(float seconds)
    {
        seconds *= _speed;
        if (seconds == 0) return;
        foreach (var layer in _layers) layer.Advance(seconds);
        Pose();
    }

    void Pose()
    {
        Array.Clear(_poses);
        foreach (var layer in _layers) layer.Add(_poses);
        for (int i = 0; i < _joints.Length; i++) _joints[i].Show(_poses[i]);
    }

    void Begin()
    {
        if (_playing != _motions) Bind();
        Rest();
        foreach (var layer in _layers) layer.Clear();
        if (_playing is null) return;
        if (_playing.HasStates)
        {
            foreach (var layer in _layers) layer.Start(0);
        }
        else if (_clip.Length > 0) Play(_clip);
        Pose();
    }

    /// <summary>Back to the pose that the clips found.</summary>
    void Rest()
    {
        for (int i = 0; i < _joints.Length; i++) _joints[i].Show(default);
    }

    void Bind()
    {
        Rest();
        _playing = _motions;
        (_layers, _joints, _poses, Values) = ([], [], [], []);
        if (_playing is null) return;
        _playing.Prepare();
        Values = new float[_playing.Parameters.Length];
        _layers = Array.ConvertAll(_playing.Played, layer => new LayerRun(this, _playing, layer));
        _joints = Array.ConvertAll(_playing.Joints, name => name == "this" ? new Joint(Transform, true) : new Joint(Transform.FindDeep(name), false));
        _poses = new JointPose[_joints.Length];
    }

    /// <summary>The first layer with a state or clip of this name; a warning when there is none.</summary>
    LayerRun? Find(string name, int layer, out int state)
    {
        if (_playing != _motions) Bind();
        for (int i = 0; i < _layers.Length; i++)
            if ((layer < 0 || layer == i) && (state = _layers[i].Layer.StateOf(name)) >= 0) return _layers[i];
        state = -1;
        Log.Warning($"\"{Object.Path}\" has no state or clip \"{name}\".");
        return null;
    }

    int SlotOf(int parameter)
    {
        if (_playing != _motions) Bind();
        return _playing?.SlotOf(parameter) ?? -1;
    }
}
