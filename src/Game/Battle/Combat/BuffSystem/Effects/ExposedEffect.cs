namespace Drellix.Game.Battle.Combat.BuffSystem.Effects;

/// <summary>Does nothing: its buff marks the holder as exposed.</summary>
public sealed class ExposedEffect(BuffEffectRecord record, BuffCast cast) : ABuffEffect(record, cast);
