using System.Globalization;
using Drellix.Game.Battle.Missions.Defence;

namespace Drellix.Game.UI.Battle;

/// <summary>The health of the factory with its goals, and how many enemies are left.</summary>
public sealed class DefenseMissionHUD : AMissionHUD
{
    [Setting] Label _enemyTxt, _textHealthPercent;
    [Setting("The factory.")] Bar _heathBar;
    [Setting("Flashes when the factory is hit.")] HealthAlertVisual _healthAlertVisual;
    [Inject] readonly PlayerCombat _playerCombat;

    int _totalEnemy, _lastHealthPercent = 100;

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
}
