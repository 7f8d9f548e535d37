namespace Drellix.Game.Battle.Bosses;

/// <summary>Follows the squad, or the rotation of a sample, until it has nearly caught up.</summary>
public sealed class Boss85SafeRotateToLivePointAction : RotateToLivePointAction;
