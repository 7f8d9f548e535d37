/*
 * Volley sends the templates one by one and remembers the bullets it got. Last comes the carrier,
 * which takes along those that are still active. Send goes straight to ShotBullet with a flight
 * that has only a speed and an angle.
 */
namespace Drellix.Game.Battle.Projectiles;

/// <summary>Fires different bullets one after the other, all the same way, and at last one that takes them along: they fly on as one body.</summary>
public sealed class VlyMultiBulletParentShoot : VlyLinearLockOnShot
{
    [Setting("Templates of those that are taken along, in their order.")] SceneObject[] _bulletPrefabs = [];
    [Setting("Seconds after each of them; the time between two bullets without any.")] float[] _delaysBetween = [];

    readonly List<Held<BossSpiralBullet>> _fired = [];

    protected override string? Mistake => base.Mistake ?? NotCarried ?? WrongDelays;

    protected override IEnumerable<Wait> Volley()
    {
        // The list outlives a volley; bullets of the last one must not be carried again.
        _fired.Clear();
        for (int i = 0; i < _bulletPrefabs.Length; i++)
        {
            if (Send(_bulletPrefabs[i]) is { } bullet) _fired.Add(new Held<BossSpiralBullet>(bullet));
            // It waits after the last template too, so the carrier follows one delay behind.
            yield return Wait.Seconds(_delaysBetween.Length > 0 ? _delaysBetween[i] : _betweenDelay);
        }
        if (BulletPrefab is null || Send(BulletPrefab) is not { } carrier) yield break;
        foreach (var fired in _fired)
            if (fired.Value is { IsActive: true } there) carrier.Carry(there);
    }

    string? NotCarried =>
        Array.Find(_bulletPrefabs, static each => each.Get<BossSpiralBullet>() is null) is { } other ? $"\"{other.Name}\" cannot be taken along." : null;

    /// <summary>
    /// Volley reads the delays by template index, so the counts must match; an empty list falls
    /// back to _betweenDelay.
    /// </summary>
    string? WrongDelays =>
        _delaysBetween.Length is var delays and > 0 && delays != _bulletPrefabs.Length ? $"{_bulletPrefabs.Length} bullets have {delays} delays." : null;

    BossSpiralBullet? Send(SceneObject template)
    {
        if (PoolServices.SpawnBullet(template, Muzzle) is not BossSpiralBullet bullet) return null;
        ShotBullet(bullet, new VlyFlight { speed = _bulletSpeed, angle = _angle });
        return bullet;
    }
}
