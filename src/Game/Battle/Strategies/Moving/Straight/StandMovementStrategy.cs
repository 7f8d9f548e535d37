namespace Drellix.Game.Battle.Strategies;

/// <summary>Holds its post where no agent finds ways, such as on a roof.</summary>
public sealed class StandMovementStrategy : AStraightMoveStrategy
{
    /// <summary>World units from its post that don't bother it.</summary>
    const float Slack = 1;

    [Setting("World units a second of its way back.")] float _movementSpeed = 1;

    Vector2? _post;

    public override void OnExecute() => _post ??= Here;

    public override Vector2 ComputeNextMovement(float deltaTime)
    {
        var way = (_post ?? Here) - Here;
        return way.Length() <= Slack ? Stand() : Go(way.Normal() * (_movementSpeed * deltaTime), AEnemyAnimator.MOVE_VALUE_WALK);
    }

    /// <summary>From its pool it comes back to another post.</summary>
    protected override void OnEnabled() => _post = null;
}
