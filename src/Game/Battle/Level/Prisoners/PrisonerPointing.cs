/*
 * Steers two arrows in levels with a quest to kill a share of the enemies. Begin gives one arrow
 * the way out without showing it and starts a countdown, after which OnStep points the other at
 * the nearest enemy. Each update of that quest hides the enemy arrow and may prolong the
 * countdown; its completion shows the way out. Level states other than Started and
 * StartedBossFight end it all.
 */
namespace Drellix.Game.Battle.Level;

/// <summary>Shows the squad where to go: to the last enemies when none was beaten for a while, and to the way out once it is open.</summary>
public sealed class PrisonerPointing : Component
{
    /// <summary>With more enemies in sight nobody needs an arrow.</summary>
    const int FewEnemies = 2;

    /// <summary>Physics steps between two looks.</summary>
    const int StepsBetween = 10;

    [Setting("To the way out.")] PointingTowardTarget _pointing;
    [Setting("To the nearest enemy.")] PointingTowardTarget _pointingEnemy;
    [Setting("Seconds at the start of a level in which nothing is shown.")] float _startupTime = 15;
    [Setting("Seconds without a kill until the way to the next enemy is shown.")] float _wakeUpTime = 10;
    [Inject] readonly SignalBus _signalBus;
    [Inject] readonly QuestBlueprint _questBlueprint;
    [Inject(Optional = true)] readonly QuestTracker? _questTracker;

    bool _enable;

    /// <summary>Seconds until the way is shown.</summary>
    float _cooldownCount;
    int _stepsLeft;

    protected override void OnCreated()
    {
        _signalBus.Subscribe<LevelStateChangedSignal>(OnLevelState);
        if (_signalBus.IsDeclared<QuestUpdateSignal>()) _signalBus.Subscribe<QuestUpdateSignal>(OnQuestUpdate);
    }

    protected override void OnStep()
    {
        if (!_enable) return;
        _cooldownCount -= GameTime.StepLength;
        // Steps are counted only once the countdown is over; from then on, one step in ten looks
        // for an enemy.
        if (_cooldownCount > 0 || --_stepsLeft > 0) return;
        _stepsLeft = StepsBetween;
        var level = LevelManager.Instance;
        if (level.TotalOnScreenEnemy > FewEnemies) _pointingEnemy.StopPointing();
        else _pointingEnemy.SetTarget(level.GetNearestAliveEnemyFromPoint(Transform.Position), immediate: true);
    }

    void OnLevelState(LevelStateChangedSignal signal)
    {
        if (signal.State == LevelState.Started) Begin();
        else if (signal.State != LevelState.StartedBossFight) End();
    }

    void Begin()
    {
        _pointing.SetTarget(World.Scenes.FindFirst<LevelGate>()?.Transform ?? World.Scenes.FindFirst<TriggerEndLevel>()?.Transform, immediate: false);
        // A missing tracker counts as no such quest. The quest has to be in the tracker before the
        // level starts, since this is not asked again.
        _enable = _questTracker?.ContainsQuestType(QuestType.KillEnemyByPercent) == true;
        // With the default settings the first hint comes after 25 seconds.
        _cooldownCount = _startupTime + _wakeUpTime;
    }

    void End()
    {
        _enable = false;
        _pointing.StopPointing();
        _pointingEnemy.StopPointing();
    }

    void OnQuestUpdate(QuestUpdateSignal signal)
    {
        if (!_enable || _questBlueprint[signal.ID].Type != QuestType.KillEnemyByPercent) return;
        _pointingEnemy.StopPointing();
        // The longer wait wins: with the defaults, an update after 5 seconds leaves the remaining
        // 20, while one after 20 seconds raises the remaining 5 to 10.
        _cooldownCount = MathF.Max(_cooldownCount, _wakeUpTime);
        if (!signal.IsComplete) return;
        _enable = false;
        _pointing.RestartPointing();
    }
}
