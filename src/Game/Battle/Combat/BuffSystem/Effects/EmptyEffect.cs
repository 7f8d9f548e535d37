namespace Drellix.Game.Battle.Combat.BuffSystem.Effects;

/// <summary>Does nothing: its buff is a mark that others look for.</summary>
public sealed class EmptyEffect(BuffEffectRecord record, BuffCast cast) : ABuffEffect(record, cast);
