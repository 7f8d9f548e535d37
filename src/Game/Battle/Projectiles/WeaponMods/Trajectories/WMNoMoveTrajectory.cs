namespace Drellix.Game.Battle.Projectiles;

/// <summary>Stays where it was shot, as a ray does that is seen for a moment.</summary>
public sealed class WMNoMoveTrajectory(WMTrajectoryModifierRecord record) : AWMBulletTrajectory(record)
{
    public override void Redirect(Vector2 heading)
    {
    }

    protected override void Move(float deltaTime)
    {
    }
}
