namespace Drellix.Game.Battle.Strategies;

/// <summary>Turns the order to fire into bullets. Whether one shot is a bullet, a row or a fan, is up to the strategy.</summary>
[Partner]
public abstract class AEnemyShootStrategy : Component
{
    /// <summary>Where the unit aims at the time of the shot.</summary>
    protected Vector3 _targetPosition;

    /// <summary>What one order began is not over yet.</summary>
    public abstract bool IsShooting { get; }

    /// <summary>Why its shots miss whoever stands still, for the check of the content.</summary>
    /// <param name="rig">The part that turns to the target.</param>
    public virtual string? FindMiss(Transform rig, Transform barrel) => null;

    /// <summary>Before the first shot, and whenever something else stands for the target.</summary>
    public abstract void Init(Transform barrel, Transform? target);

    public abstract void ChangeTarget(Transform? newTarget);

    public virtual void SetTarget(Vector3 target) => _targetPosition = target;

    public abstract void Shoot();

    public abstract void StopShoot();
}
