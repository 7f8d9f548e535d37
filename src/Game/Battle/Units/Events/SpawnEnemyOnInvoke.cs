namespace Drellix.Game.Battle.Units;

/// <summary>Announces a unit that stands in the scene already, as if it had just come.</summary>
public sealed class SpawnEnemyOnInvoke : Component
{
    [Setting] BaseEnemy _spawnEnemy;
    [Inject] readonly SignalBus _signalBus;

    public void SpawnExistEnemy() => _signalBus.Fire(new EnemySpawnSignal { enemy = _spawnEnemy });
}
