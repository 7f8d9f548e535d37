namespace Drellix.Game.Battle.Combat.BuffSystem.Effects;

/// <summary>Adds another buff to the holder. IntValue1: which.</summary>
public sealed class CastBuffEffect(BuffEffectRecord record, BuffCast cast) : ABuffEffect(record, cast)
{
    protected override void OnTrigger() => Target.AddBuff(Record.IntValue1, Caster, Target);
}
