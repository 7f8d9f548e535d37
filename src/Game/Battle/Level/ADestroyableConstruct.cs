namespace Drellix.Game.Battle.Level;

/// <summary>A building of the map that can be shot to pieces.</summary>
[Coming]
public abstract class ADestroyableConstruct : Component;
