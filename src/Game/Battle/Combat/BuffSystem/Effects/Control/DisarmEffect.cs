namespace Drellix.Game.Battle.Combat.BuffSystem.Effects.Control;

/// <summary>Keeps the squad from firing.</summary>
[Coming]
public sealed class DisarmEffect(BuffEffectRecord record, BuffCast cast) : AComingEffect(record, cast);
