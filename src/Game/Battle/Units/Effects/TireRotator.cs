/*
 * Compares the body's flattened position and heading with those of the step before, and from the
 * two differences decides whether the roll rigs spin and to which side the steer rigs lean.
 * OnEnabled takes the first sample, so that a move made while this was off does not count as
 * motion. OnStep ends by storing the sample that the next step measures from.
 */
namespace Drellix.Game.Battle.Units;

/// <summary>Rolls the wheels of what moves, and steers them where it turns.</summary>
public sealed class TireRotator : Component
{
    /// <summary>Degrees a second of a wheel that rolls.</summary>
    const float RollSpeed = 360;

    [Setting("What moves.", Required = true)] Transform _tankBody;
    [Setting("Roll.")] Transform[] _tireRotateRigs = [];
    [Setting("World units in a physics step below which it stands.")] float _positionAccuracy = 0.001f;
    [Setting("Steer.")] Transform[] _tireRigs = [];
    [Setting("Degrees to which they steer.")] float _steering = 25;
    [Setting("Share of the way to there that they make in a second.")] float _rotateSpeed = 3;
    [Setting("Degrees by which it turns in a physics step before they steer.")] float _acceptableAngle = 0.2f;

    Vector2 _ahead, _place;

    protected override void OnEnabled() => (_place, _ahead) = (_tankBody.Position.Flat(), _tankBody.Forward.Flat());

    protected override void OnStep()
    {
        Vector2 place = _tankBody.Position.Flat(), ahead = _tankBody.Forward.Flat();
        // Only whether it moved counts, not how far or which way, so the wheels roll at one speed.
        if (Vector2.Distance(place, _place) > _positionAccuracy)
            foreach (var tire in _tireRotateRigs) tire.LocalRotation *= Rotations.FromEuler(RollSpeed * GameTime.StepLength, 0, 0);
        float turn = Vectors.SignedAngle(_ahead, ahead);
        // With the default settings a turn of 0.3 degrees asks for 25 degrees against its sign,
        // and one of 0.1 asks for 0, which straightens the wheels.
        float wanted = MathF.Abs(turn) > _acceptableAngle ? -MathF.Sign(turn) * _steering : 0;
        foreach (var tire in _tireRigs)
            tire.LocalRotation = Quaternion.Slerp(tire.LocalRotation, Rotations.FromEuler(0, wanted, 0), _rotateSpeed * GameTime.StepLength);
        (_place, _ahead) = (place, ahead);
    }
}
