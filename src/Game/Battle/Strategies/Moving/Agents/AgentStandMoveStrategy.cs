namespace Drellix.Game.Battle.Strategies;

/// <summary>Holds its post, and walks back when it was pushed away.</summary>
public sealed class AgentStandMoveStrategy : ABaseAgentMoveStrategy
{
    /// <summary>World units from its post that don't bother it.</summary>
    const float Slack = 1;

    [Setting("A turret that swings back to its rest.")] Transform? _aimBody;
    [Setting("Degrees a second of the turret.")] float _rotateSpeed = 90;

    Vector3? _post;
    Quaternion _originRotation;

    public override void Init()
    {
        if (_aimBody is not null) _originRotation = _aimBody.LocalRotation;
    }

    public override void OnExecute()
    {
        base.OnExecute();
        _post ??= Here;
    }

    public override Vector2 ComputeNextMovement(float deltaTime)
    {
        var post = _post ?? Here;
        if (_aimBody is not null) _aimBody.LocalRotation = Rotations.Toward(_aimBody.LocalRotation, _originRotation, _rotateSpeed * deltaTime);
        if (Vector2.Distance(Here.Flat(), post.Flat()) <= Slack)
        {
            _animator?.SetMovement(AEnemyAnimator.MOVE_VALUE_IDLE);
            return Here.Flat();
        }
        _agent.Destination = post;
        return Follow(AEnemyAnimator.MOVE_VALUE_WALK);
    }

    /// <summary>From its pool it comes back to another post.</summary>
    protected override void OnEnabled() => _post = null;
}
