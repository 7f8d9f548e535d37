namespace Drellix.Game.Battle.Projectiles;

/// <summary>One whose end is known as it leaves, so that a mark can show it.</summary>
public abstract class AMarkedSpawnableBullet : EnemySpawnableBullet
{
    [Setting("The mark on the ground where it ends.")] Transform? _targetPad;

    /// <summary>The mark hangs on the bullet but lies still: call it after each move.</summary>
    protected void Mark(Vector3 goal) => _targetPad?.Place(goal.WithZ(0), GameServices.RotIdentity);
}
