namespace Drellix.Game.Battle.Projectiles;

/// <summary>Its way is a curve that its gun gives it. It sways by the curve, or flies exactly on it.</summary>
public sealed class MathGraphBullet : EnemyBulletBaseVly, IMathGraphBullet
{
    [Setting("The curve gives degrees beside its heading; else it is the way itself, in seconds of flight at its speed.")] bool _redirectyBullet = true;

    GraphFlight? _graph;

    public void Follow(ATrajectory trajectory, float scaleSpeed) => Graph.Follow(trajectory, scaleSpeed);

    public override void Shot(VlyBaseShot? parentBaseShot, in VlyFlight flight)
    {
        if (_shooting) return;
        base.Shot(parentBaseShot, flight);
        Graph.Begin();
    }

    public override void UpdateMove(float deltaTime)
    {
        if (!_shooting) return;
        _selfTimeCount += deltaTime;
        if (ResolveRelease() || IsPausing) return;
        if (_redirectyBullet) Graph.Sway(MAngle, _selfTimeCount, _speed * deltaTime);
        else Graph.FollowExactly(_selfTimeCount, _speed);
    }

    GraphFlight Graph => _graph ??= new GraphFlight(this);
}
