/*
 * Hands out bullets from the bullet pool and takes them back. Beyond the taking, a bullet may need
 * to be switched on and entered with the manager that moves it, and the spawn methods differ in
 * which of these they do. On the way back a managed bullet leaves its manager before it returns to
 * the pool, so that the manager doesn't move an object that waits for its next use.
 */
namespace Drellix.Game.Battle.Pools;

public static partial class PoolServices
{
    /// <summary>A pattern bullet, which its manager moves from now on.</summary>
    public static VlyBullet? SpawnBullet(SceneObject template, Vector3 position)
    {
        if (Bullets.Take(template, position).Get<VlyBullet>() is not { } bullet) return null;
        bullet.SetActive(true);
        VlyBulletManager.Instance.AddBullet(bullet);
        return bullet;
    }

    public static DrellixBaseBullet SpawnBullet(DrellixBaseBullet template, Vector3 position) => Activate(Bullets.Take(template, position));

    /// <param name="eulerAngle">Degrees.</param>
    public static DrellixBaseBullet SpawnBullet(DrellixBaseBullet template, Vector3 position, Vector3 eulerAngle) =>
        Activate(Bullets.Take(template, position, Rotations.FromEuler(eulerAngle)));

    /// <summary>
    /// Null if the object of that name has no DrellixBaseBullet.
    /// </summary>
    public static DrellixBaseBullet? SpawnBullet(string template, Vector3 position) =>
        Bullets.Take(template, position).Get<DrellixBaseBullet>() is { } bullet ? Activate(bullet) : null;

    /// <summary>
    /// The template is checked before anything is taken, because a VlyBullet has to go through
    /// SpawnBullet to be entered with its manager. Another kind is only taken, not activated here.
    /// Null if the bullet is no IBezierBullet.
    /// </summary>
    public static IBezierBullet? SpawnBezierBullet(SceneObject template, Vector3 position) =>
        template.Get<VlyBullet>() is null ? Bullets.Take(template, position).Get<IBezierBullet>() : SpawnBullet(template, position) as IBezierBullet;

    /// <summary>What a bullet was copied from; null for one that came from elsewhere.</summary>
    public static SceneObject? GetBulletTemplate(SceneObject bullet) => Bullets.TemplateOf(bullet);

    /// <summary>
    /// Only takes the object: no bullet is activated and no manager told, so that is left to the
    /// caller.
    /// </summary>
    public static Transform SpawnAtBulletPool(SceneObject template, Vector3 position) => Bullets.Take(template, position).Transform;

    /// <summary>A bullet of a weapon mod, which its manager moves from now on.</summary>
    public static AWMPlayerBullet? SpawnPlayerBullet(SceneObject template, Vector3 position, Quaternion quaternion)
    {
        var bullet = SpawnPlayerBulletWithoutUpdate(template, position, quaternion);
        if (bullet is not null) PlayerBulletManager.Instance.AddBullet(bullet);
        return bullet;
    }

    /// <summary>Whoever shot it moves it.</summary>
    public static AWMPlayerBullet? SpawnPlayerBulletWithoutUpdate(SceneObject template, Vector3 position, Quaternion quaternion) =>
        Bullets.Take(template, position, quaternion).Get<AWMPlayerBullet>();

    public static AWMPlayerBullet? SpawnPlayerBulletWithoutUpdate(string template, Vector3 position, Quaternion quaternion) =>
        Bullets.Take(template, position, quaternion).Get<AWMPlayerBullet>();

    public static void DeSpawnBullet(DrellixBaseBullet instance)
    {
        instance.OnFinishedShot();
        instance.SetActive(false);
        Bullets.Return(instance.Object);
    }

    public static void DeSpawnBullet(Transform instance)
    {
        // A pattern bullet takes the longer way, since its manager must let go of it. Anything
        // else goes straight to the pool, without OnFinishedShot.
        if (instance.Object.Get<VlyBullet>() is { } bullet) DeSpawnBullet(bullet);
        else Bullets.Return(instance.Object);
    }

    public static void DeSpawnBullet(VlyBullet bullet)
    {
        bullet.OnFinishedShot();
        // If the manager is gone, only this step falls away; the bullet still returns to the pool.
        if (VlyBulletManager.Exists) VlyBulletManager.Instance.RemoveBullet(bullet);
        bullet.SetActive(false);
        Bullets.Return(bullet.Object);
    }

    public static void DeSpawnPlayerBullet(AWMPlayerBullet bullet)
    {
        // When this is true the bullet stays with its manager and out of the pool, so after the
        // call it may still be in play.
        if (bullet.EndsAfterContact()) return;
        if (PlayerBulletManager.Exists) PlayerBulletManager.Instance.RemoveBullet(bullet);
        Bullets.Return(bullet.Object);
    }

    /// <summary>A ray that stays with its gun is only switched off until the next shot.</summary>
    public static void DeSpawnOrDisablePlayerBullet(AWMPlayerBullet bullet) => Enemies.Return(bullet.Object, Foreign.Deactivate);

    static DrellixBaseBullet Activate(DrellixBaseBullet bullet)
    {
        bullet.SetActive(true);
        return bullet;
    }
}
