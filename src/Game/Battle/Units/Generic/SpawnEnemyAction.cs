/*
 * Counts triggered time in Step and calls Spawn whenever the interval is reached, up to a limit.
 * Spawn sets the unit up and then announces it.
 */
namespace Drellix.Game.Battle.Units;

/// <summary>Sends out one hostile unit after the other while its trigger holds. Its limit counts for its whole life.</summary>
public sealed class SpawnEnemyAction : AConditionalAction, IChecked
{
    [Setting("Template of the units.")] SceneObject _enemyPrefab;
    [Setting("Seconds of the trigger between two units.")] float _intervalTime = 3;
    [Setting("Where the units appear.")] Transform _spawnpoint;
    [Setting] int _maxSpawned = 4;
    [Setting("At each unit.")] Calls _onSpawn = new();

    readonly EnemySpawnSignal _enemySpawn = new();
    float _timer;
    int _spawned;

    public IEnumerable<string> Check()
    {
        if (_enemyPrefab.Get<BaseEnemy>() is null) yield return $"\"{_enemyPrefab.Name}\" is no unit.";
        if (_intervalTime <= 0) yield return $"intervalTime is {_intervalTime}; units need time between them.";
    }

    protected override void Step()
    {
        bool isDone = _spawned >= _maxSpawned;
        if (!IsTriggered)
        {
            // At the limit it goes on running until the trigger lets go, and only then ends.
            if (isDone) End();
            return;
        }
        if (isDone) return;
        _timer += GameTime.StepLength;
        // With 3 set, the first unit comes after 3 seconds of the trigger, not at once; a pause
        // neither adds to the timer nor clears it.
        if (_timer >= _intervalTime) Spawn();
    }

    void Spawn()
    {
        _timer = 0;
        _spawned++;
        _onSpawn.Run();
        var unit = PoolServices.SpawnEnemy(_enemyPrefab, _spawnpoint.Position.WithZ(0)).Object;
        unit.GetBelow<MoveArea>()?.CalculateMoveArea();
        unit.GetBelow<ABrainAction>()?.SetupForGroup();
        _enemySpawn.enemy = unit.Get<BaseEnemy>()!;
        // Fired last, so that listeners meet a unit whose move area and brain were set up before.
        _signal.Fire(_enemySpawn);
    }
}
