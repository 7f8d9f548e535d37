/*
 * Shoot spawns a child bullet for each place and links both ways: the child knows its place and
 * its parent, and the parent lists the child. UpdateMove turns the visual, while the children copy
 * their places by themselves. Whichever ends first undoes the link: a child through RemoveBullet,
 * the parent by letting all go in OnDisabled.
 */
namespace Drellix.Game.Battle.Abilities;

/// <summary>Carries turning bullets along, and lets them fly on as it ends.</summary>
public sealed class WMPaladinSpawnableBullet : AWMProjectile
{
    [Setting("Template of the bullets that it carries.")] SceneObject _spawnedBulletPrefab;
    [Setting("Where the carried bullets stand, one place for each.")] Transform[] _spawnPositions = [];
    [Setting("What is seen of it; turns with the carried bullets.")] Transform _rotateVisual;
    [Setting("Degrees a second.")] Vector3 _rotateSpeed = new(0, 0, 135);

    readonly List<WMPaladinSpawnedBullet> _cachedBullets = [];
    Vector3 _euler;

    public void RemoveBullet(WMPaladinSpawnedBullet child) => _cachedBullets.Remove(child);

    public override void Shoot(in TrajectoryParam param, List<AWMBulletInstantStatModifier>? instantStatMods,
        List<AWMBulletInstantContactModifier>? instantContactMods)
    {
        // The contact modifiers are left out here, and the children get no modifiers at all.
        base.Shoot(param, instantStatMods, null);
        foreach (var place in _spawnPositions)
        {
            if (PoolServices.SpawnPlayerBullet(_spawnedBulletPrefab, place.Position, Quaternion.Identity) is not WMPaladinSpawnedBullet child) continue;
            child.FollowTransform = place;
            child.Parent = this;
            child.Shoot(new TrajectoryParam { startPosition = place.Position, shootDirection = place.Rotation }, null, null);
            // Read after this bullet's own base.Shoot, so the children get the damage as it stands
            // then.
            child.ActualBulletStat.ChangeDamageByApply(ActualBulletStat.Damage);
            _cachedBullets.Add(child);
        }
    }

    public override void UpdateMove(float deltaTime)
    {
        base.UpdateMove(deltaTime);
        // At 135 degrees a second a full turn takes about 2.7 seconds.
        _euler += _rotateSpeed * deltaTime;
        _rotateVisual.Euler = _euler;
    }

    protected override void OnDisabled()
    {
        // FlyOut only sets a flag and leaves the list alone, so the loop may run over it directly.
        foreach (var child in _cachedBullets) child.FlyOut();
        _cachedBullets.Clear();
        base.OnDisabled();
    }
}
