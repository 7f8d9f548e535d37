/*
 * Raises one speed, shared by both parts, by a fixed amount in each step up to a limit. Execute
 * sets it back to the start, and a stop ends the action at its next step without a further turn.
 */
namespace Drellix.Game.Battle.Bosses;

/// <summary>Spins two parts faster and faster, each time to a side by chance. They keep their last angles.</summary>
public sealed class Boss85ChangePhaseRotate : AConditionalAction
{
    [Setting("Spins.", Required = true)] Transform _railGunTurret, _rocketTurret;
    [Setting("The own axis of each.")] RotationAxis _railGunAxis = RotationAxis.Y, _rocketAxis = RotationAxis.Y;
    [Setting("Degrees a second.")] float _startSpeed = 15, _maxSpeed = 45;
    [Setting("Degrees a second that it gains in a physics step.")] float _acceleration = 4.5f;
    [Setting("Factor on the speed of each; below 0 the other way round.")] float _railGunSpeedMultiply = 1, _rocketSpeedMultiply = -1;

    float _speed;
    int _side = 1;

    public override void Execute()
    {
        base.Execute();
        _speed = _startSpeed;
        // Flips the side kept from the last run or leaves it, so the same side may come twice in a
        // row.
        if (World.Random.Range(0, 2) == 0) _side = -_side;
    }

    protected override void Step()
    {
        if (IsStopped)
        {
            End();
            return;
        }
        // From 15 with 4.5 a step come 19.5, 24 and so on; the seventh step is held at 45.
        _speed = MathF.Min(_speed + _acceleration, _maxSpeed);
        Spin(_railGunTurret, _railGunAxis, _railGunSpeedMultiply);
        Spin(_rocketTurret, _rocketAxis, _rocketSpeedMultiply);
    }

    void Spin(Transform part, RotationAxis axis, float factor)
    {
        float degrees = _speed * factor * _side * GameTime.StepLength;
        part.LocalRotation *= Rotations.About(axis.Direction(), degrees);
    }
}
