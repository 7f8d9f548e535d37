using System.Globalization;
using Drellix.Game.Battle.Missions.Defence;

namespace Drellix.Game.UI.Battle;

/// <summary>The health of the factory with its goals, and how many enemies are left.</summary>
public sealed class DefenseMissionHUD : AMissionHUD
{
    /// <summary>Seconds from one call to a missile site to the next.</summary>
    const int CallInterval = 15;

    [Setting] Label _enemyTxt, _textHealthPercent;
    [Setting("The factory.")] Bar _heathBar;
    [Setting("Flashes when the factory is hit.")] HealthAlertVisual _healthAlertVisual;
    [Inject] readonly PlayerCombat _playerCombat;

    int _totalEnemy, _lastHealthPercent = 100;

    /// <summary>Seconds in which nobody else was left than airships, and no site was at work.</summary>
    int _uncalled;

    public override int Milestone => IsLost ? 0 : Ahead.Count;

    public override float PercentMission => IsLost ? 0 : _lastHealthPercent;

    /// <summary>A vehicle that falls together with the last enemy has saved the factory all the same.</summary>
    bool IsLost => _playerCombat.IsDestroyed() && LevelManager.Instance.State != LevelState.Victory;

    protected override void OnStarted()
    {
        base.OnStarted();
        // The highest one is lost first.
        Ahead.Reverse();
        _heathBar.Value = 1;
        _textHealthPercent.WriteShare(100);
        _signalBus.Subscribe<FactoryHealthChangeSignal>(OnFactoryHit);
        _signalBus.Subscribe<DefenseNewWaveSignal>(OnNewWave);
        _signalBus.Subscribe<EnemyDieSignal>(OnEnemyDie);
        _signalBus.Subscribe<LevelTimingSignal>(OnSecond);
        _signalBus.Subscribe<WaveEnemyCountSignal>(signal => Punch(_enemyTxt, _totalEnemy = signal.totalEnemy));
    }

    void OnFactoryHit(FactoryHealthChangeSignal signal)
    {
        _lastHealthPercent = Rounded(signal.healthPercent * 100);
        _heathBar.Value = signal.healthPercent;
        _textHealthPercent.WriteShare(_lastHealthPercent);
        if (Ahead is not [var goal, ..]) return;
        _healthAlertVisual.Flickering();
        if (signal.healthPercent * 100 > goal) return;
        Ahead.RemoveAt(0);
        Notice(string.Format(CultureInfo.InvariantCulture, ScriptLocalization.building_hp_remaining, goal));
    }

    void OnNewWave(DefenseNewWaveSignal signal)
    {
        Notice(signal.waveType == WaveType.Airship ? ScriptLocalization.airship_detected : ScriptLocalization.warning_enemy_approach);
        AudioManager.Play2DSfx("boss_warning");
    }

    void OnEnemyDie()
    {
        if (_totalEnemy > 0) Punch(_enemyTxt, --_totalEnemy);
    }

    /// <summary>The last wave lasts as long as its airships, and the sites bring those down soonest.</summary>
    void OnSecond()
    {
        int airships = LevelManager.Instance.AliveEnemies.Count(static enemy => enemy is BomberAirship);
        bool isServed = airships == 0 || airships < _totalEnemy || World.Scenes.FindAll<AirDefenseMissileSystem>().Exists(static site => site.IsWorking);
        if (isServed) _uncalled = 0;
        else if (_uncalled++ % CallInterval == 0) Notice(ScriptLocalization.active_sam);
    }
}
