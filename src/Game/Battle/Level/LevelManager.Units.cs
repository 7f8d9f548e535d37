namespace Drellix.Game.Battle.Level;

// Who comes, who dies, and whom nobody can aim at.

public sealed partial class LevelManager
{
    readonly EnemyDeathRecordedSignal _enemyDeathRecordedSignal = new();

    /// <summary>By the row of their table: how many there ever were, and how many of them died.</summary>
    readonly Dictionary<int, int> _enemies = [], _deadEnemies = [];

    int _enemyDieByKinetic, _enemyDieByEnergy, _enemyDieByCrush;

    /// <summary>Alive and to be aimed at, in sight or not.</summary>
    public List<BaseEnemy> AliveEnemies { get; } = [];

    public List<ADestroyableConstruct> AliveConstructs { get; } = [];

    /// <summary>All that were ever there.</summary>
    public int TotalEnemy => _enemies.Values.Sum();

    public int TotalDeadEnemy => _deadEnemies.Values.Sum();

    public int TotalAliveEnemy => AliveEnemies.Count;

    public Transform? GetNearestAliveEnemyFromPoint(Vector3 point)
    {
        BaseEnemy? nearest = null;
        float least = float.PositiveInfinity;
        foreach (var enemy in AliveEnemies)
        {
            if (!IsThere(enemy)) continue;
            float distance = Vector3.DistanceSquared(enemy.Transform.Position, point);
            if (distance <= 0 || distance >= least) continue;
            least = distance;
            nearest = enemy;
        }
        return nearest?.Transform;
    }

    public List<T> GetAllSpecificConstructs<T>() where T : class => Object.GetAllBelow<T>(withInactive: true);

    /// <summary>A boss and all its parts.</summary>
    public void AddBoss(SceneObject boss)
    {
        foreach (var part in boss.GetAllBelow<BaseEnemy>(withInactive: true)) AddEnemy(part);
    }

    /// <summary>Sends all but bosses away.</summary>
    public void ForceClear()
    {
        foreach (var enemy in AliveEnemies)
        {
            if (enemy.IsBoss) continue;
            enemy.StopActions();
            enemy.SetActive(false);
        }
        AliveConstructs.Clear();
        AliveEnemies.Clear();
        OnScreenEnemies.Clear();
    }

    static bool IsThere(BaseEnemy enemy) => enemy.IsAlive() && !enemy.IsDestroyed();

    static void Keep<T>(List<T> list, T thing, bool isIn)
    {
        if (!isIn) list.Remove(thing);
        else if (!list.Contains(thing)) list.Add(thing);
    }

    /// <summary>A boss may be found by the level and announced by its area. It counts once.</summary>
    void AddEnemy(BaseEnemy enemy)
    {
        if (!IsThere(enemy) || AliveEnemies.Contains(enemy)) return;
        _enemies[enemy.Id] = _enemies.GetValueOrDefault(enemy.Id) + 1;
        AliveEnemies.Add(enemy);
    }

    void OnEnemySpawn(EnemySpawnSignal signal) => AddEnemy(signal.enemy);

    void OnEnemyDie(EnemyDieSignal signal)
    {
        var enemy = signal.enemy;
        _deadEnemies[enemy.Id] = _deadEnemies.GetValueOrDefault(enemy.Id) + 1;
        AliveEnemies.Remove(enemy);
        OnScreenEnemies.Remove(enemy);
        _enemyDeathRecordedSignal.id = enemy.Id;
        _enemyDeathRecordedSignal.killedBy = signal.killedBy;
        _signal.Fire(_enemyDeathRecordedSignal);
        if (IsOver) return;
        if (enemy.IsBoss && !AliveEnemies.Exists(static other => other.IsBoss && IsThere(other))) WinOver(enemy);
        else CountEnemyDieByGunType();
    }

    void WinOver(BaseEnemy boss)
    {
        _signal.Fire(new BossDieSignal { boss = boss });
        State = LevelState.Victory;
    }

    void CountEnemyDieByGunType()
    {
        switch (_squadStats.GetGunTypeOfCurrentVehicle())
        {
            case WMGunType.Kinetic:
                _enemyDieByKinetic++;
                break;
            case WMGunType.Energy:
                _enemyDieByEnergy++;
                break;
            case WMGunType.Crush:
                _enemyDieByCrush++;
                break;
        }
    }

    void ReportKills()
    {
        if (_tracker.IsTrySomething) return;
        _signal.Fire(new KillEnemySignal { killByKinetic = _enemyDieByKinetic, killByEnergy = _enemyDieByEnergy, killByCrush = _enemyDieByCrush });
    }

    /// <summary>A script that ends with its unit may still say that one can aim at it.</summary>
    void OnEnemyTargetable(EnemyUntargetableSignal signal)
    {
        Keep(AliveEnemies, signal.baseEnemy, signal.targetable && IsThere(signal.baseEnemy));
        if (!signal.targetable) OnScreenEnemies.Remove(signal.baseEnemy);
    }

    void OnConstructTargetable(ConstructionUntargetableSignal signal)
    {
        Keep(AliveConstructs, signal.construct, signal.targetable);
        if (!signal.targetable) OnScreenConstructs.Remove(signal.construct);
    }

    void OnConstructExplode(ConstructionExplodeSignal signal)
    {
        AliveConstructs.Remove(signal.construct);
        OnScreenConstructs.Remove(signal.construct);
    }

    /// <summary>They wait for the next vehicle.</summary>
    void OnPlayerDie()
    {
        foreach (var enemy in OnScreenEnemies)
            if (!enemy.IsBoss && !enemy.EnemyState.IsPatrol) enemy.StopActions();
    }

    /// <summary>Some begin out of sight, and leave the list at once.</summary>
    void OnPlayerRespawn()
    {
        foreach (var enemy in OnScreenEnemies.ToArray())
            if (!enemy.IsBoss && !enemy.EnemyState.IsPatrol) enemy.StartActions();
    }
}

public sealed class EnemyDeathRecordedSignal
{
    public int id;
    public KilledBy killedBy;
}

/// <summary>The last boss of the level has died.</summary>
public sealed class BossDieSignal
{
    public BaseEnemy boss = null!;
}
