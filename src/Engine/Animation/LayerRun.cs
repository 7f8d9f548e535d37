/*
 * Plays one layer of an animator's motions. Advance moves the clock of the present state and,
 * during a crossing, of the next one, fires clip events and frame hooks, then lets a waiting
 * follower or the first open way pick what comes; Add then lays the clips onto the shared joint
 * poses. State time counts passes of the clip, not seconds. Hooks and events may call back in here
 * and change the state, so fields are set before hooks run and read again after them.
 */
namespace Drellix.Engine.Animation;

/// <summary>Where one animator stands in one layer: a state, and while two cross, the next one.</summary>
sealed class LayerRun
{
    struct Playing
    {
        public MotionState State;
        public StateBehaviour[] Behaviours;

        /// <summary>In passes of the clip.</summary>
        public double Time;
    }

    readonly Animator _animator;
    readonly Motions _motions;
    readonly StateBehaviour[][] _behaviours;
    Playing _now, _next;
    /// <summary>
    /// Both in seconds: the full length of the crossing, and how much of it has passed.
    /// </summary>
    float _blend, _blended;
    bool _isCrossing;
    (int Next, Action? Over)? _follower;

    public LayerRun(Animator animator, Motions motions, MotionLayer layer)
    {
        (_animator, _motions, Layer, Weight) = (animator, motions, layer, layer.Weight);
        // Same order as the layer's states, so one index finds both a state and this animator's
        // own copies of its behaviours.
        _behaviours = Array.ConvertAll(layer.States, state => Array.ConvertAll(state.Behaviours, behaviour => behaviour.CopyFor(animator)));
    }

    public MotionLayer Layer { get; }

    /// <summary>How strongly it moves the joints, 0 to 1.</summary>
    public float Weight { get; set; }

    /// <summary>The old state until the crossing is over.</summary>
    public StateInfo Info => _now.State is null ? default : InfoOf(_now);

    /// <summary>
    /// Cuts over without blending. A running crossing is closed first, so both of its states get
    /// their exit hooks before the new one enters.
    /// </summary>
    public void Start(int state, float time = 0)
    {
        Leave();
        _follower = null;
        _now = Make(state, time);
        Enter(_now);
    }

    /// <summary>What comes when the present state has played through, unless another one starts before.</summary>
    /// <param name="next">-1 for nothing.</param>
    public void Follow(int next, Action? over) => _follower = (next, over);

    /// <summary>Ends without the exit hooks, as when a hidden body comes back.</summary>
    public void Clear()
    {
        _now = _next = default;
        _isCrossing = false;
        _follower = null;
        Weight = Layer.Weight;
    }

    /// <summary>
    /// With no blend time, or nothing playing to blend from, this is a plain start.
    /// </summary>
    public void Cross(int state, float blend)
    {
        if (blend <= 0 || _now.State is null)
        {
            Start(state);
            return;
        }
        // Only two states can be mixed, so an unfinished crossing jumps to its end and its target
        // becomes the old state of this one.
        if (_isCrossing) Finish();
        _follower = null;
        (_next, _blend, _blended, _isCrossing) = (Make(state, 0), blend, 0, true);
        Enter(_next);
    }

    public void Advance(float seconds)
    {
        if (_now.State is null) return;
        // Only the state with the larger share of a crossing fires clip events: with a blend of
        // 0.2 the old one leads until 0.1 seconds have passed.
        Move(ref _now, seconds, isLeading: !_isCrossing || _blended < _blend / 2);
        if (_now.State is null) return;
        if (_isCrossing)
        {
            Move(ref _next, seconds, isLeading: _blended >= _blend / 2);
            _blended += seconds;
            // Asked again because an event or hook in the move above may have ended the crossing.
            if (_isCrossing && _blended >= _blend) Finish();
        }
        if (_isCrossing || _now.State is null) return;
        // Before the pass is over a waiting follower does not block the ways; one that opens drops
        // it.
        if (_follower is { } follower && _now.Time >= 1) GoOn(follower.Next, follower.Over);
        else Choose();
    }

    public void Add(JointPose[] joints)
    {
        if (_now.State is null) return;
        // 0.05 seconds into a blend of 0.2 gives the next state 0.25 and leaves the old one 0.75.
        float share = _isCrossing ? Math.Clamp(_blended / _blend, 0, 1) : 0;
        Add(_now, joints, (1 - share) * Weight);
        if (_isCrossing) Add(_next, joints, share * Weight);
    }

    void GoOn(int next, Action? over)
    {
        _follower = null;
        if (next >= 0) Start(next);
        // Runs after the start, which clears the follower, so the callback can set a new one that
        // lasts.
        if (over is not null) Guard.Run(over);
    }

    void Choose()
    {
        bool isOver = _now.Time >= 1;
        if (!TryTake(Layer.Exits, isOver, isExit: true)) TryTake(_now.State.Ways, isOver, isExit: false);
    }

    bool TryTake(MotionWay[] ways, bool isOver, bool isExit)
    {
        foreach (var way in ways)
        {
            // Skips ways that could not be prepared and, for the layer's exits, the state already
            // playing, which would otherwise restart itself while the condition holds.
            if (way.To < 0 || (isExit && Layer.States[way.To] == _now.State) || !way.IsOpen(_animator.Values, isOver)) continue;
            // Triggers go off before the crossing, so the enter hooks already see them taken.
            way.Take(_animator.Values, _motions);
            Cross(way.To, way.Blend);
            return true;
        }
        return false;
    }

    void Finish()
    {
        var old = _now;
        (_now, _isCrossing) = (_next, false);
        _next = default;
        Exit(old);
    }

    void Leave()
    {
        if (_isCrossing) Finish();
        var old = _now;
        // Emptied before the exit hooks, which therefore see no present state.
        _now = default;
        if (old.State is not null) Exit(old);
    }

    Playing Make(int state, float time) => new() { State = Layer.States[state], Behaviours = _behaviours[state], Time = time };

    void Enter(in Playing playing)
    {
        var info = InfoOf(playing);
        foreach (var behaviour in playing.Behaviours) behaviour.OnEnter(info);
    }

    void Exit(in Playing playing)
    {
        var info = InfoOf(playing);
        foreach (var behaviour in playing.Behaviours) behaviour.OnExit(info);
    }

    void Move(ref Playing playing, float seconds, bool isLeading)
    {
        var state = playing.State;
        float speed = state.SpeedBy < 0 ? state.Speed : _animator.Values[state.SpeedBy];
        // Seconds become passes: 0.1 seconds at speed 2 in a clip of 0.5 seconds adds 0.4.
        double from = playing.Time, to = from + seconds * speed / LengthOf(state);
        playing.Time = to;
        if (isLeading)
            for (int i = 0; i < state.Clips.Length; i++)
                if (state.Clips[i].Events.Length > 0 && ShareOf(state, i) >= 0.5f) Fire(state.Clips[i], from, to);
        // An event may have put another state in this place; its frame hooks must not run for the
        // old state's step.
        if (playing.Behaviours.Length == 0 || playing.State != state) return;
        var info = InfoOf(playing);
        foreach (var behaviour in playing.Behaviours) behaviour.OnFrame(info);
    }

    void Fire(MotionClip clip, double from, double to)
    {
        // Counts how often the step passes the event's point. At 0.25, going from 0.9 to 1.3 gives
        // 0 and 1, so it runs once; a clip that does not loop is capped at 0 and stays silent
        // after its first pass.
        foreach (var each in clip.Events)
        {
            double at = Math.Min(each.Time / clip.Time, 1);
            // An event at the very start belongs to the first moment of the state.
            int before = from <= 0 ? -1 : (int)Math.Floor(from - at), now = (int)Math.Floor(to - at);
            if (!clip.IsLooping) (before, now) = (Math.Min(before, 0), Math.Min(now, 0));
            for (; before < now; before++) _animator.Operations.Run(each.Do);
        }
    }

    void Add(in Playing playing, JointPose[] joints, float weight)
    {
        if (weight <= 0) return;
        for (int i = 0; i < playing.State.Clips.Length; i++)
        {
            var clip = playing.State.Clips[i];
            float share = ShareOf(playing.State, i) * weight;
            if (share <= 0) continue;
            // Blended clips share the count of passes, so clips of different length stay in step;
            // one that does not loop holds its last pose.
            float time = clip.IsLooping ? (float)(playing.Time - Math.Floor(playing.Time)) * clip.Time : MathF.Min((float)playing.Time, 1) * clip.Time;
            foreach (var track in clip.Tracks) track.Add(ref joints[track.Joint], time, share);
        }
    }

    StateInfo InfoOf(in Playing playing) => new(playing.State.Name, (float)playing.Time, LengthOf(playing.State));

    float LengthOf(MotionState state)
    {
        if (state.Clips is [var only]) return only.Time;
        float length = 0;
        for (int i = 0; i < state.Clips.Length; i++) length += state.Clips[i].Time * ShareOf(state, i);
        // Without clips a pass lasts one second, which keeps the division in Move valid and lets
        // the state end.
        return length > 0 ? length : 1;
    }

    /// <summary>How much of the state one of its clips is.</summary>
    float ShareOf(MotionState state, int clip)
    {
        if (state.Clips.Length == 1) return 1;
        // The number is a position along the clips: 1.25 among three gives shares of 0, 0.75 and
        // 0.25.
        float at = state.By < 0 ? 0 : Math.Clamp(_animator.Values[state.By], 0, state.Clips.Length - 1);
        return MathF.Max(0, 1 - MathF.Abs(at - clip));
    }
}
