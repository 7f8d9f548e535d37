namespace Drellix.Game.Definitions.Buffs;

/// <summary>Effects of buffs. Each class gives its numbers their meaning.</summary>
[BlueprintReader("BuffEffect")]
public sealed class BuffEffectBlueprints : GenericBlueprintByRow<int, BuffEffectRecord>;

public sealed class BuffEffectRecord
{
    public int ID { get; init; }

    /// <summary>Class of the effect.</summary>
    public string EffectScript { get; init; }

    public int IntValue1 { get; init; }
    public int IntValue2 { get; init; }
    public int IntValue3 { get; init; }
    public float FloatValue1 { get; init; }
    public float FloatValue2 { get; init; }
    public float FloatValue3 { get; init; }

    /// <summary>Visual effect to spawn; empty for none.</summary>
    public string StringValue { get; init; }

    /// <summary>The effect gets its services from the container.</summary>
    public bool Inject { get; init; }
}
