namespace Drellix.Game.Battle.Strategies;

/// <summary>One aimed row of bullets for each shot of a brain.</summary>
public sealed class BehaviourNEnemyShoot : AEmitterShootStrategy<VlyBaseShot>;
