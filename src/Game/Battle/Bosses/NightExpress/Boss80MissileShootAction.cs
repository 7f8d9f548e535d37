namespace Drellix.Game.Battle.Bosses;

/// <summary>Content may let it fire more missiles later in the fight.</summary>
public sealed class Boss80MissileShootAction : ARowSalvo
{
    int _changedMissiles;

    protected override int Shots => _changedMissiles > 0 ? _changedMissiles : base.Shots;

    public void ChangeMissilePerWave(int missileCount) => _changedMissiles = missileCount;
}
