namespace Drellix.Game.Battle.Combat.BuffSystem.Conditions;

/// <summary>IntValue1: the other buff, ended or not. IntValue2: its stacks, exactly; an ended one has none.</summary>
public sealed class TargetHasBuffWithStack(BuffConditionRecord record, BuffCast cast) : ABuffCondition(record, cast)
{
    public override bool IsSastify() => Target.TryGetBuffById(Record.IntValue1, out var buff) && buff.StackCount == Record.IntValue2;
}
