namespace Drellix.Game.Battle.Level;

/// <summary>A tent in which nobody is.</summary>
public sealed class EmptyTent : ADestroyableConstruct;
