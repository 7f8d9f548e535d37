/*
 * Solves a limb in the frame of the shoulder's parent, so that a body that moves or turns doesn't
 * count as a change of pose. Init measures the limb and keeps its first pose; ResolveIK then reads
 * the joints, stretches or pulls them, bends them towards the pole and writes them back. Between
 * reading and writing, all steps work on _positions alone. With _startResolve this happens in each
 * physics step, otherwise whenever ResolveIK is called.
 */
namespace Drellix.Game.Battle.Bosses;

/// <summary>
/// Poses a limb, from its own object upwards, so that its tip reaches a target: joints are pulled to the target and back to the shoulder in
/// turn. It keeps the pose of the start as far as it can, and stretches towards what is out of reach.
/// </summary>
public sealed class FabrikIK : Component, IChecked
{
    [Setting("Made at the tip without one.")] Transform? _target;
    [Setting("The limb bends towards it.")] Transform? _pole;
    [Setting("Joints above the tip.")] int _boneDepth = 2;
    [Setting("Most rounds of pulling.")] int _iterations = 10;
    [Setting("World units by which the tip may miss.")] float _accuracyDistance = 0.001f;
    [Setting("Share of the way back to the first pose, 0 to 1, before it pulls.")] float SnapBackStrength = 1;
    [Setting("Poses the limb in each physics step.")] bool _startResolve = true;

    /// <summary>From the shoulder to the tip.</summary>
    Transform[] _bones = [];
    /// <summary>
    /// Both are in the frame of _root. _startWays[i] leads from joint i to the next, and
    /// _lengths[i] is its length, so there is one joint more than there are lengths.
    /// </summary>
    Vector3[] _positions = [], _startWays = [];
    Quaternion[] _startRotations = [];
    float[] _lengths = [];
    float _completeLength;
    Transform? _root;

    public IEnumerable<string> Check()
    {
        var bone = Transform;
        for (int i = 0; i < _boneDepth; i++)
        {
            // Init climbs the same parents without asking, so the depth has to fit the hierarchy.
            if (bone.Parent is { } parent) bone = parent;
            else yield return $"boneDepth is {_boneDepth}; only {i} objects lie above the tip.";
        }
    }

    /// <summary>Takes the pose of now as the first one.</summary>
    public void Init()
    {
        int joints = _boneDepth + 1;
        (_bones, _positions, _startWays) = (new Transform[joints], new Vector3[joints], new Vector3[joints]);
        (_startRotations, _lengths, _completeLength) = (new Quaternion[joints], new float[_boneDepth], 0);
        var bone = Transform;
        // Fills from the tip up, so that index 0 is the shoulder. The last round doesn't climb,
        // which leaves bone at the shoulder and its parent as _root; FromWorld needs that below.
        for (int i = _boneDepth; i >= 0; i--)
        {
            _bones[i] = bone;
            if (i > 0) bone = bone.Parent!;
        }
        _root = bone.Parent;
        if (_target is null)
        {
            // Lies under _root and at the tip, so it goes along with the body and the limb keeps
            // its pose until someone moves it.
            _target = new SceneObject(Object.Name + " Target", _root).Transform;
            _target.Position = Transform.Position;
        }
        for (int i = 0; i < _boneDepth; i++)
        {
            _startWays[i] = FromWorld(_bones[i + 1].Position) - FromWorld(_bones[i].Position);
            _lengths[i] = _startWays[i].Length();
            _completeLength += _lengths[i];
        }
        for (int i = 0; i < joints; i++) _startRotations[i] = Quaternion.Conjugate(RootRotation) * _bones[i].Rotation;
    }

    public void ResolveIK()
    {
        // Holds before the first Init, and again when _boneDepth has changed; the pose at that
        // moment then becomes the first one.
        if (_lengths.Length != _boneDepth) Init();
        for (int i = 0; i < _bones.Length; i++) _positions[i] = FromWorld(_bones[i].Position);
        var target = FromWorld(_target!.Position);
        // Compares squares to save a root. Bones of 1 and 2 reach 3, so a target at exactly 3
        // already stretches the limb.
        if (Vector3.DistanceSquared(target, _positions[0]) >= _completeLength * _completeLength) Stretch(target);
        else Pull(target);
        if (_pole is not null) BendTowards(FromWorld(_pole.Position));
        // Goes from the shoulder to the tip, because placing a parent carries its children along;
        // each child is put right afterwards. A bone's turn is the one from its first direction to
        // its present one, on top of its first rotation.
        for (int i = 0; i < _boneDepth; i++)
        {
            var turn = Rotations.FromTo(_startWays[i], _positions[i + 1] - _positions[i]);
            _bones[i].Place(ToWorld(_positions[i]), RootRotation * turn * _startRotations[i]);
        }
        _bones[^1].Position = ToWorld(_positions[^1]);
    }

    protected override void OnStarted() => Init();

    protected override void OnStep()
    {
        if (_startResolve) ResolveIK();
    }

    void Stretch(Vector3 target)
    {
        var way = (target - _positions[0]).Normal();
        for (int i = 1; i < _positions.Length; i++) _positions[i] = _positions[i - 1] + way * _lengths[i - 1];
    }

    void Pull(Vector3 target)
    {
        // Each joint is drawn to its place behind the one just moved. With 1 the first pose is
        // restored whole, so the result doesn't depend on the last step; with 0 pulling starts
        // from the pose as it is.
        for (int i = 0; i < _boneDepth; i++)
            _positions[i + 1] = Vector3.Lerp(_positions[i + 1], _positions[i] + _startWays[i], Math.Clamp(SnapBackStrength, 0, 1));
        for (int round = 0; round < _iterations; round++)
        {
            _positions[^1] = target;
            // Pulls from the target inwards and leaves out the shoulder; the next loop starts at
            // the shoulder and restores each length from there. Only that second pass can make the
            // tip miss the target, so the check follows it.
            for (int i = _boneDepth - 1; i > 0; i--) _positions[i] = _positions[i + 1] + (_positions[i] - _positions[i + 1]).Normal() * _lengths[i];
            for (int i = 1; i <= _boneDepth; i++) _positions[i] = _positions[i - 1] + (_positions[i] - _positions[i - 1]).Normal() * _lengths[i - 1];
            if (Vector3.Distance(_positions[^1], target) < _accuracyDistance) return;
        }
    }

    void BendTowards(Vector3 pole)
    {
        // Only joints between shoulder and tip can bend, so a limb of one bone stays as it is.
        for (int i = 1; i < _boneDepth; i++)
        {
            var axis = (_positions[i + 1] - _positions[i - 1]).Normal();
            if (!axis.HasDirection()) continue;
            Vector3 joint = _positions[i] - _positions[i - 1], wanted = pole - _positions[i - 1];
            // Compares joint and pole by their parts square to the axis between the two
            // neighbours. Turning about that axis keeps the distances to both, so the bone lengths
            // hold.
            float angle = Vectors.SignedAngle(joint - axis * Vector3.Dot(joint, axis), wanted - axis * Vector3.Dot(wanted, axis), axis);
            _positions[i] = _positions[i - 1] + Vector3.Transform(joint, Rotations.About(axis, angle));
        }
    }

    Quaternion RootRotation => _root?.Rotation ?? Quaternion.Identity;

    /// <summary>
    /// Undoes ToWorld. Scale plays no part, so lengths stay in world units; without a root both
    /// leave the place unchanged.
    /// </summary>
    Vector3 FromWorld(Vector3 place) => Vector3.Transform(place - (_root?.Position ?? default), Quaternion.Conjugate(RootRotation));

    Vector3 ToWorld(Vector3 place) => Vector3.Transform(place, RootRotation) + (_root?.Position ?? default);
}
