namespace Drellix.Game.Battle.Units;

/// <summary>
/// Sends the next unit to a spot as soon as the one before has died there, until the boss comes. Each unit of the level appears with
/// an effect.
/// </summary>
public sealed class DummySpawner : Component
{
    [Setting("Seconds from a death to the next unit.")] float _timeWaitRespawn = 1;
    [Setting("Where units appear.", PlaysOnce = true)] SceneObject? _spawnEffect;
    [Setting("Those that it keeps manned.", Required = true)] SpawnSpot[] _spawnSpots = [];

    bool _enable;

    protected override void OnCreated()
    {
        Listen<LevelStateChangedSignal>(OnStateChanged);
        Listen<EnemySpawnSignal>(OnSpawn);
        Listen<EnemyDieSignal>(OnDie);
    }

    void OnStateChanged(LevelStateChangedSignal signal)
    {
        _enable = signal.State == LevelState.Started;
        if (!_enable) StopRoutines();
    }

    void OnSpawn(EnemySpawnSignal signal)
    {
        if (_spawnEffect is not null) PoolServices.SpawnEffect(_spawnEffect, signal.enemy.Transform.Position, GameServices.RotIdentity);
    }

    void OnDie(EnemyDieSignal signal)
    {
        if (_enable && Array.Find(_spawnSpots, spot => spot.Unit == signal.enemy) is { } spot) StartRoutine(Respawn(spot));
    }

    IEnumerator<Wait> Respawn(SpawnSpot spot)
    {
        yield return Wait.Seconds(_timeWaitRespawn);
        spot.Spawn();
    }
}
