namespace Drellix.Game.Battle.Actions;

/// <summary>One act of a script.</summary>
[Coming]
public class MasterAction : Component;
