/*
 * Drives several guns as one weapon: Init hands them the shared bullet and the target, and each
 * later call goes to all guns in turn.
 */
namespace Drellix.Game.Battle.Strategies;

/// <summary>Several guns that each fire one aimed bullet.</summary>
public sealed class TictacShotStrategy : AEnemyShootStrategy
{
    [Setting] VlyBlindShot[] guns = [];
    [Setting("Template of the bullets.")] SceneObject bullet;

    /// <summary>
    /// One gun that still fires keeps the whole volley going; with no guns it is false at once.
    /// </summary>
    public override bool IsShooting => Array.Exists(guns, static gun => gun.IsShooting);

    /// <summary>Each gun has its own muzzle.</summary>
    public override void Init(Transform barrel, Transform? target)
    {
        foreach (var gun in guns) gun.BulletPrefab = bullet;
        ChangeTarget(target);
    }

    public override void ChangeTarget(Transform? newTarget)
    {
        foreach (var gun in guns) gun.TargetTransform = newTarget;
    }

    public override void Shoot()
    {
        foreach (var gun in guns) gun.ShotSingle();
    }

    public override void StopShoot()
    {
        foreach (var gun in guns) gun.StopShot();
    }
}
