/*
 * Each step adds to a timer; when it is full and the squad is near, one of the gates, picked at
 * random, spawns a unit. It stops for good when all units are out or the building is destroyed.
 */
namespace Drellix.Game.Battle.Level;

/// <summary>A building that sends out units through its gates, by chance, while the squad is near.</summary>
public sealed class EnemyMilitaryWithSpawner : ADestroyableConstruct
{
    [Setting("The gates.", Required = true)] UnitSpawner[] _spawners = [];
    [Setting("Seconds between two units.")] float _intervalTime = 3;
    [Setting("Square of the distance within which the squad is noticed.")] float _findPlayerSqrRange = 100;
    [Setting("Units in it.")] int _maxSpawned = 4;
    [Inject] readonly PlayerTransform _playerTransform;

    float _timer;
    int _spawned;

    protected override void OnStep()
    {
        if (_spawned >= _maxSpawned || IsDestroyed()) return;
        _timer += GameTime.StepLength;
        if (_timer < _intervalTime) return;
        if (Vector2.DistanceSquared(_playerTransform.GetPosition.Flat(), Transform.Position.Flat()) >= _findPlayerSqrRange) return;
        // Reset only when a unit leaves, so time spent waiting for the squad counts towards the
        // next one.
        _timer = 0;
        _spawned++;
        World.Random.Pick(_spawners).Spawn();
    }
}
