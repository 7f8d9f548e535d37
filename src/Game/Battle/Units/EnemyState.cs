namespace Drellix.Game.Battle.Units;

/// <summary>What one unit is doing. Its script, its brain and its patrol write it.</summary>
public sealed class EnemyState
{
    public bool IsShooting { get; set; }

    /// <summary>It is hostile and fights.</summary>
    public bool IsAggro { get; set; }

    public bool IsPatrol { get; set; }

    public bool IsAmbush { get; set; }

    public bool IsSpawning { get; set; }

    /// <summary>It has noticed the player once, and stays awake out of view.</summary>
    public bool TargetedPlayer { get; set; }

    /// <summary>Others can call it to a fight.</summary>
    public bool IsFree => !IsAggro && !IsShooting && !IsSpawning && !IsPatrol;
}
