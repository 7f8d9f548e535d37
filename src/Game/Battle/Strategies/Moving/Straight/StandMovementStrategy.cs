namespace Drellix.Game.Battle.Strategies;

/// <summary>Holds its post where no agent finds ways, such as on a roof.</summary>
public sealed class StandMovementStrategy : AStraightMoveStrategy
{
    /// <summary>World units from its post that don't bother it.</summary>
    const float Slack = 1;

    [Setting("World units a second of its way back.")] float _movementSpeed = 1;

    Vector2 _originPosition;

    public override void Init() => _originPosition = Here;

    public override Vector2 ComputeNextMovement(float deltaTime)
    {
        var way = _originPosition - Here;
        return way.Length() <= Slack ? Stand() : Go(way.Normal() * (_movementSpeed * deltaTime), AEnemyAnimator.MOVE_VALUE_WALK);
    }
}
