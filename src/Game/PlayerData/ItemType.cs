namespace Drellix.Game.PlayerData;

/// <summary>Kinds of owned items. <see cref="Car"/> is a vehicle.</summary>
public enum ItemType
{
    Weapon = -1,
    Mod = 0,
    Drone = 1,
    Attachment = 2,
    Skin = 3,
    Car = 4,
    LimitBreakHammer = 5,
}
