namespace Drellix.Game.Battle.Combat.BuffSystem.Effects.Control;

/// <summary>Stops an enemy that is no boss.</summary>
[Coming]
public sealed class StunEnemyEffect(BuffEffectRecord record, BuffCast cast) : AComingEffect(record, cast);
