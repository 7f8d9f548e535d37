namespace Drellix.Game.Definitions.Buffs;

/// <summary>Conditions of buffs. Each class gives its numbers their meaning.</summary>
[BlueprintReader("BuffCondition")]
public sealed class BuffConditionBlueprints : GenericBlueprintByRow<int, BuffConditionRecord>;

public sealed class BuffConditionRecord
{
    public int ID { get; init; }

    /// <summary>Class of the condition.</summary>
    public string ConditionScript { get; init; }

    public int IntValue1 { get; init; }
    public int IntValue2 { get; init; }
    public int IntValue3 { get; init; }
    public float FloatValue1 { get; init; }
    public float FloatValue2 { get; init; }
    public float FloatValue3 { get; init; }
}
