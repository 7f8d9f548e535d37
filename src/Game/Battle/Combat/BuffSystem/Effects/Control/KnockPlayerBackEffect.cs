namespace Drellix.Game.Battle.Combat.BuffSystem.Effects.Control;

/// <summary>Pushes the vehicle away from the caster.</summary>
[Coming]
public sealed class KnockPlayerBackEffect(BuffEffectRecord record, BuffCast cast) : AComingEffect(record, cast);
