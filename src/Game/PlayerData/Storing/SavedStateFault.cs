namespace Drellix.Game.PlayerData.Storing;

/// <summary>Why the player's saved state could not be read.</summary>
public enum SavedStateFault
{
    None,

    /// <summary>No copy of it is sound. They are kept aside.</summary>
    Damaged,

    /// <summary>Another program holds it, or the game is already running on it.</summary>
    Locked,

    /// <summary>This user of the system may not open it.</summary>
    Forbidden,

    /// <summary>A tool for developers tries something out in this run, of which nothing is to stay.</summary>
    Trial,
}
