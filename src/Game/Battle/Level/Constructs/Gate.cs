namespace Drellix.Game.Battle.Level;

/// <summary>A wooden gate.</summary>
public sealed class Gate : ADestroyableConstruct;
