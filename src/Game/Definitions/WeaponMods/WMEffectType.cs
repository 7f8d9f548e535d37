namespace Drellix.Game.Definitions.WeaponMods;

/// <summary>What a shoot strategy, a contact modifier or a weapon mod adds to a gun.</summary>
public enum WMEffectType
{
    Default = 0,
    Pierce = 1,
    Ricochet = 2,
    Bounce = 3,
    Explosive = 4,
    InstantKill = 5,
    Splinter = 6,
    Explode = 7,
    Strike = 8,
    Spread = 9,
    FollowUp = 10,
    AoEClear = 11,
    Rockets = 12,
    TimeBomb = 13,
    DeathMark = 14,
}
