namespace Drellix.Game.Battle.Strategies;

/// <summary>Stands still.</summary>
public sealed class BehaviourStanding : AEnemyMoveStrategy
{
    [Setting] BaseEnemy _base;
    [Setting("Keeps its heading.")] Transform _rotateBody;

    public override Vector2 ComputeNextMovement(float deltaTime) => _base.Transform.Position.Flat();

    public override Quaternion ComputeNextRotation(float deltaTime) => _rotateBody.Rotation;
}
