namespace Drellix.Game.Definitions.HomeBase;

/// <summary>What the factory makes of raw materials in an hour.</summary>
[BlueprintReader("FactoryConversionRate"), KeysFromZero]
public sealed class FactoryConversionRate : GenericBlueprintByRow<int, FactoryConversionRateData>;

public sealed class FactoryConversionRateData
{
    public int Level { get; init; }
    public ResourceRecord[] AmountConversion { get; init; }
}
