/*
 * Spawns drones for one ship in answer to its health signals. OnCreated subscribes, OnHealthChange
 * releases at most one drone per signal, and _spawned counts them up to _spawnQuantity until
 * OnDisabled finds the ship destroyed and clears the count for its next life.
 */
namespace Drellix.Game.Battle.Units;

/// <summary>Releases a drone with each hit on its ship, once that has lost enough health.</summary>
public sealed class SpawnDroneAction : Component, IChecked
{
    [Setting("Template of the drones.")] SceneObject _dronePrefab;
    [Setting("Where the drones start.")] Transform _spawnPoint;
    [Setting("Drones of the ship.")] int _spawnQuantity = 2;
    [Setting("Share of its health, 0 to 1, from which it releases them.")] float _triggerHealthPercent = 0.5f;
    [Inject] readonly SignalBus _signalBus;

    int _spawned;

    public IEnumerable<string> Check()
    {
        if (_dronePrefab.Get<ShipDrone>() is null) yield return $"\"{_dronePrefab.Name}\" is no ShipDrone.";
    }

    protected override void OnCreated() => _signalBus.Subscribe<EnemyHealthChangeSignal>(OnHealthChange);

    /// <summary>One that only falls asleep gets no further drones.</summary>
    protected override void OnDisabled()
    {
        if (Get<BaseEnemy>()?.IsDestroyed() == true) _spawned = 0;
    }

    void OnHealthChange(EnemyHealthChangeSignal signal)
    {
        // A signal at 0 health releases nothing. With a share of 0.5 and 100 full health, 60 left
        // gives 0.6 and is passed over, while exactly 50 releases a drone.
        if (signal.currentHealth <= 0 || _spawned >= _spawnQuantity || signal.currentHealth / signal.maxHealth > _triggerHealthPercent) return;
        _spawned++;
        PoolServices.SpawnEnemy(_dronePrefab, _spawnPoint.Position).Object.Get<ShipDrone>()?.Active(Transform, Object.Id);
    }
}
