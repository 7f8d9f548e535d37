namespace Drellix.Game.Battle.Projectiles;

/// <summary>A drone's bullet that splits at chosen moments.</summary>
public sealed class DroneSpawnableBullet : DroneBullet
{
    [Setting("Template of the children.")] SceneObject _toSpawnBullet;
    [Setting] BulletSpawnedTime _spawnWhen;
    [Setting] ASpawnedStyle _spawnedStyle;
    [Setting("Moves the children before they fly.")] APreShotTransition? preShotTransition;
    [Setting] Calls _onSpawnEvent = new();
    [Setting] bool _needShakeCameraOnCollide = true;
    [Setting("Seconds between two splits over its time.")] float _intervalSpawn;
    [Setting("The share of its time, 0 to 1.")] float _customLifeTimeSpawn;

    readonly List<DroneSpawnedBullet> _children = [];
    float _nextSpawn;
    bool _spawnCustomLifeTime;

    public override void Shot(VlyBaseShot? parentBaseShot, in VlyFlight flight)
    {
        base.Shot(parentBaseShot, flight);
        _nextSpawn = _intervalSpawn;
        _spawnCustomLifeTime = false;
        if (Splits(BulletSpawnedTime.OnEnable)) SpawnBullet();
    }

    public void SpawnBullet()
    {
        if (_spawnedStyle.GetInfoToSpawn(MAngle) is not { } infos) return;
        _onSpawnEvent.Run();
        _children.Clear();
        for (int i = 0; i < infos.Count; i++)
            if (PoolServices.SpawnBullet(_toSpawnBullet, Transform.Position) is DroneSpawnedBullet child) _children.Add(child);
        if (preShotTransition is { } transition) transition.ShowTransition([.. _children], LetFly);
        else LetFly();
    }

    void LetFly()
    {
        for (int i = 0; i < _children.Count && i < _spawnedStyle.Result.Count; i++)
        {
            var info = _spawnedStyle.Result[i];
            if (_children[i].IsActive) _children[i].SetUpBullet(this, info.localOffsetPos, info.offsetAngle);
        }
    }

    protected override bool ResolveRelease()
    {
        if (Splits(BulletSpawnedTime.OverLifeTime) && _intervalSpawn > 0 && _selfTimeCount >= _nextSpawn)
        {
            _nextSpawn += _intervalSpawn;
            SpawnBullet();
        }
        if (!_spawnCustomLifeTime && Splits(BulletSpawnedTime.OnCustomLifeTime) && _selfTimeCount >= AutoReleaseTime * _customLifeTimeSpawn)
        {
            _spawnCustomLifeTime = true;
            SpawnBullet();
        }
        if (_selfTimeCount >= AutoReleaseTime)
        {
            if (Splits(BulletSpawnedTime.OnLifeTimeEnd)) SpawnBullet();
            ShowExplodeEffect();
        }
        return base.ResolveRelease();
    }

    protected override void ShowExplodeEffect()
    {
        base.ShowExplodeEffect();
        if (_needShakeCameraOnCollide) World.Shakes.Short3D(0.2f, 20, 4);
    }

    protected override void OnTriggerEnter(Contact contact)
    {
        ShowExplodeEffect();
        TryHit(contact.Other, 1, Transform.Position);
        if (Splits(BulletSpawnedTime.OnTriggerPlayer)) SpawnBullet();
        PoolServices.DeSpawnBullet(this);
    }

    bool Splits(BulletSpawnedTime time) => (_spawnWhen & time) != 0;
}

/// <summary>A child of such a bullet.</summary>
public abstract class DroneSpawnedBullet : DroneBullet
{
    [Setting("Ends at what it touches.")] bool _despawnOnTrigger = true;
    [Setting("Factor on the damage of the drone.")] float _damageMultiplier = 1;
    [Setting] bool _needShakeCameraOnCollide;

    public void SetUpBullet(DroneSpawnableBullet parent, Vector3 localOffsetPos, float offsetAngle)
    {
        MAngle = parent.MAngle + offsetAngle;
        Transform.Position = parent.Transform.Position + localOffsetPos.Flat().Turned(parent.MAngle).At(localOffsetPos.Z);
        CustomShot();
    }

    public abstract void CustomShot();

    protected override void ShowExplodeEffect()
    {
        base.ShowExplodeEffect();
        if (_needShakeCameraOnCollide) World.Shakes.Short3D(0.2f, 20, 4);
    }

    protected override void OnTriggerEnter(Contact contact)
    {
        ShowExplodeEffect();
        TryHit(contact.Other, _damageMultiplier, Transform.Position);
        if (_despawnOnTrigger) PoolServices.DeSpawnBullet(this);
    }
}

public sealed class DroneNormalSpawnedBullet : DroneSpawnedBullet
{
    [Setting("Seconds.")] float _lifeTime = 1;
    [Setting("Factor on the speed of the drone's bullets.")] float _scaleSpeed = 1;

    public override void CustomShot()
    {
        AutoReleaseTime = _lifeTime;
        _speed *= _scaleSpeed;
        VlyUtil.ShotBullet(this, 0, MAngle);
    }
}

/// <summary>Flies through enemies and leaps off walls.</summary>
public sealed class DroneBouncingBullet : DroneSpawnedBullet
{
    [Setting("Most leaps.")] int _maxBounceTime = 2;
    [Setting("Seconds since the shot in which it touches nothing.")] float _ignoreColliderTime = 0.25f;
    [Setting("Seconds.")] float _lifeTime = 3;

    int _bounceCount;

    public override void CustomShot()
    {
        AutoReleaseTime = _lifeTime;
        _bounceCount = 0;
        VlyUtil.ShotBullet(this, _speed, MAngle);
    }

    protected override void OnTriggerEnter(Contact contact)
    {
        if (_selfTimeCount < _ignoreColliderTime) return;
        ShowExplodeEffect();
        TryHit(contact.Other, 1, Transform.Position);
        if (contact.Other.Object.Layer != Layers.Obstacle) return;
        Transform.Rotation = Heading.OfShot(Vector2.Reflect(Transform.Up.Flat(), contact.Normal).At(0));
        _bounceCount++;
        if (_bounceCount > _maxBounceTime) PoolServices.DeSpawnBullet(this);
    }
}
