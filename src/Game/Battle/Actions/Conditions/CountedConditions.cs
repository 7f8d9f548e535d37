namespace Drellix.Game.Battle.Actions;

/// <summary>Something may still happen: each time is counted by a call.</summary>
public sealed class CheckRunTimesCondition : ACondition
{
    [Setting("Times.")] int _maxRunable;

    int _countRun;

    public void IncreaseCountRun() => _countRun++;

    public override bool IsFilled() => _countRun < _maxRunable;
}

/// <summary>The unit has lost health since a call remembered it.</summary>
public sealed class CheckGetHitCondition : ACondition
{
    [Setting] BaseEnemy _enemy;

    float _healthCheckPoint;

    public void MarkHealthCheckPoint() => _healthCheckPoint = _enemy.Health;

    public override bool IsFilled() => _enemy.Health < _healthCheckPoint;
}
