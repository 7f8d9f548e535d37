namespace Drellix.Game.Battle.Strategies;

/// <summary>Rows of bullets side by side.</summary>
public sealed class LinearHorizontalShotStrategy : AEmitterShootStrategy<VlyHorizontalNLinearShot>;

/// <summary>Rows whose outer bullets turn away after some time.</summary>
public sealed class LinearHorizontalShootSplitEdgeStrategy : AEmitterShootStrategy<VlyHorizontalNLinearSplitEdgeShot>;

/// <summary>Rows in several ways.</summary>
public sealed class NWayLinearNWaySpreadShotStrategy : AEmitterShootStrategy<VlyNWayLinearNWaySpreadShot>;

/// <summary>A wall that moves on.</summary>
public sealed class SpreadNLinearShotStrategy : AEmitterShootStrategy<VlySpreadNLinearShot>;

/// <summary>Two bullets at the target, and one to each side.</summary>
public sealed class LinearTShot : ASingleShootStrategy<VlyLinearTShot>;

/// <summary>A wedge that flies at the target.</summary>
public sealed class LinearVShot : ASingleShootStrategy<VlyLinearVShot>;
