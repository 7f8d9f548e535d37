namespace Drellix.Game.Battle.Strategies;

/// <summary>Keeps the actor on a circle around something, and turns it to where it goes.</summary>
public class CircleAroundTargetStrategy : AEnemyMoveStrategy
{
    [Setting("Turns to where the actor goes.")] protected Transform _rotateBody;
    [Setting("What it circles.")] protected Transform _turret;
    [Setting("Degrees a second, counter-clockwise.")] float _speed = 1;
    [Setting("World units.")] float _radius = 3;
    [Setting("World units of the circle above what it circles.")] float height = 2;
    [Setting] AEnemyAnimator? _animator;

    protected Vector3 _pivotTurret;
    protected float _currentAngle;
    Vector2 _direction;

    public override void Init()
    {
        FindPivot();
        _currentAngle = Vectors.SignedAngle(Vector2.UnitX, (_rotateBody.Position - _pivotTurret).Flat());
    }

    public override Vector2 ComputeNextMovement(float deltaTime)
    {
        _currentAngle += _speed * deltaTime;
        var next = _pivotTurret.Flat() + Angles.DirectionFromRight(_currentAngle) * _radius;
        _direction = (next - _rotateBody.Position.Flat()).Normal();
        _animator?.SetMovement(AEnemyAnimator.MOVE_VALUE_RUN);
        return next;
    }

    /// <summary>The body follows without delay.</summary>
    public override Quaternion ComputeNextRotation(float deltaTime)
    {
        _rotateBody.Rotation = Heading.OfUnit(_direction.At(0));
        return Quaternion.Identity;
    }

    protected void FindPivot() => _pivotTurret = _turret.Position - Vector3.UnitZ * height;
}
