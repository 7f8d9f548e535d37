namespace Drellix.Game.Battle.Combat.BuffSystem;

/// <summary>Who cast a buff for the first time, and whom it is on. Its conditions and effects are made with this.</summary>
public sealed record BuffCast(IFactor? Caster, IBuffHolder Target);
