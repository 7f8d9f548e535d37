namespace Drellix.Game.Battle.Bosses;

/// <summary>Its shots wait for no animation.</summary>
public sealed class MiniDroneAnimator : EmptyAnimator;
