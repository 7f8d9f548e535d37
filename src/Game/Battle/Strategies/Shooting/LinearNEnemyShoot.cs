namespace Drellix.Game.Battle.Strategies;

/// <summary>One bullet of the emitter at a time.</summary>
[Coming]
public class LinearNEnemyShoot : AEnemyShootStrategy
{
    [Setting("The emitter.")] protected VlyBaseShot gun;
    [Setting("Template of the bullets.", Required = true)] SceneObject bullet;

    public override bool IsShooting => gun.IsShooting;

    public override void Init(Transform barrel, Transform? target)
    {
        gun.Barrel = barrel;
        gun.BulletPrefab = bullet;
        ChangeTarget(target);
    }

    public override void ChangeTarget(Transform? newTarget) => gun.TargetTransform = newTarget;

    public override void Shoot() => gun.ShotSingle();

    public override void StopShoot() => gun.StopShot();
}

/// <summary>All bullets of the emitter, one after the other.</summary>
[Coming]
public sealed class LinearNEnemyShootCoroutine : LinearNEnemyShoot
{
    public override void Shoot() => gun.Shot();
}
