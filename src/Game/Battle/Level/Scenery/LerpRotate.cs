/*
 * Keeps its own world position from step to step, so that the movement of its parent leaves it
 * behind, and then draws it a share of the way back to its resting place. The angle by which it
 * lags, seen from the swivel, sets how far it swings.
 */
namespace Drellix.Game.Battle.Level;

/// <summary>A part that lags behind what carries it and swings, as a load on a rope.</summary>
public sealed class LerpRotate : Component
{
    [Setting("Share of the way back to its place in each physics step.")] float _speed = 0.05f;
    [Setting("Share of the turn in each physics step.")] float _speedRotate = 0.05f;
    [Setting("Degrees of swing for each degree that it lags.")] float _mul = 3;
    [Setting("Where it hangs.")] Transform _swivelAxis;

    Vector3 _originLocal, _previousPosition;

    protected override void OnStarted()
    {
        _originLocal = Transform.LocalPosition;
        _previousPosition = Transform.Position;
    }

    protected override void OnStep()
    {
        // Undoes what the parent has carried it since the last step; without this it would follow
        // rigidly and never lag.
        Transform.Position = _previousPosition;
        Transform.LocalPosition = Vector3.Lerp(Transform.LocalPosition, _originLocal, _speed);
        // Local positions are subtracted, so the swivel and this part need the same parent.
        var rope = (_swivelAxis.LocalPosition - Transform.LocalPosition).Flat();
        var rest = (_swivelAxis.LocalPosition - _originLocal).Flat();
        // A lag of 10 degrees asks for a swing of 30; from rest, the next line turns 5 percent of
        // that, 1.5 degrees.
        float swing = rope.HasDirection() && rest.HasDirection() ? Angles.Difference(Angles.FromUp(rope), Angles.FromUp(rest)) * _mul : 0;
        Transform.LocalRotation = Quaternion.Slerp(Transform.LocalRotation, Rotations.FromEuler(0, 0, swing), _speedRotate);
        _previousPosition = Transform.Position;
    }
}
