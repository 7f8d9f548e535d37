namespace Drellix.Game.Battle.Projectiles;

/// <summary>Sheds rings of small bullets on its way, and a last one at its end, also where it hits. Numbers of the row: the row of the preset bullet.</summary>
public sealed class WMApparitionTrajectory(WMTrajectoryModifierRecord record, WMPresetBulletBlueprint presets) : WMLinearTrajectory(record)
{
    const int SmallBullets = 6;
    const float SmallBulletDamageScale = 0.3f;

    /// <summary>Seconds between two rings.</summary>
    const float Interval = 0.3f;

    /// <summary>World units from the middle at which they come out.</summary>
    const float RingRadius = 0.2f;

    readonly PoolBulletSpawner _spawner = new();
    float _intervalSpawnTimer;
    bool _isFlying;

    public override void Init(in TrajectoryInputParam inputParam)
    {
        base.Init(inputParam);
        _spawner.Init(World.Current.Content.Template(presets[(int)_record.FloatArr[0]].BulletPath)!);
    }

    public override void UpdateInfo(in TrajectoryParam param)
    {
        base.UpdateInfo(param);
        _intervalSpawnTimer = 0;
        _isFlying = true;
    }

    /// <summary>Nothing comes out of bullets that go with their scene.</summary>
    public override void OnDeActive()
    {
        if (_isFlying && PoolServices.BulletPoolTransform.Object.IsActive) Release();
        _isFlying = false;
    }

    protected override void Move(float deltaTime)
    {
        base.Move(deltaTime);
        _intervalSpawnTimer += deltaTime;
        if (_intervalSpawnTimer <= Interval) return;
        _intervalSpawnTimer = 0;
        Release();
    }

    void Release()
    {
        for (int i = 0; i < SmallBullets; i++)
        {
            var way = Angles.DirectionFromUp(i * 360f / SmallBullets).At(0);
            var place = _moveTransform.Position + way * RingRadius;
            if (_spawner.SpawnBullet(place) is not { } bullet) continue;
            bullet.Shoot(new TrajectoryParam { startPosition = place, shootDirection = Heading.OfShot(way) }, null, null);
            bullet.ActualBulletStat.ChangeDamageByApply(_owner.ActualBulletStat.Damage * SmallBulletDamageScale);
        }
    }
}
