/*
 * Pairs an emitter with a bullet and a muzzle of its own; Fit writes these into it, or else the
 * usual ones, and has to run before it shoots. Without any muzzle the emitter fires from its own
 * place.
 */
namespace Drellix.Game.Battle.Projectiles;

/// <summary>One of several emitters.</summary>
public sealed class GunSlot<TGun> where TGun : VlyBaseShot
{
    [Setting] public TGun Shooter { get; private set; }

    [Setting("The usual bullet unless another one is given.")] public SceneObject? BulletPrefab { get; private set; }

    [Setting("The usual muzzle unless another one is given.")] public Transform? Barrel { get; private set; }

    public void Fit(SceneObject? usualBullet, Transform? usualBarrel)
    {
        Shooter.BulletPrefab = BulletPrefab ?? usualBullet;
        Shooter.Barrel = Barrel ?? usualBarrel;
    }
}
