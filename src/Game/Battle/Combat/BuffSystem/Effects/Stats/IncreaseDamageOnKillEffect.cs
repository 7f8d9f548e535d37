namespace Drellix.Game.Battle.Combat.BuffSystem.Effects.Stats;

/// <summary>Raises the damage of the whole squad with each stack, by the perk of the vehicle on the field.</summary>
public sealed class IncreaseDamageOnKillEffect(BuffEffectRecord record, BuffCast cast, SquadStats squad) : ABuffEffect(record, cast)
{
    readonly StackedModifier _modifier = new(StatModType.PercentAdd);

    float Step => squad.CurrentTotalStats?.perks.damageIncreaseOnKillPercent.Value ?? 0;

    public override void OnAdd(IFactor? factorCastBuff, IBuffHolder target) =>
        _modifier.PutOn(squad.Totals[0]?.damage, squad.Totals[1]?.damage, squad.Totals[2]?.damage);

    public override void OnAddStack(IFactor? otherCaster) => _modifier.Add(Step);

    public override void OnLostStack(IFactor? cancelFactor) => _modifier.Add(-Step);

    protected override void OnEnd() => _modifier.Clear();
}
