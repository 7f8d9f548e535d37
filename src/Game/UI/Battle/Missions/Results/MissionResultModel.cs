namespace Drellix.Game.UI.Battle;

/// <summary>How a mission went.</summary>
public sealed class MissionResultModel
{
    /// <summary>What ranking points are given for, in percent.</summary>
    public float percentMission;

    /// <summary>Goals reached.</summary>
    public int milestone;

    /// <summary>What the player reads, in percent; left out where it is the same.</summary>
    public float? percentShown;
}
