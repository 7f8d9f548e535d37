namespace Drellix.Game.Battle.Projectiles;

/// <summary>One bullet that follows a curve, at the target or where the rig looks.</summary>
public sealed class MathGraphShot : VlyLinearLockOnShot
{
    [Setting("The curve.", Required = true)] ATrajectory trajectory;
    [Setting("Factor on the bullet's speed, and on the size of a curve that it flies exactly.")] float scaleSpeed = 1;

    protected override IEnumerable<Wait> Volley()
    {
        FireSingle();
        yield break;
    }

    protected override void ShotBullet(VlyBullet bullet, VlyFlight flight)
    {
        if (bullet is IMathGraphBullet graph) graph.Follow(trajectory, scaleSpeed);
        base.ShotBullet(bullet, flight);
    }
}
