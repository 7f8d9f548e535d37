/*
 * Leads the mission from wave to wave. OnStarted prepares the waves and starts CountDown, which
 * waits, passes on the survivors of the wave before and executes the next one. A wave ends when
 * its enemies are gone or when OnLevelTiming has used up its time; either way its End calls
 * StartNextWave, which starts another CountDown or sets the victory. _isCoolDownWave keeps the
 * wave's time from running during a countdown.
 */
namespace Drellix.Game.Battle.Missions.Defence;

/// <summary>
/// Sends the waves of the stage against the factory. Each but the last has its time; whoever is left then counts for the next one. With
/// the last enemy of the last wave the mission is won.
/// </summary>
public sealed class DefenseModeWaveManager : Component, IChecked
{
    /// <summary>Seconds from one wave to the next.</summary>
    const int Pause = 10;

    [Setting("Ways of the groups, three or more.")] PathCurve[] _paths = [];
    [Setting("Their ways in the wave of the airships.")] PathCurve[] _pathToSAMs = [];
    [Setting("Each airship comes from the upper side of one.")] RectanglePath[] _airShipAreas = [];
    [Setting("One for each airship.")] AirDefenseMissileSystem[] _airDefenseMissiles = [];
    [Setting("In their order.", Required = true)] EnemyWave[] _enemyWave = [];
    [Setting("Seconds for the introduction, before the first wave.")] int _waitIntroTime = 6;
    [Inject] readonly SignalBus _signalBus;
    [Inject] readonly DefenseWaveBlueprints _waveBlueprints;
    [Inject] readonly GameClientTracker _tracker;

    readonly WaveTimerSignal _waveTimerSignal = new();
    DefenseWaveRecord _record;
    int _currentWaveIndex, _waveTimer;
    bool _isCoolDownWave;

    bool IsLastWave => _currentWaveIndex == _enemyWave.Length - 1;

    public IEnumerable<string> Check()
    {
        // A wave gives its group i the path i, so fewer paths than groups would fail there.
        if (_paths.Length < EnemyWave.GroupCount) yield return $"there are {_paths.Length} paths; a wave needs {EnemyWave.GroupCount}.";
        if (_airShipAreas.Length != _airDefenseMissiles.Length)
            yield return $"{_airShipAreas.Length} areas have {_airDefenseMissiles.Length} missile sites; each needs one.";
    }

    protected override void OnStarted()
    {
        _record = _waveBlueprints[_tracker.CurrentLevelMission];
        _signalBus.Subscribe<LevelTimingSignal>(OnLevelTiming);
        bool hasAirships = _record.HasAirShipWave && _airShipAreas.Length > 0;
        // The index -1 matches no wave, so without airships they are all assaults.
        int airshipWave = hasAirships ? World.Random.Range(0, _enemyWave.Length) : -1;
        for (int i = 0; i < _enemyWave.Length; i++)
        {
            bool isAirship = i == airshipWave;
            _enemyWave[i].Init(isAirship ? WaveType.Airship : WaveType.Assault, i, _record, isAirship ? _pathToSAMs : _paths,
                _airShipAreas, _airDefenseMissiles, StartNextWave);
        }
        // Init sets the types that are read here, so this has to follow the loop.
        _signalBus.Fire(new InitWaveSignal { waveType = [.. _enemyWave.Select(static wave => wave.WaveType)] });
        StartRoutine(CountDown(_record.NextWaveTime + _waitIntroTime, 0));
    }

    IEnumerator<Wait> CountDown(int seconds, int next)
    {
        _isCoolDownWave = true;
        while (seconds > 0)
        {
            // Taken off before it is shown: a pause of 10 shows 9 down to 0, one second each, and
            // the wave starts after the full 10.
            seconds--;
            FireTimeSignal(isCoolDownWave: true, seconds);
            yield return Wait.Seconds(1);
        }
        _isCoolDownWave = false;
        if (LevelManager.Instance.IsOver) yield break;
        // HandOver ends the old wave's counting before Execute starts the new one's; otherwise
        // both would count the same deaths.
        if (next > 0) _enemyWave[next].AddExistEnemy(_enemyWave[next - 1].HandOver());
        _currentWaveIndex = next;
        _waveTimer = _record.WaveTime;
        _enemyWave[next].Execute();
        FireTimeSignal(isCoolDownWave: false, _waveTimer);
    }

    void OnLevelTiming()
    {
        // The last wave does not end by time; it has to be beaten.
        if (IsLastWave || _isCoolDownWave || _waveTimer <= 0) return;
        _waveTimer--;
        FireTimeSignal(isCoolDownWave: false, _waveTimer);
        if (_waveTimer == 0) _enemyWave[_currentWaveIndex].End();
    }

    void StartNextWave()
    {
        // A wave that ends after a defeat must not turn it into a victory or bring on another
        // wave.
        if (LevelManager.Instance.IsOver) return;
        if (IsLastWave) LevelManager.Instance.State = LevelState.Victory;
        else StartRoutine(CountDown(Pause, _currentWaveIndex + 1));
    }

    void FireTimeSignal(bool isCoolDownWave, int timeLeft)
    {
        _waveTimerSignal.isCooldownWave = isCoolDownWave;
        _waveTimerSignal.timeLeftOver = timeLeft;
        _signalBus.Fire(_waveTimerSignal);
    }
}
