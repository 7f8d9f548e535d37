/*
 * Gives older guns interchangeable ways to fire behind one call, Shot, which takes the muzzle and
 * the target. Most variants measure the angle from muzzle to target, alter it, and send pooled
 * bullets through Fire or VlyUtil; the rail variant sends bolts along a direction instead. These
 * finish their work within the call. The emitter and the flame go on afterwards, so they also
 * report IsShoting and override StopShot, which does nothing elsewhere.
 */
namespace Drellix.Game.Battle.Squad;

/// <summary>What an older gun fires at one order.</summary>
[Partner]
public abstract class APlayerShot : Component
{
    /// <summary>What one order began is not over yet.</summary>
    public virtual bool IsShoting => false;

    /// <summary>
    /// The target must exist for variants that aim, since they read its position without a check.
    /// </summary>
    public abstract void Shot(Transform barrel, Transform target);

    public virtual void StopShot()
    {
    }

    protected static float AngleTo(Transform barrel, Transform target) => VlyUtil.GetAngleFromTwoPosition(barrel.Position, target.Position);

    /// <param name="angle">Degrees from up, counter-clockwise.</param>
    protected static void Fire(SceneObject bullet, Transform barrel, float angle)
    {
        // When the pool hands out no bullet, this one is skipped and the caller goes on with the
        // rest.
        if (PoolServices.SpawnBullet(bullet, barrel.Position) is { } made) VlyUtil.ShotBullet(made, 0, angle);
    }
}

/// <summary>One bullet.</summary>
public sealed class OneBulletShot : APlayerShot
{
    [Setting("Template of the bullet.")] SceneObject _bullet;
    [Setting("Degrees beside the target.")] float offsetAngle;

    /// <summary>
    /// A positive offset turns the bullet counter-clockwise: a target at 90 degrees with an offset
    /// of 5 gives 95.
    /// </summary>
    public override void Shot(Transform barrel, Transform target) => Fire(_bullet, barrel, AngleTo(barrel, target) + offsetAngle);
}

/// <summary>One bullet from each of several muzzles, side by side.</summary>
public sealed class MultipleBulletShoot : APlayerShot
{
    [Setting("Template of the bullets.")] SceneObject _bullet;
    [Setting("The muzzles.")] Transform[] _barrels = [];

    public override void Shot(Transform barrel, Transform target)
    {
        // Measured once from the gun's own barrel and shared by the muzzles, so the bullets fly
        // parallel rather than meeting at the target.
        float angle = AngleTo(barrel, target);
        foreach (var each in _barrels) Fire(_bullet, each, angle);
    }
}

/// <summary>Three bullets, one of them at the target.</summary>
public sealed class SheriffTripleShot : APlayerShot
{
    [Setting("Template of the bullets.")] SceneObject _bullet;
    [Setting("Degrees to each side.")] float _splitSideAngle = 30;

    public override void Shot(Transform barrel, Transform target)
    {
        float angle = AngleTo(barrel, target);
        // Sides -1, 0 and 1 with 30 degrees and a target at 90 give 60, 90 and 120.
        for (int side = -1; side <= 1; side++) Fire(_bullet, barrel, angle + side * _splitSideAngle);
    }
}

/// <summary>A blade at the target, and two somewhere beside it.</summary>
public sealed class RipperShot : APlayerShot
{
    [Setting("Template of the blades.")] SceneObject _bullet;
    [Setting("Also fires a blade to each side of the target.")] bool _usingSubShooter = true;
    [Setting("Degrees beside the target, at least.")] float _subShooterRandomMinAngle = 15;
    [Setting("Degrees beside the target, at most.")] float _subShooterRandomMaxAngle = 45;

    public override void Shot(Transform barrel, Transform target)
    {
        float angle = AngleTo(barrel, target);
        Fire(_bullet, barrel, angle);
        if (!_usingSubShooter) return;
        // The two sides are drawn separately, so they are seldom symmetric: draws of 20 and 40
        // around 90 give 110 and 50.
        Fire(_bullet, barrel, angle + World.Random.Range(_subShooterRandomMinAngle, _subShooterRandomMaxAngle));
        Fire(_bullet, barrel, angle - World.Random.Range(_subShooterRandomMinAngle, _subShooterRandomMaxAngle));
    }
}

/// <summary>Rockets that leave to one side and to the other in turn, and then turn after the target.</summary>
public sealed class YariLauncherShot : APlayerShot
{
    [Setting("Template of the rockets.")] SceneObject _bullet;
    [Setting("Degrees beside the target.")] float _offsetAngle = 20;
    [Setting("Degrees a second.")] float _homingAngleSpeed = 120;

    /// <summary>
    /// Kept between orders and flipped after each one, even if the pool gave no rocket. With a
    /// target at 90 degrees and an offset of 20, rockets start at 70, then 110, then 70 again.
    /// </summary>
    int _side = -1;

    public override void Shot(Transform barrel, Transform target)
    {
        var flight = new VlyFlight { angle = AngleTo(barrel, target) + _side * _offsetAngle };
        // The homing is put into the flight before the rocket receives it, so it starts beside the
        // target and already has its turn rate.
        flight.TurnAfter(target, _homingAngleSpeed);
        PoolServices.SpawnBullet(_bullet, barrel.Position)?.Shot(null, flight);
        _side = -_side;
    }
}

/// <summary>One bullet on each of several curves.</summary>
public sealed class JumeauxShot : APlayerShot
{
    [Setting("Template of the bullets.")] JumeauxBullet _bullet;
    [Setting("The curves.")] ATrajectory[] trajectories = [];
    [Setting("Factor on the speed, and on the size of the curves.")] float scaleSpeed = 1;

    public override void Shot(Transform barrel, Transform target)
    {
        foreach (var trajectory in trajectories)
        {
            // A curve for which the pool returns nothing, or another kind of bullet, is left out;
            // the other curves still get theirs.
            if (PoolServices.SpawnBullet(_bullet.Object, barrel.Position) is not JumeauxBullet bullet) continue;
            // The curve is set before the bullet is sent off, so it has its path from the start.
            bullet.Follow(trajectory, scaleSpeed);
            VlyUtil.ShotBullet(bullet, 0, AngleTo(barrel, target));
        }
    }
}

/// <summary>A volley of an emitter: a cone, a fan, a row.</summary>
public sealed class PatternShot : APlayerShot
{
    [Setting("The emitter.")] VlyBaseShot _gun;

    public override bool IsShoting => _gun.IsShooting;

    public override void Shot(Transform barrel, Transform target)
    {
        // Barrel and target are handed over anew with each order, before the volley begins,
        // because the emitter keeps them as its own state.
        _gun.Barrel = barrel;
        _gun.TargetTransform = target;
        _gun.Shot();
    }

    public override void StopShot() => _gun.StopShot();
}

/// <summary>A flame as long as there is a target.</summary>
public sealed class FlameShot : APlayerShot
{
    [Setting] Flame _flame;

    public override bool IsShoting => _flame.IsShooting;

    public override void Shot(Transform barrel, Transform target)
    {
        // Orders that come while the flame burns are ignored, so repeated calls do not restart it.
        if (!_flame.IsShooting) _flame.Shot();
    }

    public override void StopShot() => _flame.StopShot();
}

/// <summary>A bolt from each muzzle, side by side.</summary>
public sealed class RailShot : APlayerShot
{
    [Setting("Template of the bolt.")] RailLightning _railLightningPrefab;
    [Setting("The muzzles; that of the gun unless set.")] Transform[] _barrelsTransform = [];
    [Setting("Shakes the picture, and more with several muzzles.")] bool _shakeCam = true;

    public override void Shot(Transform barrel, Transform target)
    {
        // One direction, from the gun's barrel to the target, serves every muzzle and keeps the
        // bolts parallel.
        var way = (target.Position - barrel.Position).Flat();
        // With no muzzles set the gun's barrel sends the single bolt, and the loop below has
        // nothing to go through.
        if (_barrelsTransform.Length == 0) Send(barrel, way);
        foreach (var each in _barrelsTransform) Send(each, way);
        if (!_shakeCam) return;
        // One muzzle counts like none here: the stronger shake needs at least two.
        if (_barrelsTransform.Length > 1) World.Shakes.Short3D(0.4f, 30, 5);
        else World.Shakes.Short3D(0.3f, 25, 3);
    }

    /// <summary>
    /// The template must carry a RailLightning on its object, or the call on the result fails.
    /// </summary>
    void Send(Transform barrel, Vector2 way) =>
        PoolServices.SpawnObject(_railLightningPrefab.Object, barrel.Position).Object.Get<RailLightning>()!.Shot(barrel.Position, way);
}
