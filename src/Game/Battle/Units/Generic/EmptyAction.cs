namespace Drellix.Game.Battle.Units;

/// <summary>Never ends: it holds its step until somebody moves the act on.</summary>
public sealed class EmptyAction : ABaseAction;
