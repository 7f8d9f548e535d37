namespace Drellix.Game.Battle.Strategies;

/// <summary>Keeps at attack range on its own side of the target, straight over whatever lies between.</summary>
public abstract class ADirectAimBehaviour : AAimBehaviour
{
    const float NearSquared = 0.1f;

    Vector3 _cachedDestination;

    protected virtual Vector3 Facing => _cachedDestination - Here;

    protected sealed override void GoTo(Vector3 place) => _cachedDestination = place;

    protected override bool Move(float deltaTime, float turnSpeed)
    {
        float speed = _baseEnemy.GetEnemyRecord().MovementSpeed;
        _rigidbody2D.MoveTo(Vectors.Toward(Here.Flat(), _cachedDestination.Flat(), speed * deltaTime));
        var facing = Facing.WithZ(0);
        if (facing.HasDirection()) _rotateBody.Rotation = Rotations.Toward(_rotateBody.Rotation, Heading.OfUnit(facing), turnSpeed * deltaTime);
        return Vector2.DistanceSquared(Here.Flat(), _cachedDestination.Flat()) >= NearSquared;
    }
}

/// <summary>Goes on moving while it fires.</summary>
public sealed class MovingAimBehaviour : ADirectAimBehaviour;

/// <summary>Stands while it fires.</summary>
public sealed class SteadyAimBehaviour : ADirectAimBehaviour
{
    public override void AimUpdate(float deltaTime, bool isShooting, bool inAttackRange)
    {
        if (isShooting) Standing();
        else base.AimUpdate(deltaTime, isShooting, inAttackRange);
    }
}
