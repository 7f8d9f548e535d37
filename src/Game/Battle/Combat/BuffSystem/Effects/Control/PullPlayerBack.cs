namespace Drellix.Game.Battle.Combat.BuffSystem.Effects.Control;

/// <summary>Pulls the vehicle to a point in front of the caster.</summary>
[Coming]
public sealed class PullPlayerBack(BuffEffectRecord record, BuffCast cast) : AComingEffect(record, cast);
