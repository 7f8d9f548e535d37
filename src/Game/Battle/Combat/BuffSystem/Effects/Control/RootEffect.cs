namespace Drellix.Game.Battle.Combat.BuffSystem.Effects.Control;

/// <summary>Keeps the vehicle from driving.</summary>
[Coming]
public sealed class RootEffect(BuffEffectRecord record, BuffCast cast) : AComingEffect(record, cast);
