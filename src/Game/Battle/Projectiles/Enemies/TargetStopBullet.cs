namespace Drellix.Game.Battle.Projectiles;

/// <summary>Flies to its place and stands there until its time is over.</summary>
public sealed class TargetStopBullet : EnemyBulletBaseWithEventMark
{
    /// <summary>Squared world units from which it is there.</summary>
    const float Near = 0.3f;

    [Setting("It stands.")] Calls _onStopMoveEvent = new();

    Vector3 _targetPos;
    bool _reachTarget;

    public void SetStopTarget(Vector3 targetPos) => (_targetPos, _reachTarget) = (targetPos, false);

    public override void UpdateMove(float deltaTime)
    {
        if (!_shooting) return;
        _selfTimeCount += deltaTime;
        if (ResolveRelease() || IsPausing || _reachTarget) return;
        Steer(deltaTime);
        var next = Transform.Position + (_targetPos - Transform.Position).Normal() * (_speed * deltaTime);
        _reachTarget = Vector3.DistanceSquared(next, _targetPos) <= Near;
        Transform.Position = _reachTarget ? _targetPos : next;
        if (_reachTarget) _onStopMoveEvent.Run();
    }
}
