namespace Drellix.Game.Battle.Combat.BuffSystem.Effects.Control;

/// <summary>Throws an enemy away from the caster and hurts it.</summary>
[Coming]
public sealed class KnockBackEffect(BuffEffectRecord record, BuffCast cast) : AComingEffect(record, cast);
