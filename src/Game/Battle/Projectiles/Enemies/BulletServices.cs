using Drellix.Game.Battle.Combat.BuffSystem;

namespace Drellix.Game.Battle.Projectiles;

/// <summary>The hits of enemies: damage without class, chance or penetration.</summary>
public static class BulletServices
{
    const string EnemyHit = "EnemyHit";

    /// <summary>Where mines and fires come from.</summary>
    static readonly string[] _groundPools = [PoolServices.OBJECT_POOL, PoolServices.EFFECT_POOL];

    public static void DealDamageSingle(Collider collider, float bulletDamage) =>
        collider.TryGetComponent<ICombat>()?.TakeDamage(new DamageInfo(bulletDamage, 0, WMGunType.Neutral));

    public static void DealExplodeDamage(Vector3 center, float explodeRange, float bulletDamage)
    {
        // So many parts of the squad can be hurt at once.
        Span<CastHit> hits = [default, default, default];
        int count = World.Current.Physics.CircleOverlap(center.Flat(), explodeRange, LevelServices.RAYCAST_PLAYER, hits);
        foreach (var hit in hits[..count]) DealDamageSingle(hit.Collider, bulletDamage);
    }

    /// <summary>Sends bullets out from one place, evenly to both sides of a heading.</summary>
    /// <param name="heading">Degrees from up, counter-clockwise.</param>
    /// <param name="between">Degrees from one to the next.</param>
    /// <param name="flight">What they do on their way; straight on by itself.</param>
    public static void SpawnFan(SceneObject template, Vector3 place, int count, float heading, float between, VlyFlight? flight = null)
    {
        var each = flight ?? new VlyFlight { speed = 1 };
        for (int i = 0; i < count; i++)
        {
            each.angle = heading + between * (i - (count - 1) / 2f);
            PoolServices.SpawnBullet(template, place)?.Shot(null, each);
        }
    }

    /// <summary>All that enemies have shot bursts where it is, and what they have laid or set on fire goes out. It hurts nobody.</summary>
    public static void EndEnemyShots()
    {
        // The rest of a volley would still come: it may go on when the action that has begun it is over.
        foreach (var gun in World.Current.Scenes.FindAll<VlyBaseShot>())
            if (gun.IsShooting && gun.Object.GetAbove<BaseEnemy>() is not null) gun.StopShot();
        // What has landed may still send out others.
        if (VlyBulletManager.Exists) VlyBulletManager.Instance.StopRoutines();
        foreach (var pillar in World.Current.Scenes.FindAll<Boss60Nuke>()) pillar.ForceEnd();
        foreach (var shot in OutOf(PoolServices.BULLET_POOL))
        {
            // One that was about to part has taken its parts with it.
            if (!shot.Object.IsActive) continue;
            if (shot.Object.Get<AShapeBullet>() is { } shape) shape.Burst();
            else if (IsHarmful(shot)) Burst(shot);
        }
        foreach (string pool in _groundPools)
            foreach (var thing in OutOf(pool))
                if (IsHarmful(thing)) World.Current.Pools[pool].Return(thing.Object);
    }

    /// <summary>The shot ends where it is, and hurts nobody.</summary>
    public static void Burst(Transform shot)
    {
        var place = shot.Object.Get<ACurveMissile>()?.Place ?? shot.Position;
        PoolServices.SpawnEffect(EnemyHit, place, GameServices.RotIdentity);
        if (shot.Object.Get<DrellixBaseBullet>() is { } bullet) PoolServices.DeSpawnBullet(bullet);
        else PoolServices.DeSpawnBullet(shot);
    }

    /// <summary>Enemies have sent it out, or laid it.</summary>
    public static bool IsHarmful(Transform thing) => thing.Object.Layer == Layers.EnemyShot || thing.Object.GetBelow<IDanger>() is not null;

    /// <summary>A copy: whatever ends leaves the pool's children.</summary>
    static Transform[] OutOf(string pool) => [.. World.Current.Pools[pool].Transform.Children.Where(static child => child.Object.IsActive)];

    /// <summary>What the bullets of an enemy do besides harm; for most of them the table has nothing.</summary>
    public static void AddBuffsOf(this IBuffHolder holder, int enemyId, BulletBuffBlueprints table)
    {
        if (!table.TryGetValue(enemyId, out var bullet)) return;
        foreach (int id in bullet.BuffIDs) holder.AddBuff(id, null, holder);
    }
}
