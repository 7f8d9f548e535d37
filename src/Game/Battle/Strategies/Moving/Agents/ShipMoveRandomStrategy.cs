namespace Drellix.Game.Battle.Strategies;

/// <summary>A boat that sails about its area. A hull only moves ahead, and turns slowly.</summary>
public sealed class ShipMoveRandomStrategy : AgentMoveRandomStrategy
{
    /// <summary>Degrees a second.</summary>
    const float TurnSpeed = 40;

    [Setting("The hull.")] Transform rotateBody;

    public override Quaternion ComputeNextRotation(float deltaTime) => rotateBody.Rotation;

    protected override Vector2 Advance(float deltaTime)
    {
        var way = Follow(AEnemyAnimator.MOVE_VALUE_WALK) - Here.Flat();
        return SailingHull.Sail(rotateBody, Here, way, _agent, TurnSpeed, deltaTime);
    }
}
