namespace Drellix.Game.Battle.Strategies;

/// <summary>One bullet at the target.</summary>
public class LinearNEnemyShoot : ASingleShootStrategy<VlyLinearLockOnShot>;

/// <summary>One bullet after the other at the target.</summary>
public sealed class LinearNEnemyShootCoroutine : LinearNEnemyShoot
{
    public override void Shoot() => gun.Shot();
}
