/*
 * Passes each order on to a list of strategies, but lets only the one at _shootIndex fire. OnStep
 * draws lots while the unit is in a fight and may set that index to the special one; Shoot uses it
 * once and goes back to 0. The list needs at least one entry, and _specialShootIndex must lie
 * within it.
 */
namespace Drellix.Game.Battle.Strategies;

/// <summary>Fires the first of several strategies, and now and then the special one.</summary>
public sealed class HelicopterShootStrategy : AEnemyShootStrategy
{
    [Setting] AEnemyShootStrategy[] _shootStrategies = [];
    [Setting("Percent.")] int _chanceShootSpecial = 55;
    [Setting("Which one is special, counted from 0.")] int _specialShootIndex = 1;
    [Setting("Seconds of a fight between two draws.")] float _timeToCalculate = 1.5f;
    [Inject] readonly EnemyState _enemyState;

    float _timeElapsed;
    int _shootIndex;

    public override bool IsShooting => false;

    public override string? FindMiss(Transform rig, Transform barrel) =>
        _shootStrategies.Select(strategy => strategy.FindMiss(rig, barrel)).FirstOrDefault(static miss => miss is not null);

    public override void Init(Transform barrel, Transform? target)
    {
        foreach (var strategy in _shootStrategies) strategy.Init(barrel, target);
    }

    public override void ChangeTarget(Transform? newTarget)
    {
        foreach (var strategy in _shootStrategies) strategy.ChangeTarget(newTarget);
    }

    public override void Shoot()
    {
        _shootStrategies[_shootIndex].Shoot();
        _shootIndex = 0;
    }

    public override void StopShoot()
    {
        foreach (var strategy in _shootStrategies) strategy.StopShoot();
        // A special shot that was drawn but not fired is lost.
        _shootIndex = 0;
    }

    protected override void OnStep()
    {
        if (!_enemyState.IsAggro) return;
        _timeElapsed += GameTime.StepLength;
        if (_timeElapsed <= _timeToCalculate) return;
        _timeElapsed = 0;
        // A failed draw leaves an earlier success standing, so slow fire raises the odds: at 55
        // percent, two draws before a shot give about 80.
        if (World.Random.Range(0, 100) < _chanceShootSpecial) _shootIndex = _specialShootIndex;
    }
}
