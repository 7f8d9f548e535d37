namespace Drellix.Game.Battle.Strategies;

/// <summary>A wedge that flies at the target.</summary>
public sealed class LinearVShot : ASingleShootStrategy<VlyLinearVShot>;
