/*
 * The carrier flies as its base does and launches one follower for each template. A follower takes
 * its place from its trajectory, which reads the carrier while that flies and afterwards goes on
 * with the last heading and speed it has seen.
 */
namespace Drellix.Game.Battle.Projectiles;

/// <summary>Launches others that weave behind it.</summary>
public sealed class MathfGraphFollowCarryBullet : EnemyBulletBaseVly, IChecked
{
    [Setting("Templates of the followers.", Required = true)] SceneObject[] _bullets = [];

    /// <summary>World units a second.</summary>
    public float Speed => _speed;

    public IEnumerable<string> Check() =>
        from bullet in _bullets where bullet.Get<MathGraphFollowBullet>() is null select $"\"{bullet.Name}\" is no MathGraphFollowBullet.";

    public override void Shot(VlyBaseShot? parentBaseShot, in VlyFlight flight)
    {
        // A second call in flight would launch another set of followers.
        if (_shooting) return;
        base.Shot(parentBaseShot, flight);
        foreach (var template in _bullets)
        {
            if (PoolServices.SpawnBullet(template, Transform.Position) is not MathGraphFollowBullet follower) continue;
            // Comes before the shot: Follow reads the carrier's place, heading and speed at once,
            // so the trajectory has them even if the carrier ends before the first step.
            follower.SetTarget(this);
            VlyUtil.ShotBullet(follower, 0, 0);
        }
    }
}

/// <summary>Weaves behind its carrier. It goes on when that one has ended.</summary>
public sealed class MathGraphFollowBullet : EnemyBulletBaseVly
{
    [Setting] AFollowTrajectory _trajectory;

    public void SetTarget(MathfGraphFollowCarryBullet carrier) => _trajectory.Follow(carrier);

    public override void UpdateMove(float deltaTime)
    {
        if (!_shooting) return;
        _selfTimeCount += deltaTime;
        if (ResolveRelease() || IsPausing) return;
        var place = _trajectory.GetPosition(_selfTimeCount, deltaTime);
        // Taken before the follower is moved, since the step from the old place to the new one
        // gives its rotation. Without a step it keeps the rotation it has.
        var way = place - Transform.Position;
        if (way.HasDirection()) Transform.Rotation = Heading.OfShot(way);
        Transform.Position = place;
    }
}
