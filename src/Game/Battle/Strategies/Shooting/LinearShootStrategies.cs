namespace Drellix.Game.Battle.Strategies;

/// <summary>One bullet at the target.</summary>
public class LinearNEnemyShoot : ASingleShootStrategy<VlyLinearLockOnShot>;

/// <summary>One bullet after the other at the target.</summary>
public sealed class LinearNEnemyShootCoroutine : LinearNEnemyShoot
{
    public override void Shoot() => gun.Shot();
}

/// <summary>One bullet after the other at the target.</summary>
public sealed class LinearMultipleShot : AEmitterShootStrategy<VlyLinearLockOnShot>;

/// <summary>One bullet after the other, always the same way.</summary>
public sealed class NonLockOnLinearShoot : AEmitterShootStrategy<VlyLinearShot>;

/// <summary>One bullet after the other, up or down to the target too.</summary>
public sealed class LinearNEnemyShoot3D : AEmitterShootStrategy<VlyThreeDirLinearShoot>;

/// <summary>One bullet that turns after the target.</summary>
public class HomingShotStrategy : ASingleShootStrategy<VlyHomingShot>;

/// <summary>One after the other. They turn after the target.</summary>
public sealed class HomingShootCoroutineStrategy : HomingShotStrategy
{
    public override void Shoot() => gun.Shot();
}

/// <summary>Fans of bullets that turn after the target.</summary>
public sealed class MultiHomingShotStrategy : AEmitterShootStrategy<VlyNWayHomingShot>;
