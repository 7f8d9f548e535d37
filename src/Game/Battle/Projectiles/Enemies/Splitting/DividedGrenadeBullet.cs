namespace Drellix.Game.Battle.Projectiles;

/// <summary>Rises from the muzzle and parts into a ring of bomblets.</summary>
public sealed class DividedGrenadeBullet : DrellixBaseBullet
{
    [Setting("World units that it climbs in a physics step.")] float _speed = 5;
    [Setting("Where it parts; below 0 is up.")] float _dividedHeight = -5;
    [Setting("Template of the bomblets.")] DividedBullet _dividedBullet;
    [Setting("Where it parts.", PlaysOnce = true)] SceneObject? _explosionEffectPrefab;

    float _range;
    int _num;

    /// <param name="range">World units to where the bomblets land.</param>
    public void Shoot(float range, int num)
    {
        _range = range;
        _num = num;
    }

    protected override void OnStep()
    {
        Transform.Position -= Vector3.UnitZ * _speed;
        if (Transform.Position.Z > _dividedHeight) return;
        AudioManager.Play2DSfx("tank_firing");
        Explode(Transform.Position, _range, _num);
    }

    void Explode(Vector3 center, float range, int num)
    {
        int angle = World.Random.Range(0, 90);
        for (int i = 0; i < num; i++, angle += 360 / num)
        {
            var goal = center.Flat() + Angles.DirectionFromRight(angle) * range;
            ((DividedBullet)PoolServices.SpawnBullet(_dividedBullet, center)).MoveTo(goal.At(0), hasSfx: i == 0);
        }
        AudioManager.Play3DSfxAtPosition("grenade_explode", center);
        if (_explosionEffectPrefab is not null) PoolServices.SpawnEffect(_explosionEffectPrefab, center, GameServices.RotIdentity);
        PoolServices.DeSpawnBullet(this);
    }
}

/// <summary>One of them. Each hurts the squad by itself.</summary>
public sealed class DividedBullet : ACurveMissile
{
    /// <summary>World units by which the middle of its way is lifted.</summary>
    const float Lift = 8;

    readonly Vector3[] _way = new Vector3[3];
    bool _hasSfx;

    public DividedBullet()
    {
        _acceleration = 0;
        _rotateSpeed = new Vector3(5, 9, 5);
    }

    /// <param name="hasSfx">One of a ring is heard for all.</param>
    public void MoveTo(Vector3 target, bool hasSfx)
    {
        _hasSfx = hasSfx;
        _way[0] = Transform.Position;
        _way[1] = (Transform.Position + target) / 2 - Vector3.UnitZ * Lift;
        _way[2] = target;
        Shoot(0, _way);
    }

    protected override void Hurt() => HurtSquadWithin(MathF.Sqrt(_sqrtRange + GameServices.PlayerSize));

    protected override void Resound()
    {
        if (_hasSfx) base.Resound();
    }
}
