namespace Drellix.Game.Battle.Abilities;

/// <summary>The gun of a drone. Its target is set before each shot.</summary>
[Partner]
public abstract class ADroneShootStrategy : Component
{
    public abstract bool IsShooting { get; }

    public abstract void SetTarget(Transform? target);

    public abstract void Shot();

    public abstract void StopShoot();
}
