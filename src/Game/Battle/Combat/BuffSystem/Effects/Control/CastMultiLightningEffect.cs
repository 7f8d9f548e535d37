namespace Drellix.Game.Battle.Combat.BuffSystem.Effects.Control;

/// <summary>Shoots lightning at all enemies around the holder.</summary>
[Coming]
public sealed class CastMultiLightningEffect(BuffEffectRecord record, BuffCast cast) : AComingEffect(record, cast);
