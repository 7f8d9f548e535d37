namespace Drellix.Game.UI.Shared;

/// <summary>Bonuses to the economy.</summary>
public sealed class GameBuffSO
{
    [Setting(Names = "Icon")] public Dictionary<GameBuffType, string> Icons { get; private set; } = [];
}
