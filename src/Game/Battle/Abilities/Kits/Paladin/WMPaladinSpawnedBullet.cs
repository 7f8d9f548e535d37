/*
 * Until FlyOut is called or its place is gone, UpdateMove copies the place's position and
 * rotation; after that the base moves it. As it is disabled it leaves the parent's list, so that
 * the parent no longer reaches it.
 */
namespace Drellix.Game.Battle.Abilities;

/// <summary>Rides on another bullet, then flies on by itself.</summary>
public sealed class WMPaladinSpawnedBullet : AWMProjectile
{
    bool _flyOut;

    public Transform? FollowTransform { private get; set; }

    public WMPaladinSpawnableBullet? Parent { private get; set; }

    public void FlyOut() => _flyOut = true;

    public override void Shoot(in TrajectoryParam param, List<AWMBulletInstantStatModifier>? instantStatMods,
        List<AWMBulletInstantContactModifier>? instantContactMods)
    {
        base.Shoot(param, instantStatMods, null);
        // A bullet used before may still have the flag set, and would not ride at all.
        _flyOut = false;
    }

    public override void UpdateMove(float deltaTime)
    {
        if (_flyOut || !FollowTransform.IsAlive()) base.UpdateMove(deltaTime);
        else Transform.Place(FollowTransform.Position, FollowTransform.Rotation);
    }

    protected override void OnDisabled()
    {
        base.OnDisabled();
        Parent?.RemoveBullet(this);
        Parent = null;
    }
}
