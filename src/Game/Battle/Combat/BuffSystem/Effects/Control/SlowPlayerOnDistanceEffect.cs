namespace Drellix.Game.Battle.Combat.BuffSystem.Effects.Control;

/// <summary>Slows the vehicle the more, the nearer it comes to the caster.</summary>
[Coming]
public sealed class SlowPlayerOnDistanceEffect(BuffEffectRecord record, BuffCast cast) : AComingEffect(record, cast);
