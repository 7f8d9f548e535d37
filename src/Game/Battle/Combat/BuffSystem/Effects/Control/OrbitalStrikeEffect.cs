namespace Drellix.Game.Battle.Combat.BuffSystem.Effects.Control;

/// <summary>Strikes the holder's place with a share of the health that it lost meanwhile.</summary>
[Coming]
public sealed class OrbitalStrikeEffect(BuffEffectRecord record, BuffCast cast) : AComingEffect(record, cast);
