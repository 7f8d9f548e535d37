/*
 * Spawns children at the moments whose flags are set in _spawnWhen. Shot resets the timers and may
 * split at once, ResolveRelease splits by flight time, and OnTriggerEnter splits on contact. They
 * share SpawnBullet, which asks the style for offsets and angles and spawns one template per
 * entry. Each child then reads this bullet's place and angle in SetUpBullet, directly or when the
 * transition calls back.
 */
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

    float _nextSpawn;
    bool _spawnCustomLifeTime;

    public override void Shot(VlyBaseShot? parentBaseShot, in VlyFlight flight)
    {
        base.Shot(parentBaseShot, flight);
        // The first timed split comes one full interval after the shot.
        _nextSpawn = _intervalSpawn;
        _spawnCustomLifeTime = false;
        if (Splits(BulletSpawnedTime.OnEnable)) SpawnBullet();
    }

    public void SpawnBullet()
    {
        // No infos means no split, and the event stays silent too.
        if (_spawnedStyle.GetInfoToSpawn(MAngle) is not { } infos) return;
        _onSpawnEvent.Run();
        // The transition gets its own copy of the infos, which its callback reads when it sets the
        // children up.
        if (preShotTransition is { } transition) ShowFirst(transition, [.. infos]);
        else
            for (int i = 0; i < infos.Count; i++) SetUp(PoolServices.SpawnBullet(_toSpawnBullet, Transform.Position), infos[i]);
    }

    void ShowFirst(APreShotTransition transition, SpawnedBulletInfo[] infos)
    {
        var children = new List<VlyBullet>(infos.Length);
        for (int i = 0; i < infos.Length; i++)
            if (PoolServices.SpawnBullet(_toSpawnBullet, Transform.Position) is { } child) children.Add(child);
        transition.Show(children, (child, i) => SetUp(child, infos[i]));
    }

    /// <summary>
    /// Only a DroneSpawnedBullet can be set up; a failed spawn or another kind of bullet is passed
    /// over.
    /// </summary>
    void SetUp(VlyBullet? child, in SpawnedBulletInfo info) => (child as DroneSpawnedBullet)?.SetUpBullet(this, info.localOffsetPos, info.offsetAngle);

    protected override bool ResolveRelease()
    {
        // An interval of zero or less turns this off, as it would otherwise split at each call.
        if (Splits(BulletSpawnedTime.OverLifeTime) && _intervalSpawn > 0 && _selfTimeCount >= _nextSpawn)
        {
            // Counted on from the planned time, so a late call does not shift the rest: 0.5 gives
            // 0.5, 1, 1.5.
            _nextSpawn += _intervalSpawn;
            SpawnBullet();
        }
        // Once in a flight: a share of 0.25 of 2 seconds splits at 0.5.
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
        // Ends at whatever it touches, whether or not that could be damaged.
        PoolServices.DeSpawnBullet(this);
    }

    bool Splits(BulletSpawnedTime time) => (_spawnWhen & time) != 0;
}
