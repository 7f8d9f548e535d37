namespace Drellix.Game.Battle.Projectiles;

/// <summary>Its way is a curve that its gun gives it. It sways by the curve, or flies exactly on it.</summary>
public sealed class MathGraphBullet : EnemyBulletBaseVly
{
    /// <summary>A curve by which it sways counts in hundreds of frames.</summary>
    const float HundredsASecond = 0.6f;

    [Setting("The curve gives degrees beside its heading; else it is the way itself, in seconds of flight at its speed.")] bool _redirectyBullet = true;

    ATrajectory? _trajectory;
    float _scaleSpeed = 1;
    Vector3 _start, _ahead, _aside;

    public void Follow(ATrajectory trajectory, float scaleSpeed)
    {
        _trajectory = trajectory;
        _scaleSpeed = scaleSpeed;
    }

    public override void Shot(VlyBaseShot? parentBaseShot, in VlyFlight flight)
    {
        if (_shooting) return;
        base.Shot(parentBaseShot, flight);
        _start = Transform.Position;
        _ahead = Transform.Up;
        _aside = Transform.Right;
    }

    public override void UpdateMove(float deltaTime)
    {
        if (!_shooting) return;
        _selfTimeCount += deltaTime;
        if (ResolveRelease() || IsPausing) return;
        if (_redirectyBullet) Sway(deltaTime);
        else FollowExactly();
    }

    void Sway(float deltaTime)
    {
        float sway = _trajectory?.GetY(_selfTimeCount * HundredsASecond) ?? 0;
        Transform.Rotation = Heading.OfShot(MAngle + sway);
        Transform.Position += Transform.Up * (_speed * _scaleSpeed * deltaTime);
    }

    void FollowExactly()
    {
        float aside = _trajectory?.GetY(_selfTimeCount) ?? 0;
        var place = _start + (_ahead * _selfTimeCount + _aside * aside) * (_speed * _scaleSpeed);
        var way = place - Transform.Position;
        if (way.HasDirection()) Transform.Rotation = Heading.OfShot(way);
        Transform.Position = place;
    }
}
