namespace Drellix.Game.Battle.Abilities;

/// <summary>The powers that lie on the field.</summary>
public enum PlayerPowerType
{
    POWER_HEALING = 0,
    POWER_LIGHTNING = 1,
    POWER_SHIELD = 2,
    POWER_FORCE_SHIELD = 3,
    POWER_GUN_UPGRADE = 4,
    POWER_PIERCING = 5,
    POWER_ARTILLERY = 6,
    POWER_DRONE_UPGRADE = 7,
}
