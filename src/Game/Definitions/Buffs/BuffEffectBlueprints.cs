using Drellix.Game.Battle.Combat.BuffSystem.Effects;

namespace Drellix.Game.Definitions.Buffs;

/// <summary>Effects of buffs.</summary>
[BlueprintReader("BuffEffect")]
public sealed class BuffEffectBlueprints : GenericBlueprintByRow<int, BuffEffectRecord>;

public sealed class BuffEffectRecord : BuffScriptRecord
{
    public int ID { get; init; }

    /// <summary>Class of the effect.</summary>
    [Script<ABuffEffect>]
    public string EffectScript { get; init; }

    /// <summary>Visual effect to spawn; empty for none.</summary>
    [Template]
    public string StringValue { get; init; }

    /// <summary>The effect gets its services from the container.</summary>
    public bool Inject { get; init; }
}
