namespace Drellix.Game.Battle.Combat.BuffSystem.Conditions;

/// <summary>IntValue1 to IntValue3: up to three other buffs, none of which may be active. The first negative one ends the list.</summary>
public sealed class TargetNotHasActiveBuffs(BuffConditionRecord record, BuffCast cast) : ABuffCondition(record, cast)
{
    public override bool IsSastify()
    {
        if (Record.IntValue1 < 0 || Target.HasActiveBuff(Record.IntValue1)) return false;
        return Record.IntValue2 < 0 || !Target.HasActiveBuff(Record.IntValue2) && !Target.HasActiveBuff(Record.IntValue3);
    }
}
