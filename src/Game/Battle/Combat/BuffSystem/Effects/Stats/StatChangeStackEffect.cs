namespace Drellix.Game.Battle.Combat.BuffSystem.Effects.Stats;

/// <summary>
/// Changes a stat of the vehicle on the field with each stack. IntValue1: the <see cref="StatDefinition"/>. FloatValue1: the
/// amount a stack. FloatValue2: percent a stack.
/// </summary>
public sealed class StatChangeStackEffect(BuffEffectRecord record, BuffCast cast, SquadStats squad) : ABuffEffect(record, cast)
{
    readonly StackedModifier _flat = new(StatModType.Flat), _percent = new(StatModType.PercentAdd);

    public override void OnAdd(IFactor? factorCastBuff, IBuffHolder target)
    {
        var stat = squad.CurrentTotalStats?.GetStatByType((StatDefinition)Record.IntValue1);
        if (Record.FloatValue1 != 0) _flat.PutOn(stat);
        if (Record.FloatValue2 != 0) _percent.PutOn(stat);
    }

    public override void OnAddStack(IFactor? otherCaster) => Add(1);

    public override void OnLostStack(IFactor? cancelFactor) => Add(-1);

    protected override void OnEnd()
    {
        _flat.Clear();
        _percent.Clear();
    }

    void Add(int stacks)
    {
        _flat.Add(stacks * Record.FloatValue1);
        _percent.Add(stacks * Record.FloatValue2);
    }
}
