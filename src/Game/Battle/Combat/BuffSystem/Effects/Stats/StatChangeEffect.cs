namespace Drellix.Game.Battle.Combat.BuffSystem.Effects.Stats;

/// <summary>
/// Changes a stat of the vehicle on the field, once more at each trigger; the end takes one change back. IntValue1: the
/// <see cref="StatDefinition"/>. IntValue2: the amount. IntValue3: percent.
/// </summary>
public sealed class StatChangeEffect(BuffEffectRecord record, BuffCast cast) : ABuffEffect(record, cast)
{
    readonly StatModifier? _flatModifier = record.IntValue2 == 0 ? null : new StatModifier(record.IntValue2, StatModType.Flat);
    readonly StatModifier? _percentAddModifier = record.IntValue3 == 0 ? null : new StatModifier(record.IntValue3, StatModType.PercentAdd);
    readonly PlayerCombat? _playerCombat = cast.Target.Object.Get<PlayerCombat>();

    StatDefinition Stat => (StatDefinition)Record.IntValue1;

    protected override void OnTrigger()
    {
        if (_flatModifier is not null) _playerCombat?.ApplyStatModifier(Stat, _flatModifier);
        if (_percentAddModifier is not null) _playerCombat?.ApplyStatModifier(Stat, _percentAddModifier);
    }

    protected override void OnEnd()
    {
        if (_flatModifier is not null) _playerCombat?.RemoveStatModifier(Stat, _flatModifier);
        if (_percentAddModifier is not null) _playerCombat?.RemoveStatModifier(Stat, _percentAddModifier);
    }
}
