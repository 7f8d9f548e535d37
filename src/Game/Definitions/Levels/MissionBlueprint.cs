namespace Drellix.Game.Definitions.Levels;

/// <summary>The resource missions. Their texts are terms.</summary>
[BlueprintReader("Mission"), KeysFromZero]
public sealed class MissionBlueprint(RequirementBlueprint requirements) : GenericBlueprintByRow<int, MissionRecord>
{
    /// <summary>The reward of today, by the game clock; null for a mission that does not exist.</summary>
    public ResourceRecord[]? GetCompletionReward(int missionID, int level)
    {
        if (!TryGetValue(missionID, out var mission)) return null;
        var record = mission.GetLevelRecord(level);
        var reward = !mission.RewardChangeByDay ? record.CompletionReward1 : TimeUpdater.Now.DayOfWeek switch
        {
            DayOfWeek.Tuesday => record.CompletionReward2,
            DayOfWeek.Wednesday => record.CompletionReward3,
            DayOfWeek.Thursday => record.CompletionReward4,
            DayOfWeek.Friday => record.CompletionReward5,
            DayOfWeek.Saturday => record.CompletionReward6,
            DayOfWeek.Sunday => record.CompletionReward7,
            _ => record.CompletionReward1,
        };
        return reward.Length > 0 ? reward : record.CompletionReward1;
    }

    public string? GetRule(int missionID, int level) => Translate(missionID, level, static mission => mission.Description);

    public string? GetExtraRule(int missionID) => Translate(missionID, static mission => mission.ExtraRule);

    public string? GetAcquire(int missionID) => Translate(missionID, static mission => mission.AcquireDes);

    public string? GetRankPointEarnText(int missionID) => Translate(missionID, static mission => mission.RankPointEarned);

    public string? GetResultText(int missionID, int level) => Translate(missionID, level, static mission => mission.ResultText);

    public string? GetResultMissionDes(int missionID, int level, bool result) =>
        Translate(missionID, level, result ? static mission => mission.WinText : static mission => mission.LoseText);

    public int[]? GetQuests(int missionID, int level) => TryGetValue(missionID, out var mission) ? mission.GetLevelRecord(level).Quests : null;

    public int GetFreePlayPerDay(int missionID) => TryGetValue(missionID, out var mission) ? mission.FreePlayPerDay : 0;

    /// <summary>The first requirement of a level that limits the damage of hits; -1 when there is none.</summary>
    public int ClampDamageRequirement(MissionLevelRecord levelRecord)
    {
        foreach (int id in levelRecord.Requirements)
            if (id >= 0 && requirements[id].Type == RequirementType.DamageClamp) return id;
        return -1;
    }

    /// <summary>A stage may have a text of its own, whose term ends with its number.</summary>
    string? Translate(int missionID, int level, Func<MissionRecord, string> term) => Translate(missionID, mission =>
    {
        string own = $"{term(mission)}_{level}";
        return World.Current.Texts.Has(own) ? own : term(mission);
    });

    string? Translate(int missionID, Func<MissionRecord, string> term) =>
        TryGetValue(missionID, out var mission) ? LocalizationManager.GetTranslation(term(mission)) : null;
}

public sealed class MissionRecord
{
    public int ID { get; init; }
    [Term]
    public string Name { get; init; }

    /// <summary>The scene of a mission level is this followed by the level's number. It begins with "Level", as all battles do.</summary>
    public string ScenePrefix { get; init; }

    [Term]
    public string Description { get; init; }
    [Term]
    public string AcquireDes { get; init; }
    [Term]
    public string RankPointEarned { get; init; }
    [Term]
    public string ExtraRule { get; init; }

    /// <summary>A format for the percent that was completed.</summary>
    [Term]
    public string ResultText { get; init; }

    [Term]
    public string WinText { get; init; }
    [Term]
    public string LoseText { get; init; }
    public int FreePlayPerDay { get; init; }
    public int AmountTicketPerPurchase { get; init; }
    public bool RewardChangeByDay { get; init; }

    /// <summary>Price of the first purchase of tickets on a day.</summary>
    public ResourceRecord ResourceCost { get; init; }

    /// <summary>Percent by which contact damage to the player's vehicles shrinks.</summary>
    public float ContactDMGReduction { get; init; }

    public MissionLevelCollection LevelCollection { get; init; }

    public MissionLevelRecord GetLevelRecord(int level) => LevelCollection[level];
}

public sealed class MissionLevelCollection : SubBlueprintByRow<int, MissionLevelRecord>;

public sealed class MissionLevelRecord
{
    public int Level { get; init; }
    public int Power { get; init; }

    /// <summary>Group of levels that the result screen shows together.</summary>
    public int LevelType { get; init; }

    /// <summary>Weekdays on which the level is offered, from Monday 0.</summary>
    public int[] PlayByDayX { get; init; }

    /// <summary>Multiplies the health of the enemies, also below 1, like the rates that follow.</summary>
    public float HealthRate { get; init; }

    public float DamageRate { get; init; }
    public float CoinRate { get; init; }

    [RowOf<QuestBlueprint>]
    public int[] Quests { get; init; }

    /// <summary>Time limit in seconds.</summary>
    public int Timer { get; init; }

    [RowOf<RequirementBlueprint>]
    public int[] Requirements { get; init; }

    /// <summary>Percent that multiplies the contact damage of the squad's vehicles; 0 for none.</summary>
    public float ContactDMGPercentMultiplier { get; init; }

    /// <summary>The reward of Monday, and of every day that has none of its own.</summary>
    [NotNegative] public ResourceRecord[] CompletionReward1 { get; init; }

    [NotNegative] public ResourceRecord[] CompletionReward2 { get; init; }
    [NotNegative] public ResourceRecord[] CompletionReward3 { get; init; }
    [NotNegative] public ResourceRecord[] CompletionReward4 { get; init; }
    [NotNegative] public ResourceRecord[] CompletionReward5 { get; init; }
    [NotNegative] public ResourceRecord[] CompletionReward6 { get; init; }
    [NotNegative] public ResourceRecord[] CompletionReward7 { get; init; }
}
