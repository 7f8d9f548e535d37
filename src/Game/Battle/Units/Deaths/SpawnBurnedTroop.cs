/*
 * Spawns burning soldiers where they climb out, on the first signal with health at zero or less,
 * and gives each a goal of his own to run to. The flag _spawned lets later signals pass until the
 * unit is enabled again.
 */
namespace Drellix.Game.Battle.Units;

/// <summary>Lets the crew run out of a vehicle that was destroyed, in flames.</summary>
public sealed class SpawnBurnedTroop : Component
{
    const string Sound = "burning-scream";

    [Setting("Who runs.")] BurnedTroop _troop;
    [Setting("Where they climb out; they run on in this direction.")] Transform _spawnPoint;
    [Setting] int _spawnNumber = 3;
    [Setting("World units that they run.")] float _moveLength = 2;
    [Setting("Seconds between two burning soldiers.")] float _gapTime = 0.1f;

    bool _spawned;

    protected override void OnCreated() => ListenWhileOn<EnemyHealthChangeSignal>(OnHealthChange);

    protected override void OnEnabled() => _spawned = false;

    void OnHealthChange(EnemyHealthChangeSignal signal)
    {
        if (_spawned || signal.currentHealth > 0) return;
        _spawned = true;
        AudioManager.Play2DSfx(Sound);
        var start = _spawnPoint.Position.WithZ(0);
        // Leads from the unit's centre out through the spawn point: with that point 1 unit to the
        // right and a length of 2, the end lies 3 units to the right.
        var end = start + (start - Transform.Position).Flat().Normal().At(0) * _moveLength;
        for (int i = 0; i < _spawnNumber; i++)
            PoolServices.SpawnEnemy(_troop.Object, start).Object.Get<BurnedTroop>()!.Run(end + World.Random.InDisc().At(0) * 2, i * _gapTime);
    }
}
