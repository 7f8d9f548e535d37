/*
 * Flies round a centre one unit below the squad. Each Fly moves the angle on, finds its point on
 * the circle and steps towards that, so the drone also follows when the squad moves.
 */
namespace Drellix.Game.Battle.Abilities;

/// <summary>Circles the squad; from afar it first hurries to the circle.</summary>
public sealed class DroneMoveAroundPlayerAction : ADroneMoveAction
{
    const float HurryFactor = 1.5f;

    [Setting("Of the circle, in world units.")] float _radius = 4;
    [Setting("Factor on the speed of its angle.")] float _scaleAngleSpeed = 1;
    [Inject] readonly PlayerTransform _playerTransform;

    /// <summary>Degrees from the right, counter-clockwise.</summary>
    float _currentAngle;

    protected override void Fly()
    {
        float speed = _staticConfigs.DroneNormalSpeed;
        var centre = (_playerTransform.Squad.Position - Vector3.UnitY).WithZ(_height);
        // Speed over radius gives radians a second: speed 4 on radius 4 is 1 radian, about 57.3
        // degrees.
        _currentAngle = Angles.To360(_currentAngle + _scaleAngleSpeed * speed / _radius * (180 / MathF.PI) * GameTime.StepLength);
        var onCircle = centre + Angles.DirectionFromRight(_currentAngle).At(0) * _radius;
        var drone = baseDrone.Transform.Position;
        var fromCentre = (drone - centre).Flat();
        if (fromCentre.LengthSquared() > _radius * _radius + 0.01f)
        {
            // Used from the next step on, so that the drone joins the circle at its near side.
            _currentAngle = Angles.FromRight(fromCentre);
            speed *= HurryFactor;
        }
        MoveTo(Vectors.Toward(drone, onCircle, speed * GameTime.StepLength));
    }
}
