namespace Drellix.Game.Definitions.Levels;

/// <summary>What a mission level imposes on the squad.</summary>
[BlueprintReader("Requirement")]
public sealed class RequirementBlueprint : GenericBlueprintByRow<int, RequirementRecord>;

public sealed class RequirementRecord
{
    public int ID { get; init; }
    public string Name { get; init; }
    public string Description { get; init; }
    public RequirementType Type { get; init; }

    /// <summary>Vehicles allowed, or the damage below which a hit deals 1.</summary>
    public int IntValue1 { get; init; }

    /// <summary>The damage that a hit deals at most; 0 or less for no limit.</summary>
    public int IntValue2 { get; init; }
}

public enum RequirementType
{
    /// <summary>Limits the number of vehicles.</summary>
    Vehicle = 0,
    VehicleX = 1,
    NoWeapon = 2,

    /// <summary>Limits the damage of every hit on an enemy.</summary>
    DamageClamp = 3,
}
