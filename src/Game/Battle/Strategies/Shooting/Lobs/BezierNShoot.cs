/*
 * Lobs one bullet at the goal, higher with distance: 8 units at heightPerUnit 1 put the control
 * point 8 up, so the arc rises 4.
 */
namespace Drellix.Game.Battle.Strategies;

/// <summary>At the target. The farther, the higher.</summary>
public sealed class BezierNShoot : ALobStrategy
{
    [Setting("Height of the control point for each unit of distance.")] float heightPerUnit = 1;

    public override void Shoot()
    {
        var from = Barrel.Position;
        var goal = Goal;
        Throw(from, goal, heightPerUnit * Vector3.Distance(from, goal));
    }
}
