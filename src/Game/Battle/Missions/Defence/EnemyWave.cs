/*
 * Sends the enemies of one wave and counts them down. Init comes first, then AddExistEnemy for
 * survivors, then Execute, which sends airships and groups and listens for deaths. _totalEnemy
 * holds those still to be beaten, including groups yet to be sent. At 0, or when the manager's
 * time is up, End calls the manager back, but counting goes on until HandOver passes on the rest.
 */
namespace Drellix.Game.Battle.Missions.Defence;

/// <summary>Three groups, each on a road of its own, and in one wave the airships. It ends with its last enemy, or when its time is over.</summary>
public sealed class EnemyWave : Component
{
    public const int GroupCount = 3;

    [Setting("Template of a group.")] SceneObject _enemyGroup;
    [Setting("Template of an airship.")] SceneObject _airShipPrefab;
    [Setting("Seconds from one airship to the next.")] float _delayAirShip = 3;
    [Inject] readonly SignalBus _signalBus;
    [Inject] readonly DefenseGroupBlueprints _groupBlueprints;

    DefenseWaveRecord _record;
    PathCurve[] _paths = [];
    RectanglePath[] _airShipAreas = [];
    AirDefenseMissileSystem[] _airDefenseMissiles = [];
    Action _onEnd;
    int _waveIndex, _totalEnemy;
    bool _isEnd;

    public WaveType WaveType { get; private set; }

    /// <param name="onEnd">Called once.</param>
    public void Init(WaveType type, int index, DefenseWaveRecord record, PathCurve[] paths,
        RectanglePath[] areas, AirDefenseMissileSystem[] sites, Action onEnd)
    {
        WaveType = type;
        _waveIndex = index;
        _record = record;
        // A copy, because SendGroups shuffles it and the manager gives the same array to several
        // waves.
        _paths = [.. paths];
        _airShipAreas = areas;
        _airDefenseMissiles = sites;
        _onEnd = onEnd;
    }

    public void Execute()
    {
        _signalBus.Fire(new DefenseNewWaveSignal { waveType = WaveType, waveIndex = _waveIndex });
        // Sent before the groups, so that the airships are in the number that WaveEnemyCountSignal
        // reports.
        if (WaveType == WaveType.Airship) SendAirships();
        StartRoutine(SendGroups());
        _signalBus.Subscribe<EnemyDieSignal>(OnEnemyDie);
    }

    public void End()
    {
        // The time, the last death and an empty wave can all lead here. A second call to the
        // manager would start a second countdown.
        if (_isEnd) return;
        _isEnd = true;
        _onEnd();
    }

    /// <summary>Whoever is left of the wave before.</summary>
    public void AddExistEnemy(int leftOver) => _totalEnemy += leftOver;

    /// <summary>From now on the next wave counts.</summary>
    /// <returns>Enemies that are left.</returns>
    public int HandOver()
    {
        // Deaths in the pause have been counted up to here: if 5 were left at the end and 2 have
        // fallen since, 3 are handed over.
        _signalBus.Unsubscribe<EnemyDieSignal>(OnEnemyDie);
        return _totalEnemy;
    }

    void OnEnemyDie()
    {
        // It does not matter who died, so survivors of earlier waves count as well.
        _totalEnemy--;
        if (_totalEnemy == 0) End();
    }

    void SendAirships()
    {
        _totalEnemy += _airShipAreas.Length;
        for (int i = 0; i < _airShipAreas.Length; i++)
        {
            var airship = World.Content.Make(_airShipPrefab, LevelManager.Instance.Transform).Get<BomberAirship>()!;
            airship.Transform.Position = _airShipAreas[i].GetRandomPointOnSide(RectSide.Top).WithZ(airship.Transform.Position.Z);
            // Area and site share an index, which is why the manager's Check wants equal numbers
            // of them.
            _airDefenseMissiles[i].SetTarget(airship);
            _signalBus.Fire(new EnemySpawnSignal { enemy = airship });
            airship.DelayStartAction(_delayAirShip * i);
        }
    }

    /// <summary>Only those who can come are counted, or the wave would wait for nobody.</summary>
    IEnumerator<Wait> SendGroups()
    {
        World.Random.Shuffle(_paths);
        DefenseGroupRecord?[] groups = [Pick(_record.RangeGroup1), Pick(_record.RangeGroup2), Pick(_record.RangeGroup3)];
        float[] delays = [_record.GroupDelay2, _record.GroupDelay3, 0];
        // The groups are counted before the first one is sent, so beating it early does not end
        // the wave. Groups of 4 and 5, a missing one and 2 survivors make 11.
        _totalEnemy += groups.Sum(static group => group is null ? 0 : group.SlotCollection.Count(EnemyGroup.IsTaken));
        _signalBus.Fire(new WaveEnemyCountSignal { totalEnemy = _totalEnemy });
        for (int i = 0; i < GroupCount; i++)
        {
            if (groups[i] is { } record) Send(record, _paths[i]);
            // Entry i is the wait after group i, kept even when that group is missing; after the
            // third there is none.
            if (delays[i] > 0) yield return Wait.Seconds(delays[i]);
        }
        // With nobody counted, no death would come to end the wave.
        if (_totalEnemy <= 0) End();
    }

    void Send(DefenseGroupRecord record, PathCurve path)
    {
        var start = path.At(0);
        var group = World.Content.Make(_enemyGroup, Transform);
        group.Transform.Position = start;
        group.Get<EnemyGroup>()!.Run(record, path, WaveType);
    }

    /// <summary>
    /// An empty range or an id without a record gives null, which SendGroups counts as 0 and skips.
    /// </summary>
    DefenseGroupRecord? Pick(int[] range) => range.Length > 0 && _groupBlueprints.TryGetValue(World.Random.Pick(range), out var group) ? group : null;
}
