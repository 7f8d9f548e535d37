namespace Drellix.Game.Battle.Units;

/// <summary>
/// Brings enemies, and is beaten when all have come and nobody is left. Whoever else comes meanwhile has to be beaten too.
/// </summary>
public abstract class ASurvivalWave : Component
{
    /// <summary>Seconds after the last bomber, where there is only one.</summary>
    const float AfterBombs = 5;

    readonly List<BaseEnemy> _waveEnemies = [];
    Action _cleared = static () => { };
    int _arrived;
    bool _isOver;

    /// <summary>All that it brings.</summary>
    protected abstract int TotalEnemy { get; }

    /// <param name="cleared">What its end does.</param>
    public void Begin(Action cleared)
    {
        _cleared = cleared;
        Object.Show();
        Execute();
    }

    protected abstract void Execute();

    protected void EndWave()
    {
        if (_isOver) return;
        _isOver = true;
        _cleared();
    }

    protected override void OnCreated()
    {
        ListenWhileOn<EnemySpawnSignal>(OnEnemySpawn);
        ListenWhileOn<EnemyDieSignal>(OnEnemyDie);
    }

    /// <summary>Starts one carrier after the other.</summary>
    /// <param name="delays">Seconds before each; the last one holds for all that follow.</param>
    internal static IEnumerator<Wait> InTurns<T>(T[] carriers, float[] delays, Action<T> start)
    {
        for (int i = 0; i < carriers.Length; i++)
        {
            float delay = delays.Length > 0 ? delays[Math.Min(i, delays.Length - 1)] : 0;
            if (delay > 0) yield return Wait.Seconds(delay);
            start(carriers[i]);
        }
    }

    /// <param name="delays">Seconds before each.</param>
    /// <param name="then">A while after the last bomber has set out.</param>
    internal static IEnumerator<Wait> Bomb(BombDropPlane[] bombers, float[] delays, Action? lastIsThrough = null, Action? then = null)
    {
        for (int i = 0; i < bombers.Length; i++)
        {
            yield return Wait.Seconds(delays[Math.Min(i, delays.Length - 1)]);
            Free(bombers[i]).DropBomb(i == bombers.Length - 1 ? lastIsThrough : null);
        }
        yield return Wait.Seconds(delays.Length > 1 ? delays[^1] : AfterBombs);
        then?.Invoke();
    }

    internal static void Start(Shelter shelter) => Free(shelter).StartSpawn();

    internal static void Start(DropPlane plane) => Free(plane).StartMove();

    internal static void Start(UnitSpawner unit) => Free(unit).Spawn();

    /// <summary>A carrier ends its work, however soon the wave is beaten.</summary>
    protected static T Free<T>(T carrier) where T : Component
    {
        carrier.Transform.SetParent(PoolServices.EnemyPoolTransform, keepWorld: true);
        return carrier;
    }

    void OnEnemySpawn(EnemySpawnSignal signal)
    {
        _waveEnemies.Add(signal.enemy);
        _arrived++;
    }

    void OnEnemyDie(EnemyDieSignal signal)
    {
        _waveEnemies.Remove(signal.enemy);
        if (TotalEnemy > 0 && _arrived >= TotalEnemy && _waveEnemies.Count == 0) EndWave();
    }
}
