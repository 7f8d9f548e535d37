namespace Drellix.Game.Battle.Combat.BuffSystem.Conditions;

/// <summary>Draws anew at each question. IntValue1: percent.</summary>
public sealed class ChanceCondition(BuffConditionRecord record, BuffCast cast) : ABuffCondition(record, cast)
{
    public override bool IsSastify() => World.Current.Random.Range(0, 100) < Record.IntValue1;
}
