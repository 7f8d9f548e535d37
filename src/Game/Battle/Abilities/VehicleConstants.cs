namespace Drellix.Game.Battle.Abilities;

/// <summary>Vehicles whose abilities code knows by their ids.</summary>
public static class VehicleConstants
{
    public const int
        JEEP = 0,
        LACERATOR = 1,
        PATHFINDER = 2,
        MAELSTROM = 3,
        NEMESIS = 4,
        SENTINEL = 5,
        ROGUE = 6,
        HARVESTER = 7,
        PALADIN = 8,
        APPARITION = 9,
        MIRAGE = 10,
        RIFT = 11;
}
