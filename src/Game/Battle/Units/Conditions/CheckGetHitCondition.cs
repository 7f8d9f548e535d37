namespace Drellix.Game.Battle.Units;

/// <summary>The unit has lost health since a call remembered it.</summary>
public sealed class CheckGetHitCondition : ACondition
{
    [Setting] BaseEnemy _enemy;

    float _healthCheckPoint;

    public void MarkHealthCheckPoint() => _healthCheckPoint = _enemy.Health;

    public override bool IsFilled() => _enemy.Health < _healthCheckPoint;
}
