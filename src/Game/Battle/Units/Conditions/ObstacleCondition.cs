/*
 * Casts a flat ray from the unit to the target's current position; the derived class asks the same
 * and turns the answer round.
 */
namespace Drellix.Game.Battle.Units;

/// <summary>Something stands between the unit and its target.</summary>
public class ObstacleCondition : ACondition
{
    [Setting("Layers that block the way, as a mask.")] int mask = 1 << Layers.Obstacle;
    [Inject] readonly IEnemyTarget _enemyTarget;

    public override bool IsFilled()
    {
        var here = Transform.Position.Flat();
        var way = _enemyTarget.GetCurrentTargetPosition().Flat() - here;
        // The ray is as long as the way, so what stands behind the target does not count.
        return World.Physics.Ray(here, way, way.Length(), mask, out _);
    }
}

public sealed class NoObstacleCondition : ObstacleCondition
{
    public override bool IsFilled() => !base.IsFilled();
}
