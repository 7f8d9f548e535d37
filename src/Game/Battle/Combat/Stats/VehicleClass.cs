namespace Drellix.Game.Battle.Combat.Stats;

/// <summary>How a vehicle fights.</summary>
public enum VehicleClass
{
    Ranger = 0,
    Fighter = 1,
    Marksman = 2,
}
