namespace Drellix.Game.Battle.Projectiles;

/// <summary>
/// Swings from side to side; the second of two twins the other way. Numbers of the row: how far, as a share of its speed, and
/// radians a second.
/// </summary>
public sealed class WMSinTrajectory(WMTrajectoryModifierRecord record) : AWMBulletTrajectory(record)
{
    Vector3 _cachedPos, _cachedX, _cachedY;
    float _b, _time;

    public override void UpdateInfo(in TrajectoryParam param)
    {
        base.UpdateInfo(param);
        _b = param.boolParam ? -MathF.Abs(_record.FloatArr[1]) : MathF.Abs(_record.FloatArr[1]);
        BeginWave();
    }

    public override void RuntimeUpdate(in RuntimeParam param)
    {
        if (param.target is not null) TurnTo(param.target);
    }

    public override void Redirect(Vector2 heading)
    {
        base.Redirect(heading);
        BeginWave();
    }

    protected override void Move(float deltaTime)
    {
        _time += deltaTime;
        var next = _cachedPos + _bulletStat.bulletSpeed * (_time * _cachedX + _record.FloatArr[0] * MathF.Sin(_b * _time) * _cachedY);
        _moveTransform.Place(next, Heading.OfShot(next - _moveTransform.Position));
    }

    void BeginWave()
    {
        _time = 0;
        _cachedPos = _moveTransform.Position;
        _cachedX = _moveTransform.Up;
        _cachedY = _moveTransform.Right;
    }
}

/// <summary>A lob. It lands when its time is over, and only then touches anything.</summary>
public sealed class WMBezierTrajectory(WMTrajectoryModifierRecord record) : AWMBulletTrajectory(record)
{
    /// <summary>World units towards the camera of the curve's middle point.</summary>
    const float Height = 10;

    Vector3 _start, _middle, _end;

    public override void UpdateInfo(in TrajectoryParam param)
    {
        base.UpdateInfo(param);
        _start = param.startPosition;
        _end = param.targetPosition;
        _middle = (_start + _end) / 2 - Vector3.UnitZ * Height;
    }

    protected override void Move(float deltaTime)
    {
        var next = Vectors.Bezier(_start, _middle, _end, MathF.Min(1, _lifeTimeCounter / _bulletStat.lifeTime));
        var way = next - _moveTransform.Position;
        _moveTransform.Place(next, way.HasDirection() ? Rotations.Look(way, -Vector3.UnitZ) : _moveTransform.Rotation);
    }

    protected override void OnLifeEnd()
    {
        _owner.SolveContact(new ContactSolveInfo(null, _moveTransform.Position));
        base.OnLifeEnd();
    }
}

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
