/*
 * Places a player bullet on a curve by its elapsed time. Follow hands over the curve, Shot begins
 * it, and UpdateMove advances along it.
 */
namespace Drellix.Game.Battle.Projectiles;

/// <summary>Flies exactly on a curve that its gun gives it.</summary>
public sealed class JumeauxBullet : PlayerBullet, IMathGraphBullet
{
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
        // The base UpdateMove is not called, so the clock must be advanced here, before the
        // release check reads it.
        _selfTimeCount += deltaTime;
        if (!ResolveRelease()) Graph.FollowExactly(_selfTimeCount, _speed);
    }

    GraphFlight Graph => _graph ??= new GraphFlight(this);
}
