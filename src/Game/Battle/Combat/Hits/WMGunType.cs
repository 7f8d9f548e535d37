namespace Drellix.Game.Battle.Combat.Hits;

/// <summary>Damage class of guns, vehicles, drones and weapon mods.</summary>
public enum WMGunType
{
    Kinetic = 0,
    Energy = 1,
    Crush = 2,
    Neutral = 3,
}
