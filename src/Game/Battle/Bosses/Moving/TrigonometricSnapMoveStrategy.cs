namespace Drellix.Game.Battle.Bosses;

/// <summary>Runs on a circle around something. It appears on it with the first step, wherever it was.</summary>
public sealed class TrigonometricSnapMoveStrategy : AEnemyMoveStrategy
{
    [Setting("1 counter-clockwise, -1 clockwise, 0 stands.")] int _clockwise = 1;
    [Setting("World units.")] float _radius = 5;
    [Setting("The middle.", Required = true)] Transform _target;
    [Setting("Its table has the speed.")] BaseEnemy _baseEnemy;

    /// <summary>Degrees from right, counter-clockwise; and those of a physics step.</summary>
    float _angle, _angleSpeed;

    Vector2 _way;

    Vector2 Place => _baseEnemy.Transform.Position.Flat();

    public override void OnExecute()
    {
        _angle = Angles.FromRight(Place - _target.Position.Flat());
        _angleSpeed = float.RadiansToDegrees(_baseEnemy.GetEnemyRecord().MovementSpeed * GameTime.StepLength / _radius);
    }

    public override Vector2 ComputeNextMovement(float deltaTime)
    {
        _angle += _angleSpeed * _clockwise;
        var next = _target.Position.Flat() + Angles.DirectionFromRight(_angle) * _radius;
        _way = next - Place;
        return next;
    }

    public override Quaternion ComputeNextRotation(float deltaTime) => Heading.OfUnit(_way.At(0));
}
