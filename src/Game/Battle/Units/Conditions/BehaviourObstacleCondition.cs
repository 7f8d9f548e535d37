/*
 * Casts a flat ray towards the target's current position at each question, and lets a setting
 * choose which outcome fills the condition.
 */
namespace Drellix.Game.Battle.Units;

/// <summary>Something stands between a part of the unit and the target, or nothing does.</summary>
public sealed class BehaviourObstacleCondition : ACondition
{
    [Setting("From where it looks; its own object without one.")] Transform? castStartPoint;
    [Setting("Layers that block the way, as a mask.")] int mask = 1 << Layers.Obstacle;
    [Setting("Holds when nothing does.")] bool _noObstacle;
    [Inject] readonly IEnemyTarget _enemyTarget;

    public override bool IsFilled()
    {
        var here = (castStartPoint ?? Transform).Position;
        var target = _enemyTarget.GetCurrentTargetPosition();
        bool isBlocked = World.Physics.Ray(here.Flat(), (target - here).Flat(), Vector3.Distance(here, target), mask, out _);
        // The setting flips the answer: a hit counts while _noObstacle is false, a free way while
        // it is true.
        return isBlocked != _noObstacle;
    }
}
