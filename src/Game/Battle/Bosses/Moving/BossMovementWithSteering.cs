namespace Drellix.Game.Battle.Bosses;

/// <summary>A heavy body on wheels: those in front steer.</summary>
public sealed class BossMovementWithSteering : BossNoTireSteeringMovement
{
    /// <summary>Degrees that the front wheels turn at most.</summary>
    const float MostSteering = 25;

    /// <summary>Of the directions in which it escapes and looks: above it the wheels stand straight.</summary>
    const float Straight = 0.99f;

    [Setting("The front wheels.")] Transform _leftTire, _rightTire;
    [Setting("How the wheels stand when it steers: left, right, not at all.")] Transform _leftDir, _rightDir, _forwardDir;
    [Setting("Degrees in a physics step.")] float _tireRotateSpeed = 0.08f;

    public BossMovementWithSteering() => _rotationSpeed = 0.07f;

    protected override void OnDriving(Vector2 direction, Vector2 wanted)
    {
        float steering = Math.Clamp(Vectors.SignedAngle(direction, wanted), -MostSteering, MostSteering);
        TurnWheels(Heading.OfUnit(_forwardDir.Forward.Flat().Turned(steering).At(0)), _tireRotateSpeed / 2);
    }

    protected override void OnEscaping(BossMovementWay way, Vector2 direction)
    {
        bool isStraight = way == BossMovementWay.BACK || Vector2.Dot(direction, rotateBody.Forward.Flat()) > Straight;
        bool isLeft = way is BossMovementWay.HEAD_LEFT or BossMovementWay.BACK_LEFT;
        var pose = isStraight ? _forwardDir : isLeft ? _leftDir : _rightDir;
        TurnWheels(pose.Rotation, _tireRotateSpeed);
    }

    void TurnWheels(Quaternion pose, float degrees)
    {
        _leftTire.Rotation = Rotations.Toward(_leftTire.Rotation, pose, degrees);
        _rightTire.Rotation = Rotations.Toward(_rightTire.Rotation, pose, degrees);
    }
}
