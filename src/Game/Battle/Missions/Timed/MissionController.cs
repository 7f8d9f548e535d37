/*
 * Sets up the clock and the quests before the base class lands the squad, then works by signals.
 * Each timing signal takes one from the clock and tells listeners what is left. Victory and defeat
 * are set only while the level isn't over, so the first outcome stands.
 */
namespace Drellix.Game.Battle.Missions.Timed;

/// <summary>Leads a mission against the clock. Its first quest wins it; when the time is over, it is lost.</summary>
public sealed class MissionController : MissionLanding
{
    [Setting("From the landing on, together with the clock.", Names = "Music")] string _music = "ost_two_minutes";
    [Inject] readonly QuestTracker _questTracker;

    /// <summary>
    /// One instance serves each second, so a listener that keeps it sees its numbers change.
    /// </summary>
    readonly MissionTimerSignal _timerSignal = new();
    int _timer;

    /// <summary>Attachments stay at home.</summary>
    protected override bool NeedsOwnStats => true;

    protected override void OnStarted()
    {
        _timer = LevelRecord.Timer;
        foreach (int quest in LevelRecord.Quests) _questTracker.AddQuest(quest);
        _bus.Subscribe<LevelStateChangedSignal>(OnLevelState);
        _bus.Subscribe<LevelTimingSignal>(OnSecond);
        _bus.Subscribe<QuestClearSignal>(OnQuestClear);
        base.OnStarted();
    }

    void OnLevelState(LevelStateChangedSignal signal)
    {
        if (signal.State == LevelState.Started) World.Audio.Music.Play(_music);
    }

    /// <summary>The second at 0 is still played.</summary>
    void OnSecond(LevelTimingSignal signal)
    {
        if (LevelManager.Instance.IsOver) return;
        // With a Timer of 2 the signals carry 1, 0 and -1; the third brings defeat, after
        // listeners were told.
        _timer--;
        _timerSignal.Left = _timer;
        _timerSignal.Duration = signal.Duration;
        _bus.Fire(_timerSignal);
        if (_timer < 0) LevelManager.Instance.State = LevelState.Defeat;
    }

    void OnQuestClear(QuestClearSignal signal)
    {
        if (!LevelManager.Instance.IsOver && LevelRecord.Quests is [var first, ..] && first == signal.QuestID) LevelManager.Instance.State = LevelState.Victory;
    }
}
