/*
 * Spreads its bullets over lines of _wayNum, each bullet with its own random share of the speed.
 * Unlike its base, Volley does not aim again between bullets. The inherited ShotBullet still makes
 * each one turn after the target.
 */
namespace Drellix.Game.Battle.Projectiles;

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
            // _bulletNum counts the bullets of all lines: 12 bullets in 5 ways make lines of 5, 5
            // and 2.
            int way = i % _wayNum;
            if (i > 0 && way == 0 && _nextLineDelay > 0) yield return Wait.Seconds(_nextLineDelay);
            if (!Fire(AngleOf(way), _bulletSpeed * World.Random.Range(_percentRandom, 1))) yield break;
        }
    }

    float AngleOf(int way)
    {
        float angle = VlyUtil.GetWayAngle(way, _wayNum, _angle, _betweenAngle) + _sideAngle;
        if (_wayNum % 2 != 0) return angle;
        // With 4 ways and 5 degrees, way 1 gets 5 more and way 0 gets 5 less; ways 2 and 3 keep
        // their angles.
        if (way == _wayNum / 2 - 1) return angle + _betweenAngleMiddle;
        return way == _wayNum / 2 - 2 ? angle - _betweenAngleMiddle : angle;
    }
}
