namespace Drellix.Game.Battle.Strategies;

/// <summary>Hands the order to an emitter. Each kind says to which one, and whether a shot is its whole volley.</summary>
public abstract class AEmitterShootStrategy<TGun> : AEnemyShootStrategy, IChecked where TGun : VlyBaseShot
{
    [Setting("The emitter.")] protected TGun gun;
    [Setting("Template of the bullets.")] SceneObject bullet;

    public override bool IsShooting => gun.IsShooting;

    public IEnumerable<string> Check()
    {
        if (bullet.Get<VlyBullet>() is null) yield return $"\"{bullet.Name}\" is no bullet that an emitter can shoot.";
    }

    public override string? FindMiss(Transform rig, Transform barrel) => gun.FindMiss(rig, barrel);

    public override void Init(Transform barrel, Transform? target)
    {
        gun.Barrel = barrel;
        gun.BulletPrefab = bullet;
        ChangeTarget(target);
    }

    /// <summary>Patterns that aim at nothing do not heed it.</summary>
    public override void ChangeTarget(Transform? newTarget) => gun.TargetTransform = newTarget;

    public override void Shoot() => gun.Shot();

    public override void StopShoot() => gun.StopShot();
}

/// <summary>Lets an emitter fire one bullet or formation for each order.</summary>
public abstract class ASingleShootStrategy<TGun> : AEmitterShootStrategy<TGun> where TGun : VlyBaseShot
{
    public override void Shoot() => gun.ShotSingle();
}
