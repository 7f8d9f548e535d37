namespace Drellix.Game.Battle.Abilities;

/// <summary>The ids of the vehicles by the names that code has for them. Beside each stands what players call it.</summary>
public static class VehicleConstants
{
    public const int
        JEEP = 0, // Dust Buggy
        LACERATOR = 1, // Sawtooth
        PATHFINDER = 2, // Longsight
        MAELSTROM = 3, // Stormcoil
        NEMESIS = 4, // Mole
        SENTINEL = 5, // Post Wagon
        ROGUE = 6, // Emberfly
        HARVESTER = 7, // Red Scythe
        PALADIN = 8, // Bulwark
        APPARITION = 9, // Ringlight
        MIRAGE = 10, // Heathaze
        RIFT = 11; // Gatekeeper
}
