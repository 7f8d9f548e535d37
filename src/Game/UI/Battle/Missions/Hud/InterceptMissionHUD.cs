using System.Globalization;
using Drellix.Game.Battle.Missions.Interception;

namespace Drellix.Game.UI.Battle;

/// <summary>How much of the caravan is scrap. When its last wagon is gone, one goal is enough to win.</summary>
public sealed class InterceptMissionHUD : AMissionHUD
{
    const float NothingLeft = 0.001f;

    [Setting("The share that is destroyed.")] Bar _healthSlider;
    [Setting] Label _textHealthPercent;

    float _levelHealth, _damageDealt;
    int _totalObjective;

    /// <summary>One hit may reach several goals, though only the first is told.</summary>
    public override int Milestone => GoalCount - Ahead.Count(goal => goal > PercentMission);

    public override float PercentMission => Math.Clamp(Rounded(Share * 100), 0, 100);

    public override bool IsClearAllObjective => _levelHealth - _damageDealt < NothingLeft;

    float Share => _levelHealth > 0 ? _damageDealt / _levelHealth : 0;

    protected override void OnCreated()
    {
        base.OnCreated();
        _signalBus.Subscribe<InitInterceptionObjectiveSignal>(OnObjective);
        _signalBus.Subscribe<DealObjectiveDamageSignal>(OnDamage);
        _signalBus.Subscribe<InterceptObjectiveMoveComplete>(OnObjectiveGone);
    }

    protected override void OnStarted()
    {
        base.OnStarted();
        ShowShare();
    }

    void OnObjective(InitInterceptionObjectiveSignal signal)
    {
        _levelHealth += signal.objectiveHealth;
        _totalObjective++;
    }

    /// <summary>A goal counts as soon as the player reads its number.</summary>
    void OnDamage(DealObjectiveDamageSignal signal)
    {
        _damageDealt += signal.damage;
        ShowShare();
        if (Ahead is not [var goal, ..] || PercentMission < goal) return;
        Ahead.RemoveAt(0);
        Notice(string.Format(CultureInfo.InvariantCulture, ScriptLocalization.goal_reached, goal));
    }

    void ShowShare()
    {
        _healthSlider.Value = Math.Clamp(Share, 0, 1);
        _textHealthPercent.WriteShare(PercentMission);
    }

    void OnObjectiveGone(InterceptObjectiveMoveComplete signal)
    {
        _totalObjective -= signal.aliveObjective;
        if (_totalObjective != 0 || LevelManager.Instance.IsOver) return;
        LevelManager.Instance.State = Milestone > 0 ? LevelState.Victory : LevelState.Defeat;
    }
}
