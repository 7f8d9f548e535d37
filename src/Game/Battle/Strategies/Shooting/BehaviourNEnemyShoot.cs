namespace Drellix.Game.Battle.Strategies;

/// <summary>A volley for each shot of a brain, in whatever pattern stands beside it; the others want one of their own class.</summary>
public sealed class BehaviourNEnemyShoot : AEmitterShootStrategy<VlyBaseShot>;
