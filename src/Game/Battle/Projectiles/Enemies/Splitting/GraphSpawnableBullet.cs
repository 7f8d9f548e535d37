/*
 * Steers a splitting bullet by a curve, either swaying about its heading or following the curve
 * itself. The inherited class decides on splits and the end; a GraphFlight does the moving. The
 * recursive kind can itself be released as a child, and then starts its own flight once its parent
 * has placed it.
 */
namespace Drellix.Game.Battle.Projectiles;

/// <summary>Follows a curve, and splits on its way.</summary>
public class GraphSpawnableBullet : EnemySpawnableBullet, IMathGraphBullet
{
    [Setting("The curve gives degrees beside its heading; else it is the way itself, in seconds of flight at its speed.")] bool _redirectyBullet = true;
    [Setting("The curve, where no gun gives it one.")] ATrajectory? _trajectory;
    [Setting("Factor on its speed, and on the size of a curve that it flies exactly.")] float _scaleSpeed = 1;

    GraphFlight? _graph;

    public void Follow(ATrajectory trajectory, float scaleSpeed) => Graph.Follow(trajectory, scaleSpeed);

    public override void UpdateMove(float deltaTime)
    {
        if (!_shooting) return;
        _selfTimeCount += deltaTime;
        // The clock and the splits run on during a pause; only the movement waits.
        if (ResolveRelease() || IsPausing) return;
        if (_redirectyBullet) Graph.Sway(MAngle, _selfTimeCount, _speed * deltaTime);
        else Graph.FollowExactly(_selfTimeCount, _speed);
    }

    protected override void BeginSplitting()
    {
        // The curve begins first, since the base may split at once.
        Graph.Begin();
        base.BeginSplitting();
    }

    protected override void OnEnabled()
    {
        base.OnEnabled();
        // Puts its own curve back at each activation, so a gun has to call Follow afterwards.
        Graph.Follow(_trajectory, _scaleSpeed);
    }

    GraphFlight Graph => _graph ??= new GraphFlight(this);
}

/// <summary>Follows a curve and splits on its way, as the child of another bullet that splits.</summary>
public sealed class RecursiveGraphSpawnableBullet : GraphSpawnableBullet, ISpawnedBullet
{
    public void SetUpBullet(EnemySpawnableBullet parent, Vector3 localOffsetPos, float offsetAngle, bool usingTransition)
    {
        parent.PlaceChild(this, localOffsetPos, offsetAngle, usingTransition);
        CustomShot();
    }

    public void CustomShot() => VlyUtil.ShotBullet(this, 0, MAngle);
}
