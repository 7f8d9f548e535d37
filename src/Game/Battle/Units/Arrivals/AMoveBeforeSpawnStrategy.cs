/*
 * Moves a transform from the place of its appearance to its goal and then calls back. Each
 * subclass chooses the goal and the speed, and Go turns them into a tween. The spawners announce
 * their unit in the callback, so a Move that never calls it leaves the unit unable to fight or be
 * hit.
 */
using Drellix.Engine.Tweens;

namespace Drellix.Game.Battle.Units;

/// <summary>Leads a unit in before it may fight.</summary>
public abstract class AMoveBeforeSpawnStrategy : Component
{
    /// <param name="arrived">To be called at the end of the way.</param>
    public abstract void Move(Transform unit, Vector3 from, Action arrived);

    protected static void Go(Transform unit, Vector3 from, Vector3 to, float speed, Action arrived)
    {
        // 16 world units at a speed of 8 take 2 seconds. Where start and goal are the same there
        // is no tween, and arrived runs before Move returns.
        float seconds = Vector3.Distance(from, to) / speed;
        if (seconds > 0) unit.MoveTo(to, seconds).OnComplete(arrived);
        else arrived();
    }
}

/// <summary>Straight down, or up.</summary>
public sealed class LandingWaterMove : AMoveBeforeSpawnStrategy
{
    [Setting("World units a second.")] float landingSpeed = 8;
    [Setting("World units below the ground at which it ends.")] float landingHeight;
    [Setting("Dust or a splash.", PlaysOnce = true)] SceneObject? landingEffect;

    /// <summary>
    /// Only the height changes. The effect appears where the moved transform has ended.
    /// </summary>
    public override void Move(Transform unit, Vector3 from, Action arrived) => Go(unit, from, from.WithZ(landingHeight), landingSpeed, () =>
    {
        arrived();
        if (landingEffect is not null) PoolServices.SpawnEffect(landingEffect, unit.Position, GameServices.RotIdentity);
    });
}

/// <summary>
/// Heads for the position of the area's own transform, not for a random place inside.
/// </summary>
public sealed class MoveTowardArea : AMoveBeforeSpawnStrategy
{
    [Setting] MoveArea _area;
    [Setting("World units a second.")] float moveSpeed = 8;

    public override void Move(Transform unit, Vector3 from, Action arrived) => Go(unit, from, _area.Transform.Position, moveSpeed, arrived);
}

public sealed class MoveTowardPoint : AMoveBeforeSpawnStrategy
{
    [Setting] Transform _endPoint;
    [Setting("World units a second.")] float moveSpeed = 2;
    [Setting("The unit looks to where it goes.")] bool updateRotation;

    public override void Move(Transform unit, Vector3 from, Action arrived)
    {
        // UnitSpawner moves itself with the unit as its child, hence the search below the moved
        // transform.
        if (updateRotation && unit.Object.GetBelow<BaseEnemy>() is { } enemy) Heading.SnapTo(enemy.RotateBody, _endPoint.Position);
        Go(unit, from, _endPoint.Position, moveSpeed, arrived);
    }
}
