/*
 * Holds formations that FireSingle fires in one go, and bullets that get a target as they leave.
 * The formations set out from _angle and place their bullets by barrels, along arms or on a
 * circle. The others work in ShotBullet, where they add to the flight before the base method fills
 * in the rest and hands it to the bullet.
 */
namespace Drellix.Game.Battle.Projectiles;

/// <summary>Two bullets at the target, and one to each side.</summary>
public sealed class VlyLinearTShot : VlyLinearLockOnShot
{
    [Setting("Degrees from the way to the target to those at the sides.")] float _oxAngle = 90;
    [Setting] Transform main1Barrel, main2Barrel, leftBarrel, rightBarrel;

    protected override void FireSingle()
    {
        // Tests for a bullet once, so that a missing template gives one warning and not four.
        if (!Fire(main1Barrel.Position, _angle, _bulletSpeed)) return;
        Fire(main2Barrel.Position, _angle, _bulletSpeed);
        Fire(leftBarrel.Position, _angle + _oxAngle, _bulletSpeed);
        Fire(rightBarrel.Position, _angle - _oxAngle, _bulletSpeed);
    }
}

/// <summary>A wedge that flies with its point ahead.</summary>
public class VlyLinearVShot : VlyLinearLockOnShot
{
    [Setting("World units between two bullets of an arm.")] float _distanceBetween = 0.4f;
    [Setting("Degrees by which the arms lean back.")] float _oxAngle = 50;
    [Setting("Bullets of an arm, the first one included.")] float _row = 3;

    protected override string? Mistake => base.Mistake ?? AboveZero("row", _row);

    protected override void FireSingle()
    {
        if (!Fire(_angle)) return;
        // With the defaults this points 140 degrees off the flight, so each step of 0.4 lies about
        // 0.31 further back and 0.26 further out.
        var left = Angles.DirectionFromUp(_angle + 90 + _oxAngle).At(0) * _distanceBetween;
        var right = Angles.DirectionFromUp(_angle - 90 - _oxAngle).At(0) * _distanceBetween;
        // The point counts as bullet 0, so 3 gives two more on each arm, five in all. A value of 1
        // or less leaves the point alone.
        for (int i = 1; i < _row; i++)
        {
            Fire(Muzzle + left * i, _angle, _bulletSpeed);
            Fire(Muzzle + right * i, _angle, _bulletSpeed);
        }
    }
}

/// <summary>Small fans all around the gun. The spiral comes from the rig, which turns between the shots.</summary>
public sealed class VlySpiralMultiCustomAngleShot : VlyBaseShot
{
    [Setting("Fans around the gun.")] int _spiralWayNum = 4;
    [Setting("Degrees from where the rig looks to the first one.")] float _startAngle = 180;
    [Setting("World units from the gun's middle.")] float _spawnDistance = 3;
    [Setting("Bullets of a fan.")] int _bulletOfWay = 2;
    [Setting("Degrees between two of them.")] float _angleBetween = 30;

    protected override string? Mistake =>
        base.Mistake ?? OneAtLeast("spiralWayNum", _spiralWayNum) ?? OneAtLeast("bulletOfWay", _bulletOfWay);

    protected override IEnumerable<Wait> Volley()
    {
        FireSingle();
        yield break;
    }

    protected override void FireSingle()
    {
        // With the defaults the fans lie at 180, 270, 360 and 450 degrees from _angle.
        for (int i = 0; i < _spiralWayNum; i++) FireWay(_angle + _startAngle + 360f / _spiralWayNum * i);
    }

    void FireWay(float way)
    {
        // Measured from the emitter's own place and not from the muzzle, which gives only the
        // height.
        var place = (Transform.Position.Flat() + Angles.DirectionFromUp(way) * _spawnDistance).At(Muzzle.Z);
        // Puts the middle of the fan on its way: two bullets at 30 degrees fly at -15 and 15 from
        // it.
        float first = way - _angleBetween * (_bulletOfWay - 1) / 2;
        for (int i = 0; i < _bulletOfWay; i++)
            if (!Fire(place, first + _angleBetween * i, _bulletSpeed)) return;
    }
}

/// <summary>One bullet beside its target, or one that turns after it.</summary>
public sealed class VlyBlindShot : VlyLinearLockOnShot
{
    [Setting("Degrees past the target, counter-clockwise.")] float _angleModifier;
    [Setting("It turns after the target.")] bool _homing;
    [Setting("Degrees a second.")] float _homingAngleSpeed;

    protected override IEnumerable<Wait> Volley()
    {
        FireSingle();
        yield break;
    }

    protected override float SingleAngle() => _angle + _angleModifier;

    protected override void ShotBullet(VlyBullet bullet, VlyFlight flight)
    {
        // Has to come before the base call, which sends the bullet off with this flight.
        if (_homing) flight.TurnAfter(TargetTransform, _homingAngleSpeed);
        base.ShotBullet(bullet, flight);
    }
}

/// <summary>Bullets that fly up or down to their target too, one after the other.</summary>
public sealed class VlyThreeDirLinearShoot : VlyLinearLockOnShot
{
    protected override void ShotBullet(VlyBullet bullet, VlyFlight flight)
    {
        flight.homingTarget = TargetTransform;
        base.ShotBullet(bullet, flight);
    }
}

/// <summary>One bullet for each of two targets.</summary>
public sealed class DoubleBulletShot : VlyLinearLockOnShot
{
    [Setting] Transform? _subTarget;

    protected override IEnumerable<Wait> Volley()
    {
        FireSingle();
        yield break;
    }

    protected override void FireSingle()
    {
        // The second angle is taken from the emitter's own place, while the bullet leaves from the
        // muzzle.
        if (Fire(_angle) && _subTarget.IsAlive()) Fire(AngleTo(_subTarget));
    }
}
