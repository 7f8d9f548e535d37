namespace Drellix.Game.Battle.Projectiles;

/// <summary>One to the left and one to the right.</summary>
public sealed class TurnOutSpawnStyle : ASpawnedStyle
{
    [Setting] bool _spawnOnLeft = true;
    [Setting] bool _spawnOnRight = true;

    public override List<SpawnedBulletInfo>? GetInfoToSpawn(float parentAngle)
    {
        Result.Clear();
        if (_spawnOnLeft) Add(90);
        if (_spawnOnRight) Add(-90);
        return spawnAmount == 0 ? null : Result;
    }
}

/// <summary>As many to the left as to the right.</summary>
public sealed class SplitTwoSideSpawnStyle : ASpawnedStyle
{
    [Setting("Where they begin, seen from the parent.")] Vector3 _offsetPosition;
    [Setting] int _bulletEachSide = 1;
    [Setting("Degrees from one to the next.")] int _deltaAngle = 60;

    public override List<SpawnedBulletInfo> GetInfoToSpawn(float parentAngle)
    {
        Result.Clear();
        for (int i = 1; i <= _bulletEachSide; i++)
        {
            Add(_deltaAngle * i, _offsetPosition);
            Add(-_deltaAngle * i, _offsetPosition);
        }
        return Result;
    }
}
