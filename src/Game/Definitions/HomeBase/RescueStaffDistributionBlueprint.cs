namespace Drellix.Game.Definitions.HomeBase;

/// <summary>Other weights for staff rescued in missions. The level of a staff reward names the row.</summary>
[BlueprintReader("RescueMissionDistribution")]
public sealed class RescueStaffDistributionBlueprint : GenericBlueprintByRow<int, RescueMissionRecord>
{
    public bool IsContainID(int id) => ContainsKey(id);
}

public sealed class RescueMissionRecord
{
    public int ID { get; init; }
    public float[] RankBoost { get; init; }
}
