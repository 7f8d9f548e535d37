namespace Drellix.Game.Definitions.Tasks;

/// <summary>The tasks of each battle-pass season, by group.</summary>
[BlueprintReader("MissionBattlePass")]
public sealed class MissionBattlePassBlueprint : GenericBlueprintByRow<int, MissionBattlePassRecord>
{
    public PlayerTaskRecord GetBattlePassTaskRecord(int battlePassID, TaskMissionType type, int missionID) =>
        this[battlePassID].Collection[type].TaskBattlePassCollection[missionID];
}

public sealed class MissionBattlePassRecord
{
    [RowOf<PlayerBattlePassBlueprint>]
    public int BattlePassID { get; init; }

    public MissionBattlePassCollection Collection { get; init; }
}

public sealed class MissionBattlePassCollection : SubBlueprintByRow<TaskMissionType, MissionBattlePassLevelRecord>;

public sealed class MissionBattlePassLevelRecord
{
    public TaskMissionType Type { get; init; }
    public TaskBattlePassCollection TaskBattlePassCollection { get; init; }
}

[KeysFromZero]
[CsvHeaderKey("ID")]
public sealed class TaskBattlePassCollection : SubBlueprintByRow<int, PlayerTaskRecord>;
