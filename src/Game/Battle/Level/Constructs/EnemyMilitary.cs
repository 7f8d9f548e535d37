/*
 * Counts time each step and, once the interval is over and the squad is near, sends out a soldier
 * at the door, until all are out or it is destroyed.
 */
namespace Drellix.Game.Battle.Level;

/// <summary>Barracks: soldiers come out one after another while the squad is near.</summary>
public sealed class EnemyMilitary : ADestroyableConstruct
{
    [Setting("The soldier.")] SceneObject _enemyPrefab;
    [Setting("Seconds between two soldiers.")] float _intervalTime = 3;
    [Setting("The door.")] Transform? _spawnpoint;
    [Setting("Square of the distance within which the squad is noticed.")] float _findPlayerSqrRange = 100;
    [Setting("Soldiers in it.")] int _maxSpawned = 4;
    [Inject] readonly PlayerTransform _playerTransform;

    float _timer;
    int _spawned;

    protected override void OnStep()
    {
        if (_spawned >= _maxSpawned) return;
        _timer += GameTime.StepLength;
        if (_timer < _intervalTime || IsDestroyed()) return;
        // Too far leaves the timer full, so the next soldier comes on the first step with the
        // squad in range; with 100 that is under 10 units.
        if (Vector2.DistanceSquared(_playerTransform.GetPosition.Flat(), Transform.Position.Flat()) >= _findPlayerSqrRange) return;
        _timer = 0;
        _spawned++;
        Reinforcements.SendOut(_enemyPrefab, (_spawnpoint ?? Transform).Position, Signals);
    }
}
