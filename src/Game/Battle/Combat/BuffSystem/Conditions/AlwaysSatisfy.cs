/*
 * Fills the place of a condition that sets no limit, as BuffCreator makes three for each buff.
 */
namespace Drellix.Game.Battle.Combat.BuffSystem.Conditions;

/// <summary>Always holds.</summary>
public sealed class AlwaysSatisfy(BuffConditionRecord record, BuffCast cast) : ABuffCondition(record, cast)
{
    public override bool IsSastify() => true;
}
