/*
 * Fires one flame for each Shoot, towards _targetRig and not towards the target it is given, which
 * is why Init and ChangeTarget ignore that target. Init must come first, as it gives the emitter
 * its muzzle, aim and template.
 */
namespace Drellix.Game.Battle.Strategies;

/// <summary>Single flames ahead of the gun.</summary>
public sealed class FlameBulletShootStrategy : AEnemyShootStrategy
{
    [Setting("The emitter.")] VlyLinearLockOnShot _gun;
    [Setting("The flames fly there.")] Transform _targetRig;
    [Setting("Template of the flames.")] SceneObject _flameBullet;
    [Setting("At the muzzle.")] Particles? _flameEffect;

    public override bool IsShooting => false;

    public override void Init(Transform barrel, Transform? target)
    {
        _gun.Barrel = barrel;
        _gun.TargetTransform = _targetRig;
        _gun.BulletPrefab = _flameBullet;
    }

    public override void ChangeTarget(Transform? newTarget)
    {
    }

    public override void Shoot()
    {
        _flameEffect?.Play();
        _gun.ShotSingle();
    }

    /// <summary>
    /// Stops only the effect at the muzzle; the emitter is left alone.
    /// </summary>
    public override void StopShoot() => _flameEffect?.Stop();
}
