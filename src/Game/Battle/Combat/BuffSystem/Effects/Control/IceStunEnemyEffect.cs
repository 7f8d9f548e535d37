namespace Drellix.Game.Battle.Combat.BuffSystem.Effects.Control;

/// <summary>Freezes an enemy that is no boss.</summary>
[Coming]
public sealed class IceStunEnemyEffect(BuffEffectRecord record, BuffCast cast) : AComingEffect(record, cast);
