namespace Drellix.Game.Definitions.Levels;

/// <summary>What can be asked of the player within a level.</summary>
[BlueprintReader("Quest"), KeysFromZero]
public sealed class QuestBlueprint : GenericBlueprintByRow<int, QuestRecord>
{
    /// <summary>The quest as the player reads it; empty for one that does not exist.</summary>
    public string GetStringQuest(int id)
    {
        if (!TryGetValue(id, out var quest)) return "";
        return quest.Type switch
        {
            QuestType.ClearLevel when quest.TimeInSeconds < 0 => ScriptLocalization.survive_through_level,
            QuestType.ClearLevel => Fill(ScriptLocalization.survive_through_level_in_x, Mark($"{quest.TimeInSeconds}")),
            QuestType.RescuePOW => ScriptLocalization.rescue_all_pows,
            QuestType.KillEnemyByPercent => Fill(ScriptLocalization.kill_enemies_x, Mark(GetStringQuestValue(id))),
            QuestType.KillEnemyByCounter or QuestType.KillEnemyXByCounter => Fill(ScriptLocalization.kill_enemies_x, GetStringQuestValue(id)),
            QuestType.KillEnemyXByPercent => Fill(ScriptLocalization.kill_x_enemies, GetStringQuestValue(id)),
            QuestType.CollectResourceX => Fill(ScriptLocalization.collect_resource_x, quest.NValue, quest.XValue),
            QuestType.ProtectX => Fill(ScriptLocalization.protect_x, quest.XValue),
            QuestType.DestroyX => Fill(ScriptLocalization.destroy_x, quest.NValue, quest.XValue),
            _ => "",
        };
    }

    /// <summary>The goal as a text; empty when the quest has no number to reach.</summary>
    public string GetStringQuestValue(int id)
    {
        if (!TryGetValue(id, out var quest) || quest.Type is QuestType.ClearLevel or QuestType.RescuePOW) return "";
        string value = Figures.Number(GetQuestValue(id));
        return quest.Type is QuestType.KillEnemyByPercent or QuestType.KillEnemyXByPercent or QuestType.ProtectX ? Figures.Share(value) : value;
    }

    public float GetQuestValue(int id)
    {
        if (!TryGetValue(id, out var quest)) return 0;
        return quest.Type switch
        {
            QuestType.ClearLevel or QuestType.RescuePOW => 0,
            QuestType.KillEnemyByPercent or QuestType.KillEnemyXByPercent => quest.PercentValue,
            QuestType.KillEnemyXByCounter => quest.NValue,
            _ => quest.XValue,
        };
    }

    static string Mark(string value) => $"<color=orange>{value}</color>";

    static string Fill(string format, params object[] values) => string.Format(Figures.Culture, format, values);
}

public sealed class QuestRecord
{
    public int ID { get; init; }
    public QuestType Type { get; init; }
    public string Name { get; init; }
    public string Description { get; init; }

    /// <summary>The enemy whose kills count, for quests that name an enemy; else the goal.</summary>
    public int XValue { get; init; }

    /// <summary>How many of that enemy to kill; what to collect or destroy.</summary>
    public int NValue { get; init; }

    /// <summary>Percent of the level's enemies to kill.</summary>
    public float PercentValue { get; init; }

    /// <summary>Time limit; 0 or less for none. A quest to clear the level says so with -1.</summary>
    public int TimeInSeconds { get; init; }

    /// <summary>Must be complete for the level to count as fulfilled.</summary>
    public bool Wanted { get; init; }
}

public enum QuestType
{
    ClearLevel = 0,
    RescuePOW = 1,
    KillEnemyByPercent = 2,
    KillEnemyByCounter = 3,
    KillEnemyXByPercent = 4,
    KillEnemyXByCounter = 5,
    CollectResourceX = 6,
    ProtectX = 7,
    DestroyX = 8,
}
