/*
 * A player bullet that spawns children at moments picked by flags: when shot, on a hit, at a share
 * of its life, at intervals, or at its end. All of these lead to SpawnBullet, which asks the style
 * for offsets, takes the children from the pool and launches them through
 * PlayerSpawnedBullet.SetUpBullet, directly or by way of the transition. SheriffSpawnableBullet
 * only adds the turn of its rotator to their angles.
 */
namespace Drellix.Game.Battle.Projectiles;

/// <summary>Splits at chosen moments. Its style places the children, a transition may move them before they fly.</summary>
public class PlayerSpawnableBullet : PlayerBullet, IChecked
{
    [Setting("Template of the children.")] SceneObject _toSpawnBullet;
    [Setting("The moments at which it splits.")] BulletSpawnedTime _spawnWhen;
    [Setting] ASpawnedStyle _spawnedStyle;
    [Setting("Moves the children before they fly.")] APreShotTransition? preShotTransition;
    [Setting("Seconds between two splits over its time.")] float _intervalSpawn;
    [Setting("The share of its time, 0 to 1, at which it splits once.")] float _customLifeTimeSpawn;

    int _timedSplits;
    bool _spawnCustomLifeTime;

    /// <summary>Degrees by which its children are turned besides.</summary>
    protected virtual float Turned => 0;

    public IEnumerable<string> Check()
    {
        // SetUp casts each child to PlayerSpawnedBullet, so the template must carry one.
        if (_toSpawnBullet.Get<PlayerSpawnedBullet>() is null) yield return $"\"{_toSpawnBullet.Name}\" is no child of such a bullet.";
    }

    public override void SetActive(bool isActive)
    {
        base.SetActive(isActive);
        _timedSplits = 0;
        _spawnCustomLifeTime = false;
    }

    public override void Shot(VlyBaseShot? parentBaseShot, in VlyFlight flight)
    {
        // A second call in flight is ignored, so the split at the start cannot repeat.
        if (_shooting) return;
        base.Shot(parentBaseShot, flight);
        if (Splits(BulletSpawnedTime.OnEnable)) SpawnBullet();
    }

    public void SpawnBullet()
    {
        if (_spawnedStyle.GetInfoToSpawn(MAngle) is not { } found) return;
        SpawnedBulletInfo[] infos = [.. found];
        var children = new List<VlyBullet>(infos.Length);
        // The pool may give fewer bullets than there are infos, so what follows goes by the number
        // of children.
        for (int i = 0; i < infos.Length; i++)
            if (PoolServices.SpawnBullet(_toSpawnBullet, Transform.Position) is { } child) children.Add(child);
        // Read once, so all children of a split share the same turn, however late the transition
        // launches them.
        float turned = Turned;
        if (preShotTransition is { } transition) transition.Show(children, (child, i) => SetUp(child, infos[i], transition.useTransitionPosition));
        else
            for (int i = 0; i < children.Count; i++) SetUp(children[i], infos[i], false);

        void SetUp(VlyBullet child, in SpawnedBulletInfo info, bool keepsPlace) =>
            ((PlayerSpawnedBullet)child).SetUpBullet(this, info.localOffsetPos, info.offsetAngle + turned, keepsPlace);
    }

    protected override bool ResolveRelease()
    {
        // At most one of the three branches runs in a step, the end of life first. The split comes
        // before the base call, which decides on the release.
        if (_selfTimeCount >= AutoReleaseTime)
        {
            if (Splits(BulletSpawnedTime.OnLifeTimeEnd)) SpawnBullet();
            ShowHit();
        }
        else if (!_spawnCustomLifeTime && Splits(BulletSpawnedTime.OnCustomLifeTime) && _selfTimeCount >= AutoReleaseTime * _customLifeTimeSpawn)
        {
            // Marks the split as done for this life: with a time of 2 s and a share of 0.25 it
            // comes once, from 0.5 s on.
            _spawnCustomLifeTime = true;
            SpawnBullet();
        }
        else if (Splits(BulletSpawnedTime.OverLifeTime) && _intervalSpawn > 0 && _selfTimeCount >= _intervalSpawn * (_timedSplits + 1))
        {
            // The next moment follows from the count, so the beat does not drift: an interval of
            // 0.4 gives 0.4, 0.8 and 1.2. After a long step it catches up by one split per step.
            _timedSplits++;
            SpawnBullet();
        }
        return base.ResolveRelease();
    }

    protected override void Hit(Collider collider)
    {
        base.Hit(collider);
        if (Splits(BulletSpawnedTime.OnTriggerPlayer)) SpawnBullet();
    }

    /// <summary>
    /// The moments are bit flags, so one bullet may split at several of them.
    /// </summary>
    bool Splits(BulletSpawnedTime time) => (_spawnWhen & time) != 0;
}

/// <summary>What moves its children may turn meanwhile; they then leave turned as much.</summary>
public sealed class SheriffSpawnableBullet : PlayerSpawnableBullet
{
    [Setting] Transform _rotator;

    protected override float Turned => _rotator.LocalEuler.Z;

    protected override void OnDisabled()
    {
        base.OnDisabled();
        // Put back to zero, or the next use would begin with the old turn.
        _rotator.LocalRotation = Quaternion.Identity;
    }
}

/// <summary>A child of such a bullet.</summary>
public sealed class PlayerSpawnedBullet : PlayerBullet
{
    /// <param name="usingTransition">It stays where a transition has put it, and flies the way it looks.</param>
    public void SetUpBullet(PlayerSpawnableBullet parent, Vector3 localOffsetPos, float offsetAngle, bool usingTransition)
    {
        // The flat part of the offset turns with the parent's angle, while its Z is added
        // unturned.
        if (!usingTransition) Transform.Position = parent.Transform.Position + localOffsetPos.Flat().Turned(parent.MAngle).At(localOffsetPos.Z);
        // After a transition the child's own heading counts, and offsetAngle is not used.
        VlyUtil.ShotBullet(this, 0, usingTransition ? Angles.FromUp(Transform.Up.Flat()) : parent.MAngle + offsetAngle);
    }
}
