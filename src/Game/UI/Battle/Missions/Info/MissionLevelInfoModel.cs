namespace Drellix.Game.UI.Battle;

/// <summary>Names a stage of a mission.</summary>
public sealed class MissionLevelInfoModel : LevelInfoModel
{
    /// <summary>The highest stage that is open.</summary>
    public const int Newest = -1;

    /// <summary>Row of the table of missions.</summary>
    public int missionType;

    public MissionLevelInfoModel() => level = Newest;
}
