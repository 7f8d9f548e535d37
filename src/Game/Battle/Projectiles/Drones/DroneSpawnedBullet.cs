/*
 * A parent spawns the child and calls SetUpBullet, which gives it heading and place before
 * CustomShot, where the heir starts the flight. On contact it deals the drone's damage times its
 * own factor.
 */
namespace Drellix.Game.Battle.Projectiles;

/// <summary>A child of such a bullet.</summary>
public abstract class DroneSpawnedBullet : DroneBullet
{
    [Setting("Ends at what it touches.")] bool _despawnOnTrigger = true;
    [Setting("Factor on the damage of the drone.")] float _damageMultiplier = 1;
    [Setting] bool _needShakeCameraOnCollide;

    public void SetUpBullet(DroneSpawnableBullet parent, Vector3 localOffsetPos, float offsetAngle)
    {
        MAngle = parent.MAngle + offsetAngle;
        // The flat offset turns with the parent's heading, while its height is added unturned.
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

/// <summary>
/// Flies with a scaled drone speed for a life time of its own.
/// </summary>
public sealed class DroneNormalSpawnedBullet : DroneSpawnedBullet
{
    [Setting("Seconds.")] float _lifeTime = 1;
    [Setting("Factor on the speed of the drone's bullets.")] float _scaleSpeed = 1;

    public override void CustomShot()
    {
        AutoReleaseTime = _lifeTime;
        // Relies on SetActive having written the drone's speed anew; otherwise the factor would
        // pile up with each reuse. A speed of 10 and a factor of 0.5 give 5.
        _speed *= _scaleSpeed;
        VlyUtil.ShotBullet(this, 0, MAngle);
    }
}
