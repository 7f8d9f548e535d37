namespace Drellix.Game.PlayerData;

/// <summary>Where a task stands: in the daily or weekly list, among the achievements, or in a group of the battle pass.</summary>
public enum TaskMissionType
{
    Daily = 0,
    Weekly = 1,
    Achievement = 2,
    BPDaily = 3,
    BPWeekly = 4,
    BPSeasonal = 5,
}
