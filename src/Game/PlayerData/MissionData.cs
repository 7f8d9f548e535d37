namespace Drellix.Game.PlayerData;

/// <summary>A task in its list.</summary>
public class PlayerTaskMissionViewData : Data
{
    public TaskMissionType type;
    public PlayerTaskRecord record = null!;
    public int taskID;
}

/// <summary>A mission of the battle pass in its list.</summary>
public sealed class BattlePassMissionData : PlayerTaskMissionViewData
{
    public int battlePassID;
}
