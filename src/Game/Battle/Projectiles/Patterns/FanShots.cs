/*
 * Holds the emitters that spread bullets over several angles: lines with waits between them, fans
 * that leave together at falling speeds, and a ring with a gap. The fans count through _bulletNum
 * and take the way as the remainder by _wayNum, so a number that is no multiple leaves the last
 * one short. The variants for a target only turn on LockOnShot, by which AimTarget sets _angle
 * before the bullets leave. A Fire that returns false ends the volley.
 */
namespace Drellix.Game.Battle.Projectiles;

/// <summary>A fan, line after line.</summary>
public class VlyNwayShot : VlyBaseShot
{
    [Setting("Bullets of a line.")] protected int _wayNum = 5;
    [Setting("Degrees between two ways.")] protected float _betweenAngle = 10;
    [Setting("Seconds between two lines.")] protected float _nextLineDelay = 0.1f;

    protected override string? Mistake => base.Mistake ?? OneAtLeast("wayNum", _wayNum);

    /// <summary>Where the fan looks, asked for each bullet.</summary>
    protected virtual float CentreAngle => _angle;

    protected override IEnumerable<Wait> Volley()
    {
        for (int i = 0; i < _bulletNum; i++)
        {
            // 10 bullets in 5 ways give two lines, with one wait before bullet 5. At a delay of 0
            // they leave together.
            if (i > 0 && i % _wayNum == 0 && _nextLineDelay > 0) yield return Wait.Seconds(_nextLineDelay);
            if (!Fire(AngleOf(i % _wayNum))) yield break;
        }
    }

    protected float AngleOf(int way) => VlyUtil.GetWayAngle(way, _wayNum, CentreAngle, _betweenAngle);
}

public class VlyNwayLockOnShot : VlyNwayShot
{
    public override bool LockOnShot => true;
}

/// <summary>A fan that sweeps back and forth. Single shots take one way after the other.</summary>
public class VlyWavingNwayShot : VlyNwayShot
{
    [Setting("Degrees from one side to the other.")] float _waveRangeSize = 40;
    [Setting("Hundredths of a radian in a frame.")] float _waveSpeed = 5;

    int _wayIndex;

    /// <summary>
    /// With the defaults it swings 20 degrees to each side, there and back in about 126 frames. It
    /// follows the frame count, so a volley starts wherever the sweep stands.
    /// </summary>
    protected override float CentreAngle => _angle + _waveRangeSize / 2 * MathF.Sin(World.Time.Frame * _waveSpeed / 100);

    protected override float SingleAngle()
    {
        // Kept between single shots and raised before use: with 5 ways the first shot takes way 1,
        // and way 0 comes after way 4.
        _wayIndex = (_wayIndex + 1) % _wayNum;
        return AngleOf(_wayIndex);
    }
}

public class VlyWavingNwayLockOnShot : VlyWavingNwayShot
{
    public override bool LockOnShot => true;
}

/// <summary>Several fans at once, each slower than the one before.</summary>
public class VlySpreadNwayShot : VlyBaseShot
{
    [Setting("Bullets of a fan.")] protected int _wayNum = 8;
    [Setting("Degrees between two ways.")] protected float _betweenAngle = 10;
    [Setting("World units a second from one fan to the next.")] protected float _diffSpeed = 0.5f;

    protected override string? Mistake => base.Mistake ?? OneAtLeast("wayNum", _wayNum);

    protected override IEnumerable<Wait> Volley()
    {
        float speed = _bulletSpeed;
        for (int i = 0; i < _bulletNum; i++)
        {
            // Speed 2 with steps of 0.5 gives 2, 1.5, 1 and 0.5. The test keeps later fans at 0.5
            // instead of letting them stand still.
            if (i > 0 && i % _wayNum == 0 && speed > _diffSpeed) speed -= _diffSpeed;
            if (!Fire(PlaceOf(i), VlyUtil.GetWayAngle(i % _wayNum, _wayNum, _angle, _betweenAngle), speed)) yield break;
        }
    }

    /// <summary>Where a bullet of the volley appears.</summary>
    protected virtual Vector3 PlaceOf(int bullet) => Muzzle;
}

public class VlySpreadNwayLockOnShot : VlySpreadNwayShot
{
    public override bool LockOnShot => true;
}

/// <summary>Fans of bullets that turn after the target, with a wider gap in their middle.</summary>
public class VlyNWayHomingShot : VlyHomingShot
{
    [Setting("Bullets of a line.")] int _wayNum = 5;
    [Setting("Degrees between two ways.")] float _betweenAngle = 10;
    [Setting("Degrees by which the two ways in the middle of an even line part.")] float _betweenAngleMiddle = 5;
    [Setting("Seconds between two lines.")] float _nextLineDelay = 0.1f;
    [Setting("The least share of its speed that a bullet gets.")] float _percentRandom = 0.8f;
    [Setting("Degrees by which the fan looks past its target.")] float _sideAngle;

    protected override string? Mistake => base.Mistake ?? OneAtLeast("wayNum", _wayNum);

    protected override IEnumerable<Wait> Volley()
    {
        for (int i = 0; i < _bulletNum; i++)
        {
            int way = i % _wayNum;
            if (i > 0 && way == 0 && _nextLineDelay > 0) yield return Wait.Seconds(_nextLineDelay);
            // Drawn for each bullet: at speed 2 and a share of 0.8 it lies between 1.6 and 2, so a
            // line loosens as it flies.
            if (!Fire(AngleOf(way), _bulletSpeed * World.Random.Range(_percentRandom, 1))) yield break;
        }
    }

    float AngleOf(int way)
    {
        float angle = VlyUtil.GetWayAngle(way, _wayNum, _angle, _betweenAngle) + _sideAngle;
        // The ways of an odd line are not moved, so _betweenAngleMiddle counts only for an even
        // _wayNum.
        if (_wayNum % 2 != 0) return angle;
        if (way == _wayNum / 2 - 1) return angle + _betweenAngleMiddle;
        return way == _wayNum / 2 - 2 ? angle - _betweenAngleMiddle : angle;
    }
}

/// <summary>A ring with a gap, all at once.</summary>
public class VlyHoleCircleShot : VlyBaseShot
{
    [Setting("Degrees of the gap, which lies at the angle.")] float _holeSize = 20;

    protected override IEnumerable<Wait> Volley()
    {
        for (int i = 0; i < _bulletNum; i++)
        {
            float angle = 360f / _bulletNum * i;
            // The ring starts from up whatever the angle is; only the gap follows _angle. At 180
            // with 10 bullets, the one at 180 is left out, and those at 144 and 216 fly.
            if (MathF.Abs(Angles.Difference(angle, _angle)) <= _holeSize / 2) continue;
            if (!Fire(angle)) yield break;
        }
    }
}
