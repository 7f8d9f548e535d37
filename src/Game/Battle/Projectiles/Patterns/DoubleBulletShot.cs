/*
 * Sends one bullet at _angle, then another at _subTarget if that is alive and the first bullet
 * could be had.
 */
namespace Drellix.Game.Battle.Projectiles;

/// <summary>One bullet for each of two targets.</summary>
public sealed class DoubleBulletShot : VlyLinearLockOnShot
{
    [Setting] Transform? _subTarget;

    protected override IEnumerable<Wait> Volley()
    {
        FireSingle();
        yield break;
    }

    protected override void FireSingle()
    {
        if (Fire(_angle) && _subTarget.IsAlive()) Fire(AngleTo(_subTarget));
    }
}
