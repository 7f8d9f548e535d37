namespace Drellix.Game.Battle.Level;

/// <summary>After each change that counts.</summary>
public sealed class QuestUpdateSignal
{
    public int ID;
    public int CounterInt;

    /// <summary>Percent.</summary>
    public float CounterFloat;

    public bool IsComplete;
}

public sealed class QuestClearSignal
{
    public int QuestID;
    public QuestType QuestType;
}

/// <summary>Its time is over.</summary>
public sealed class QuestFailedSignal
{
    public int QuestID;
    public QuestType QuestType;
}

/// <summary>Each second of play while there are quests.</summary>
public sealed class QuestTimingSignal
{
    /// <summary>Seconds since the level began.</summary>
    public int CurrentTimer;
}

/// <summary>Nothing is left to do but to leave the level.</summary>
public sealed class AllWantedQuestClearSignal;
