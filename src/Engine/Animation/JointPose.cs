namespace Drellix.Engine.Animation;

[Flags]
enum JointParts : byte { None = 0, Place = 1, Turn = 2, Scale = 4, Alpha = 8, Shown = 16 }

/// <summary>How far the clips move one joint from its rest pose in this frame.</summary>
struct JointPose
{
    public Vector3 Move, Turn, Growth;

    /// <summary>Distance from full opacity.</summary>
    public float Fade;

    public bool IsShown;

    /// <summary>What any clip touches.</summary>
    public JointParts Parts;
}

/// <summary>
/// One moved object. What others write to it between frames is its new rest pose, so a body can be steered while it moves
/// its limbs; what a clip no longer touches goes back to rest once and is then left alone.
/// </summary>
struct Joint(Transform? at, bool isOwn)
{
    Vector3 _restPosition, _position, _restScale, _scale;
    Quaternion _restRotation, _rotation;
    float _restAlpha, _alpha;
    JointParts _driven;
    bool _wasShown;

    public void Show(in JointPose pose)
    {
        var parts = pose.Parts | _driven;
        if (parts == JointParts.None || !at.IsAlive()) return;
        if ((parts & JointParts.Place) != 0)
        {
            var now = at.LocalPosition;
            if ((_driven & JointParts.Place) == 0 || now != _position) _restPosition = now;
            // The animator's own object moves along its own axes, so that y is height however it stands.
            _position = _restPosition + (isOwn ? Vector3.Transform(pose.Move, at.LocalRotation) : pose.Move);
            at.LocalPosition = _position;
        }
        if ((parts & JointParts.Turn) != 0)
        {
            var now = at.LocalRotation;
            if ((_driven & JointParts.Turn) == 0 || now != _rotation) _restRotation = now;
            _rotation = pose.Turn == default ? _restRotation : _restRotation * Rotations.FromEuler(pose.Turn);
            at.LocalRotation = _rotation;
        }
        if ((parts & JointParts.Scale) != 0)
        {
            var now = at.LocalScale;
            if ((_driven & JointParts.Scale) == 0 || now != _scale) _restScale = now;
            at.LocalScale = _scale = _restScale * (Vector3.One + pose.Growth);
        }
        if ((parts & JointParts.Alpha) != 0)
        {
            var now = Tinting.Get(at);
            if ((_driven & JointParts.Alpha) == 0 || now.A != _alpha) _restAlpha = now.A;
            _alpha = _restAlpha * (1 + pose.Fade);
            Tinting.Set(at, now.WithAlpha(_alpha));
        }
        if ((pose.Parts & JointParts.Shown) != 0)
        {
            if ((_driven & JointParts.Shown) == 0) _wasShown = at.Object.IsSwitchedOn;
            at.Object.SetActive(pose.IsShown);
        }
        else if ((_driven & JointParts.Shown) != 0) at.Object.SetActive(_wasShown);
        _driven = pose.Parts;
    }
}
