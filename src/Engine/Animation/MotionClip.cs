namespace Drellix.Engine.Animation;

/// <summary>A movement of some joints over a time.</summary>
[ContentName("Clip")]
public sealed class MotionClip
{
    [Setting] public string Name { get; private set; } = "";

    [Setting("Seconds")]
    float _time = 1;

    [Setting("Starts again when it is over; else the last pose stays")]
    bool _loop;

    [Setting] internal MotionTrack[] Tracks { get; private set; } = [];

    [Setting] internal MotionEvent[] Events { get; private set; } = [];

    public float Time => MathF.Max(1e-3f, _time);

    public bool IsLooping => _loop;

    internal void Prepare(string[] joints)
    {
        foreach (var track in Tracks) track.Prepare(joints, _loop);
    }
}

/// <summary>Moves the object of its name below the animator; "this" is the animator's own.</summary>
[ContentName("Track")]
public sealed class MotionTrack
{
    [Setting] public string Name { get; private set; } = "this";

    [Setting("Seconds and way from the rest place")]
    KeyLine _at;

    [Setting("Seconds and degrees about x, y and z, from the rest pose")]
    KeyLine _turn;

    [Setting("Seconds and factor, one for all sides or three")]
    KeyLine _scale;

    [Setting("Seconds and share of the opacity")]
    Curve _alpha;

    [Setting("Seconds and 1 for shown or 0 for hidden")]
    Curve _show;

    internal int Joint { get; private set; }

    internal void Prepare(string[] joints, bool isLooping)
    {
        Joint = Array.IndexOf(joints, Name);
        _at = _at.Smooth(isLooping);
        _turn = _turn.Smooth(isLooping);
        _scale = _scale.Smooth(isLooping);
    }

    /// <summary>Adds the pose at a time to a joint.</summary>
    internal void Add(ref JointPose pose, float time, float weight)
    {
        if (!_at.IsEmpty)
        {
            pose.Move += _at.At(time) * weight;
            pose.Parts |= JointParts.Place;
        }
        if (!_turn.IsEmpty)
        {
            pose.Turn += _turn.At(time) * weight;
            pose.Parts |= JointParts.Turn;
        }
        if (!_scale.IsEmpty)
        {
            pose.Growth += (_scale.At(time) - Vector3.One) * weight;
            pose.Parts |= JointParts.Scale;
        }
        if (!_alpha.IsEmpty)
        {
            pose.Fade += (_alpha.At(time) - 1) * weight;
            pose.Parts |= JointParts.Alpha;
        }
        if (!_show.IsEmpty && weight >= 0.5f)
        {
            // A switch holds until its next key, so the keys are not joined by a slope.
            pose.IsShown = Held(_show, time) >= 0.5f;
            pose.Parts |= JointParts.Shown;
        }
    }

    static float Held(Curve curve, float time)
    {
        var keys = curve.Keys;
        float value = keys[0].Y;
        foreach (var key in keys)
            if (key.X <= time + 1e-4f) value = key.Y;
        return value;
    }
}

/// <summary>Calls an operation of a component on the animator's own object.</summary>
[ContentName("Event")]
public sealed class MotionEvent
{
    [Setting("Seconds since the clip's start")] public float Time { get; private set; }

    [Setting("A public operation, with at most a whole number", Required = true)] public string Do { get; private set; } = "";
}
