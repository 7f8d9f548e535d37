namespace Drellix.Game.UI.Battle;

/// <summary>The prize of the first boss, for whoever beats it for the first time.</summary>
public sealed class FirstDrone(UserRecordManager record)
{
    const int Drone = 0;

    /// <summary>Players who have come further know the prize.</summary>
    const int LevelAfter = 5;

    bool _isTaken;

    /// <summary>Also after the level has been won.</summary>
    public bool IsDue { get; } = record.GetMaxReachedLevel() < LevelAfter;

    /// <summary>Once.</summary>
    public void Take()
    {
        if (_isTaken || !IsDue) return;
        _isTaken = true;
        record.AddDroneToInventory(Drone, 0, "level_claimed");
    }
}
