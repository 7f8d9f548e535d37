namespace Drellix.Game.Battle.Combat.BuffSystem.Effects.Control;

/// <summary>Yanks the vehicle towards the nearest of its casters.</summary>
[Coming]
public sealed class YankingPlayerBack(BuffEffectRecord record, BuffCast cast) : AComingEffect(record, cast);
