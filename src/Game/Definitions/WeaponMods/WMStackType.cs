namespace Drellix.Game.Definitions.WeaponMods;

/// <summary>How a modifier meets one of its class that is already on the bullet.</summary>
public enum WMStackType
{
    None = 0,
    Override = 1,

    /// <summary>The new one is dropped.</summary>
    Unstackable = 2,

    /// <summary>Both stay.</summary>
    Independent = 3,
}
