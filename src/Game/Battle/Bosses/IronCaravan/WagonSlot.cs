namespace Drellix.Game.Battle.Bosses;

/// <summary>A wagon, or the front of the engine.</summary>
public sealed class WagonSlot : ABossPart;
