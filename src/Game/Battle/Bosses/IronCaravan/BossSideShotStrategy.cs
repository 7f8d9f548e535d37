/*
 * Each order to fire draws a segment of 30 units forward from the barrel and sends a bullet to
 * each line that it crosses, so two crossed lines mean two bullets.
 */
namespace Drellix.Game.Battle.Bosses;

/// <summary>Fires from a side of the train at lines, while it runs up or down.</summary>
public sealed class BossSideShotStrategy : AMomentaryShootStrategy
{
    /// <summary>World units.</summary>
    const float Range = 30;

    [Setting] BossRayMoveStrategy _moveStrategy;
    [Setting("Shots end there.", Required = true)] TwoPointLine[] _lines = [];
    [Setting] BossSideGunBullet _bulletPrefab;
    [Setting("With each order to fire.")] Calls _onFireEvent = new();

    public override void Shoot()
    {
        if (!_moveStrategy.IsMovingOnVerticleRay) return;
        Vector2 from = Barrel.Position.Flat(), to = from + Barrel.Forward.Flat() * Range;
        foreach (var line in _lines)
        {
            if (Vectors.Cross(from, to, line.StartPoint.Flat(), line.StopPoint.Flat()) is not { } end) continue;
            ((BossSideGunBullet)PoolServices.SpawnBullet(_bulletPrefab, Barrel.Position)).Shot(end.At(Barrel.Position.Z));
        }
        // Runs even if no line was crossed, but not while the train runs another way.
        _onFireEvent.Run();
    }
}
