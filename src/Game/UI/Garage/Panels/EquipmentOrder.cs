namespace Drellix.Game.UI.Garage;

/// <summary>How drones and weapon mods are listed. It holds until the game ends.</summary>
public sealed class EquipmentOrder
{
    /// <summary>The strongest first; else the newest.</summary>
    public bool IsByStrength { get; set; }
}
