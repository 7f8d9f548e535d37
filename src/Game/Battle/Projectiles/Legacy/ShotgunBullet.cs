namespace Drellix.Game.Battle.Projectiles;

/// <summary>One that flies on gets a neighbour on each side at each thing that it hits.</summary>
public sealed class ShotgunBullet : PlayerBullet
{
    [Setting("World units to each side.")] float _distanceSplit = 0.6f;

    protected override void SpawnSplitBullet()
    {
        if (_splitBullet is null) return;
        for (int side = -1; side <= 1; side += 2) Send(_splitBullet, Transform.Position + Transform.Right * (side * _distanceSplit), MAngle);
    }
}
