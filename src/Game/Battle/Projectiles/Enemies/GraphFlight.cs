namespace Drellix.Game.Battle.Projectiles;

/// <summary>A bullet that follows a curve which its gun gives it.</summary>
public interface IMathGraphBullet
{
    /// <param name="scaleSpeed">Factor on its speed, and on the size of a curve that it flies exactly.</param>
    void Follow(ATrajectory trajectory, float scaleSpeed);
}

/// <summary>Leads one bullet along a curve. It sways by the curve, or flies exactly on it.</summary>
sealed class GraphFlight(VlyBullet bullet)
{
    /// <summary>A curve by which it sways counts in hundreds of frames.</summary>
    const float HundredsASecond = 0.6f;

    readonly Transform _bullet = bullet.Transform;
    ATrajectory? _trajectory;
    float _scaleSpeed = 1;
    Vector3 _start, _ahead, _aside;

    public void Follow(ATrajectory? trajectory, float scaleSpeed)
    {
        _trajectory = trajectory;
        _scaleSpeed = scaleSpeed;
    }

    /// <summary>From where the bullet is, and the way it looks.</summary>
    public void Begin()
    {
        _start = _bullet.Position;
        _ahead = _bullet.Up;
        _aside = _bullet.Right;
    }

    /// <summary>The curve gives degrees beside the heading.</summary>
    public void Sway(float heading, float time, float distance)
    {
        float sway = _trajectory?.GetY(time * HundredsASecond) ?? 0;
        _bullet.Rotation = Heading.OfShot(heading + sway);
        _bullet.Position += _bullet.Up * (distance * _scaleSpeed);
    }

    /// <summary>The curve is the way itself, in seconds of flight at the bullet's speed.</summary>
    public void FollowExactly(float time, float speed)
    {
        float aside = _trajectory?.GetY(time) ?? 0;
        var place = _start + (_ahead * time + _aside * aside) * (speed * _scaleSpeed);
        var way = place - _bullet.Position;
        if (way.HasDirection()) _bullet.Rotation = Heading.OfShot(way);
        _bullet.Position = place;
    }
}
