/*
 * Holds the rows that the condition ids of BuffRecord point to, each joining a class name to the
 * numbers inherited from BuffScriptRecord.
 */
using Drellix.Game.Battle.Combat.BuffSystem.Conditions;

namespace Drellix.Game.Definitions.Buffs;

/// <summary>Conditions of buffs.</summary>
[BlueprintReader("BuffCondition")]
public sealed class BuffConditionBlueprints : GenericBlueprintByRow<int, BuffConditionRecord>;

public sealed class BuffConditionRecord : BuffScriptRecord
{
    public int ID { get; init; }

    /// <summary>Class of the condition.</summary>
    [Script<ABuffCondition>]
    public string ConditionScript { get; init; }
}
