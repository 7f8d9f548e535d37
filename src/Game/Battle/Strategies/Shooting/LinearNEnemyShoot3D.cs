namespace Drellix.Game.Battle.Strategies;

/// <summary>One bullet after the other, up or down to the target too.</summary>
public sealed class LinearNEnemyShoot3D : AEmitterShootStrategy<VlyThreeDirLinearShoot>;
