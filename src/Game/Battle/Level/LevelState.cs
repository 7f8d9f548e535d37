namespace Drellix.Game.Battle.Level;

/// <summary>How far a battle has come.</summary>
public enum LevelState
{
    NotStarted = 0,
    Started = 1,
    FacingBoss = 2,
    StartedBossFight = 3,
    Victory = 4,
    Defeat = 5,
}
