namespace Drellix.Game.Battle.Combat.BuffSystem.Effects.Stats;

/// <summary>
/// Changes a stat of the vehicle on the field with each stack by a number of a passive, which IntValue1 to IntValue3 name.
/// FloatValue1: 0 for a <see cref="PerkStatType"/>, 1 for a <see cref="StatDefinition"/>. FloatValue2: which one. FloatValue3:
/// 0 for an amount, 1 for percent.
/// </summary>
public sealed class VehicleStatChangeEffect(BuffEffectRecord record, BuffCast cast, SquadStats squad, PlayerSkillBlueprint skills, UserRecordManager player)
    : ABuffEffect(record, cast)
{
    readonly float _step = skills.GetStat(record, player);
    readonly StackedModifier? _modifier = record.FloatValue3 switch
    {
        0 => new StackedModifier(StatModType.Flat),
        1 => new StackedModifier(StatModType.PercentAdd),
        _ => null,
    };
    float _total;

    public override void OnAdd(IFactor? factorCastBuff, IBuffHolder target) => _modifier?.PutOn(Record.FloatValue1 switch
    {
        0 => squad.CurrentTotalStats?.GetStatInPerks((PerkStatType)Record.FloatValue2),
        1 => squad.CurrentTotalStats?.GetStatByType((StatDefinition)Record.FloatValue2),
        _ => null,
    });

    public override void OnAddStack(IFactor? otherCaster) => Set(_total + _step);

    public override void OnLostStack(IFactor? cancelFactor) => Set(MathF.Max(0, _total - _step));

    protected override void OnEnd() => Set(0);

    void Set(float total)
    {
        _modifier?.Add(total - _total);
        _total = total;
    }
}
