/*
 * Lets bullets and rays bounce off obstacles. The base class counts the leaps of a flight and
 * rolls the chance, while the subclasses carry out the leap: a bullet is turned in flight, and a
 * ray casts a further section from the wall. A bullet that may not leap is despawned, whereas a
 * ray just casts no more. ResetOnSpawn has to run before each shot, or leaps of the last one would
 * still count.
 */
namespace Drellix.Game.Battle.Projectiles;

/// <summary>Leaps off walls. Numbers of the row: how often, a bullet once more; its chance in percent.</summary>
public abstract class ARicochet(WMContactModifierRecord record) : AWMBulletContact(record)
{
    int _ricochetCount = record.IntArr[0];
    int _cachedRicochetCount;

    protected virtual int MostLeaps => _ricochetCount;

    /// <summary>Percent, where the row gives none.</summary>
    protected abstract float UsualRate { get; }

    public override void ResetOnSpawn() => _cachedRicochetCount = 0;

    /// <summary>
    /// Only the number of leaps grows; the chance stays that of the first row.
    /// </summary>
    public override void AddStack(WMContactModifierRecord newRecord) => _ricochetCount += newRecord.IntArr[0];

    protected bool TryLeap()
    {
        // The count is checked first, so nothing is rolled once the leaps are used up, and a
        // failed roll uses none.
        if (_cachedRicochetCount >= MostLeaps || !GameServices.GetResultByRate(Record.FloatArr is [var rate, ..] ? rate : UsualRate)) return false;
        _cachedRicochetCount++;
        return true;
    }
}

public sealed class WMRicochetOnContact(WMContactModifierRecord record) : ARicochet(record)
{
    /// <summary>World units behind the bullet from which the wall is looked for.</summary>
    const float StepBack = 1.5f;

    /// <summary>
    /// A row with 2 allows 3 leaps, so the fourth wall ends the bullet even if its chance is 100.
    /// </summary>
    protected override int MostLeaps => base.MostLeaps + 1;

    protected override float UsualRate => 0;

    protected override void Process(in BulletContactParam param)
    {
        if (param.TriggerCollider is not { Object.Layer: Layers.Obstacle }) return;
        if (!TryLeap())
        {
            PoolServices.DeSpawnPlayerBullet(_owner);
            return;
        }
        var bullet = _owner.GetMoveTransform();
        var heading = bullet.Up.Flat();
        // The contact brings no normal, so a ray from 1.5 units behind the bullet to 1.5 ahead
        // finds the wall again, even if the bullet is already a little inside it.
        var from = bullet.Position.Flat() - heading * StepBack;
        if (World.Current.Physics.Ray(from, heading, StepBack * 2, 1 << Layers.Obstacle, out var wall))
            _owner.Redirect(Vector2.Reflect(heading, wall.Normal));
    }
}

public sealed class WMRayRicochetOnContact(WMContactModifierRecord record) : ARicochet(record)
{
    const int MostWalls = 8;

    readonly CastHit[] _walls = new CastHit[MostWalls];

    protected override float UsualRate => 100;

    protected override void Process(in BulletContactParam param)
    {
        if (param.TriggerCollider is not { Object.Layer: Layers.Obstacle } collider || _owner is not AWMRay ray || !TryLeap()) return;
        var from = param.PointStart.Flat();
        var way = param.ShootDirection.Normal();
        int count = World.Current.Physics.CircleCast(from, ray.RadiusCast, way, ray.MaxLength, 1 << Layers.Obstacle, _walls);
        if (count == 0) return;
        // One that has leapt still touches the wall behind it.
        var wall = _walls[Math.Max(0, Array.FindIndex(_walls, 0, count, hit => hit.Collider == collider))];
        // Back along the way by the radius: a wall met head-on at 10 with a radius of 0.5 gives a
        // start at 9.5, in front of the wall.
        var start = wall.Point - way * ray.RadiusCast;
        ray.FixLastSubEffectLength(Vector2.Distance(from, start));
        ray.CastSubBox(start.At(0), Vector2.Reflect(way, wall.Normal), ray.LayerCast, collider.Object.Id);
    }
}
