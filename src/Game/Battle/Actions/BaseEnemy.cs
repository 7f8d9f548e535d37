namespace Drellix.Game.Battle.Actions;

/// <summary>An enemy unit.</summary>
[Coming]
public class BaseEnemy : Component;
