namespace Drellix.Game.Battle.Combat.BuffSystem.Effects.Control;

/// <summary>Pushes an enemy away from the caster, up to the next wall.</summary>
[Coming]
public sealed class KnockEnemyBack(BuffEffectRecord record, BuffCast cast) : AComingEffect(record, cast);
