using Drellix.Game.Battle.Combat.BuffSystem;

namespace Drellix.Game.Battle.Projectiles;

/// <summary>The hits of enemies: damage without class, chance or penetration.</summary>
public static class BulletServices
{
    const string EnemyHit = "EnemyHit";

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

    /// <summary>All that enemies have shot bursts where it is, and hurts nobody.</summary>
    public static void EndEnemyShots()
    {
        foreach (var pillar in World.Current.Scenes.FindAll<Boss60Nuke>()) pillar.ForceEnd();
        var shots = PoolServices.BulletPoolTransform.Children;
        for (int i = shots.Count - 1; i >= 0; i--)
        {
            var shot = shots[i];
            if (!shot.Object.IsActive) continue;
            if (shot.Object.Get<AShapeBullet>() is { } shape) shape.Burst();
            else if (shot.Object.Layer == Layers.EnemyShot) Burst(shot);
        }
    }

    /// <summary>The shot ends where it is, and hurts nobody.</summary>
    public static void Burst(Transform shot)
    {
        PoolServices.SpawnEffect(EnemyHit, shot.Position, GameServices.RotIdentity);
        if (shot.Object.Get<DrellixBaseBullet>() is { } bullet) PoolServices.DeSpawnBullet(bullet);
        else PoolServices.DeSpawnBullet(shot);
    }

    /// <summary>What the bullets of an enemy do to the squad besides harm.</summary>
    public static void AddBuffs(this IBuffHolder holder, int[] buffIDs)
    {
        foreach (int id in buffIDs) holder.AddBuff(id, null, holder);
    }
}
