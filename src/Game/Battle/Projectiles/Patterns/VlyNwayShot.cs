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

    protected override float Gap => _wayNum % 2 == 0 ? _betweenAngle : 0;

    protected override IEnumerable<Wait> Volley()
    {
        for (int i = 0; i < _bulletNum; i++)
        {
            if (i > 0 && i % _wayNum == 0 && _nextLineDelay > 0) yield return Wait.Seconds(_nextLineDelay);
            if (!Fire(AngleOf(i % _wayNum))) yield break;
        }
    }

    protected float AngleOf(int way) => VlyUtil.GetWayAngle(way, _wayNum, CentreAngle, _betweenAngle);
}

/// <summary>A fan towards the target, line after line.</summary>
public class VlyNwayLockOnShot : VlyNwayShot
{
    public override bool LockOnShot => true;
}

/// <summary>A fan that sweeps back and forth. Single shots take one way after the other.</summary>
public class VlyWavingNwayShot : VlyNwayShot
{
    [Setting("Degrees from one side to the other.")] float _waveRangeSize = 40;
    [Setting("Hundredths of a radian in a sixtieth of a second.")] float _waveSpeed = 5;

    int _wayIndex;

    protected override float Gap => 0;

    protected override float CentreAngle => _angle + _waveRangeSize / 2 * MathF.Sin(World.Time.Now * VlyBullet.FramesASecond * _waveSpeed / 100);

    protected override float SingleAngle()
    {
        _wayIndex = (_wayIndex + 1) % _wayNum;
        return AngleOf(_wayIndex);
    }
}

/// <summary>A fan that sweeps back and forth across the target.</summary>
public class VlyWavingNwayLockOnShot : VlyWavingNwayShot
{
    public override bool LockOnShot => true;
}
