namespace Drellix.Game.Battle.Actions;

/// <summary>One step of an actor's script.</summary>
[Coming]
public abstract class ABaseAction : Component;
