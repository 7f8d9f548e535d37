namespace Drellix.Game.Battle.Bosses;

/// <summary>Rains rockets, each out of any of its tubes. Without a row of the table its own numbers count.</summary>
public sealed class Boss145BezierRocketRandomShoot : ARocketRain
{
    protected override bool UsesTable => _idEnemy > 0;

    protected override Transform TubeOf(int shot) => World.Random.Pick(_barrels);
}
