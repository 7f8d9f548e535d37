/*
 * Keeps the battle's quests and moves them on from signals about time, enemy deaths, rescues and
 * the level's state. Handlers change a quest and hand it to Update, which publishes its progress
 * and, on completion, a clear signal. TestAllWanted then checks whether any wanted quest is still
 * open. Time, deaths and rescues count only between the start of the level and victory or defeat.
 * The rules for each quest come from the quest table, looked up by its ID.
 */
namespace Drellix.Game.Battle.Level;

/// <summary>Follows the quests of a battle. They are added before the level starts.</summary>
public sealed class QuestTracker : Component
{
    [Inject] readonly SignalBus _signalBus;
    [Inject] readonly QuestBlueprint _questBlueprint;
    [Inject] readonly StaticConfigsBlueprint _staticBlueprint;

    readonly QuestTimingSignal _questTimingSignal = new();
    /// <summary>
    /// One instance serves all updates and is overwritten by the next, so a listener that needs the
    /// values later has to copy them.
    /// </summary>
    readonly QuestUpdateSignal _questUpdateSignal = new();
    /// <summary>
    /// Must not grow while a handler loops over it and fires signals, because a changed list makes
    /// the running foreach throw.
    /// </summary>
    readonly List<Quest> _quests = [];
    int? _prisonCount;
    bool _running, _allWanted;

    /// <summary>
    /// Counted at the first read and kept, so that read has to come when the prisons are already in
    /// the level.
    /// </summary>
    public int GetNumberPOWsInLevel => _prisonCount ??= LevelManager.Instance.GetAllSpecificConstructs<EnemyPrison>().Count;

    /// <summary>The quests that all levels of a difficulty share.</summary>
    public void SetRegularQuest(LevelDifficulty difficulty)
    {
        foreach (int id in _staticBlueprint.GetQuestsFromMode(difficulty)) AddQuest(id);
    }

    public void AddQuest(int questID)
    {
        // Unknown and repeated IDs are skipped: the handlers look up each quest's record, and a
        // quest that stood twice would report twice.
        if (_questBlueprint.ContainsKey(questID) && !ContainsQuestID(questID)) _quests.Add(new Quest(questID));
    }

    public bool IsQuestComplete(int id) => GetQuest(id) is { IsComplete: true };

    public Quest? GetQuest(int id) => _quests.Find(quest => quest.ID == id);

    /// <summary>Begins to follow one of this kind when the level asks for none.</summary>
    public Quest GetQuestWithType(QuestType type)
    {
        if (_quests.Find(quest => TypeOf(quest) == type) is { } known) return known;
        var added = new Quest(_questBlueprint.FirstOrDefault(record => record.Type == type)?.ID ?? 0);
        _quests.Add(added);
        return added;
    }

    public bool ContainsQuestID(int id) => GetQuest(id) is not null;

    public bool ContainsQuestType(QuestType type) => _quests.Exists(quest => TypeOf(quest) == type);

    protected override void OnCreated()
    {
        _signalBus.Subscribe<LevelStateChangedSignal>(OnLevelState);
        _signalBus.Subscribe<LevelTimingSignal>(OnSecond);
        _signalBus.Subscribe<EnemyDeathRecordedSignal>(OnEnemyDeath);
        _signalBus.Subscribe<RescuedPOWSignal>(OnRescue);
    }

    QuestType TypeOf(Quest quest) => _questBlueprint[quest.ID].Type;

    void OnLevelState(LevelStateChangedSignal signal)
    {
        if (signal.State == LevelState.Started && !_running)
        {
            _running = true;
            // Tested at the start too, since a level without wanted quests would otherwise never
            // report that all are done.
            TestAllWanted();
        }
        else if (signal.State is LevelState.Victory or LevelState.Defeat)
        {
            if (signal.State == LevelState.Victory) CompleteWon();
            _running = false;
        }
    }

    void CompleteWon()
    {
        foreach (var quest in _quests)
        {
            if (TypeOf(quest) != QuestType.ClearLevel) continue;
            quest.Complete();
            Update(quest, QuestType.ClearLevel);
        }
    }

    void OnSecond(LevelTimingSignal signal)
    {
        if (!_running) return;
        _questTimingSignal.CurrentTimer = signal.Duration;
        _signalBus.Fire(_questTimingSignal);
        foreach (var quest in _quests)
        {
            int limit = _questBlueprint[quest.ID].TimeInSeconds;
            // A limit below 1 means none. A limit of 60 still holds at second 59 and fails the
            // quest at second 60.
            if (quest.IsComplete || quest.IsOverTime || limit < 1 || limit > signal.Duration) continue;
            quest.IsOverTime = true;
            _signalBus.Fire(new QuestFailedSignal { QuestID = quest.ID, QuestType = TypeOf(quest) });
        }
    }

    void OnRescue()
    {
        if (!_running) return;
        foreach (var quest in _quests)
        {
            if (quest.IsComplete || TypeOf(quest) != QuestType.RescuePOW) continue;
            quest.CounterInt = LevelManager.Instance.TotalRescuedPOWs;
            // The goal is the number of prisons in the level, not a count from the quest's record.
            if (quest.CounterInt >= GetNumberPOWsInLevel) quest.Complete();
            Update(quest, QuestType.RescuePOW);
        }
    }

    void OnEnemyDeath(EnemyDeathRecordedSignal signal)
    {
        if (!_running) return;
        foreach (var quest in _quests)
        {
            var record = _questBlueprint[quest.ID];
            // Relies on the order of the enum: the kill quests have to stay together between these
            // two values.
            if (quest.IsComplete || record.Type is < QuestType.KillEnemyByPercent or > QuestType.KillEnemyXByCounter) continue;
            bool isOfKind = record.Type is QuestType.KillEnemyXByPercent or QuestType.KillEnemyXByCounter;
            // For quests about one kind, only deaths with the matching ID count, but the update
            // goes out either way.
            if (!isOfKind || record.XValue == signal.id) Count(quest, record);
            Update(quest, record.Type);
        }
    }

    /// <summary>New enemies lower the share. What was reached stays, but a quest for a share waits until that rises again.</summary>
    static void Count(Quest quest, QuestRecord record)
    {
        quest.CounterInt++;
        // With 4 of 10 killed the share is 40. If 5 more enemies come, the fifth kill gives 33.3,
        // so 40 stays and the test is skipped; the seventh gives 46.7 and is tested again. Quests
        // without a share are tested at each kill.
        float percent = quest.CounterInt * 100f / LevelManager.Instance.TotalEnemy;
        if (percent > quest.CounterFloat) quest.CounterFloat = percent;
        else if (record.PercentValue > 0) return;
        quest.Test(record.NValue, record.PercentValue);
    }

    void Update(Quest quest, QuestType type)
    {
        // A quest that ran out of time reports no more progress and can't be cleared.
        if (quest.IsOverTime) return;
        _questUpdateSignal.ID = quest.ID;
        _questUpdateSignal.CounterInt = quest.CounterInt;
        _questUpdateSignal.CounterFloat = quest.CounterFloat;
        _questUpdateSignal.IsComplete = quest.IsComplete;
        _signalBus.Fire(_questUpdateSignal);
        if (!quest.IsComplete) return;
        _signalBus.Fire(new QuestClearSignal { QuestID = quest.ID, QuestType = type });
        // ClearLevel is left out of the test below, so its completion can't change the result. The
        // flag keeps the final signal from being sent again by later quests.
        if (type != QuestType.ClearLevel && !_allWanted) TestAllWanted();
    }

    void TestAllWanted()
    {
        // Unwanted quests and ClearLevel never hold this up, and an empty list passes. A wanted
        // quest that ran out of time stays incomplete, so the signal is then not sent.
        _allWanted = _quests.TrueForAll(quest => quest.IsComplete || _questBlueprint[quest.ID] is { Wanted: false } or { Type: QuestType.ClearLevel });
        if (_allWanted) _signalBus.Fire<AllWantedQuestClearSignal>();
    }
}
