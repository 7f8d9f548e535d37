/*
 * Hands each call about a bullet's flight to the trajectory parts in the base class's list,
 * highest priority first, so a part of lower priority acts on what those before it have done. No
 * part may add to that list during such a call, since changing a List inside its foreach throws.
 */
namespace Drellix.Game.Battle.Projectiles;

public sealed class WMBulletTrajectoryWrapper(IEnumerable<AWMBulletTrajectory> modifiers) : WMBaseWrapper<AWMBulletTrajectory>(modifiers)
{
    public void UpdateInfo(in TrajectoryParam param)
    {
        foreach (var modifier in InterChangeModifiers) modifier.UpdateInfo(param);
    }

    public void UpdateMove(float deltaTime)
    {
        foreach (var modifier in InterChangeModifiers) modifier.UpdateMove(deltaTime);
    }

    public void RuntimeUpdate(in RuntimeParam param)
    {
        foreach (var modifier in InterChangeModifiers) modifier.RuntimeUpdate(param);
    }

    public void Redirect(Vector2 heading)
    {
        foreach (var modifier in InterChangeModifiers) modifier.Redirect(heading);
    }
}
