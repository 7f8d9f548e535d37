namespace Drellix.Game.Battle.Combat.BuffSystem.Effects.Control;

/// <summary>Shoots lightning at the target of the gun.</summary>
[Coming]
public sealed class CastLightningEffect(BuffEffectRecord record, BuffCast cast) : AComingEffect(record, cast);
