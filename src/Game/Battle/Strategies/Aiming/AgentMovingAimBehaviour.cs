namespace Drellix.Game.Battle.Strategies;

/// <summary>Goes on moving while it fires.</summary>
public sealed class AgentMovingAimBehaviour : AAgentAimBehaviour;
