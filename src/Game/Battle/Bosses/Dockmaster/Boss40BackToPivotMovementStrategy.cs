/*
 * Moves sideways as its base does until it is nearer to the pivot than Near, then stops and
 * answers with the pivot's own place, so it ends exactly there.
 */
namespace Drellix.Game.Battle.Bosses;

/// <summary>Runs back to a place and stops there.</summary>
public sealed class Boss40BackToPivotMovementStrategy : ASideMoveStrategy
{
    [Setting("The place to which it goes back.", Required = true)] Transform _targetPos;

    protected override float Goal => _targetPos.Position.X;

    public override Vector2 ComputeNextMovement(float deltaTime)
    {
        if (MathF.Abs(Here.X - Goal) >= Near) return base.ComputeNextMovement(deltaTime);
        Stop();
        return _targetPos.Position.Flat();
    }
}
