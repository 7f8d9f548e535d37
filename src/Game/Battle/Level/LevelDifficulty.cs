namespace Drellix.Game.Battle.Level;

/// <summary>How hard a campaign level is played.</summary>
public enum LevelDifficulty
{
    Easy = 0,
    Normal = 1,
    Hard = 2,
}
