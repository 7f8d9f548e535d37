namespace Drellix.Game.UI.Battle;

public sealed class MissionModel
{
    public const int NoMission = -1;

    /// <summary>The mission that opens at once.</summary>
    public int Tab { get; set; } = NoMission;
}
