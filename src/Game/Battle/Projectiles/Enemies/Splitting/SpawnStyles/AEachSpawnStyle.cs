namespace Drellix.Game.Battle.Projectiles;

/// <summary>Places each child by its number.</summary>
public abstract class AEachSpawnStyle : ASpawnedStyle
{
    public override List<SpawnedBulletInfo>? GetInfoToSpawn(float parentAngle)
    {
        Result.Clear();
        for (int i = 0; i < spawnAmount; i++) Place(i);
        return Result.Count == 0 ? null : Result;
    }

    /// <summary>Adds what belongs to one child.</summary>
    protected abstract void Place(int child);
}

/// <summary>All fly on as their parent did.</summary>
public sealed class SingleSpawnStyle : AEachSpawnStyle
{
    protected override void Place(int child) => Add(0);
}

/// <summary>Evenly to all sides; the first one flies on as its parent did.</summary>
public sealed class MultipleSpawnStyle : AEachSpawnStyle
{
    protected override void Place(int child) => Add(360f / spawnAmount * child);
}

/// <summary>Each of them anywhere.</summary>
public sealed class RandomAngleSpawnStyle : AEachSpawnStyle
{
    protected override void Place(int child) => Add(World.Random.Range(0, 360));
}

/// <summary>Back to where their parent came from.</summary>
public sealed class RandomBehindSpawnStyle : AEachSpawnStyle
{
    [Setting("Degrees to either side of the way back.")] int _halfAngleRandom = 30;
    [Setting("Where they begin, seen from the parent.")] Vector3 _offsetPosition = new(0, 0.5f, 0);

    protected override void Place(int child) => Add(World.Random.Range(180f - _halfAngleRandom, 180f + _halfAngleRandom), _offsetPosition);
}

/// <summary>For children that look for a place of their own, such as those that fall.</summary>
public sealed class RandomFallSpawnStyle : AEachSpawnStyle
{
    protected override void Place(int child) => Add(0);
}

/// <summary>A fan in which each of them flies anywhere within its own part.</summary>
public sealed class RandomSpreadInAngleSpawnStyle : AEachSpawnStyle
{
    [Setting("Degrees by which the fan is turned clockwise.")] float _offsetAngle;
    [Setting("With the next one, the degrees that the fan covers. Its middle is the way of the parent.")] float _minAngle = -135;
    [Setting] float _maxAngle = 135;
    [Setting("World units from the parent.")] float _spawnDistance = 1;

    protected override void Place(int child)
    {
        float part = (_maxAngle - _minAngle) / spawnAmount, from = -part * spawnAmount / 2 - _offsetAngle + part * child;
        float angle = World.Random.Range(from, from + part);
        Add(angle, OnWay(angle, _spawnDistance));
    }
}

/// <summary>An even fan ahead.</summary>
public sealed class SpreadSpawnStyle : AEachSpawnStyle
{
    [Setting("Degrees by which the fan is turned clockwise.")] float _offsetAngle;
    [Setting("Degrees from one to the next.")] float _deltaAngle = 30;
    [Setting("World units from the parent.")] float _spawnDistance = 1;

    protected override void Place(int child)
    {
        float angle = _deltaAngle * (child - (spawnAmount - 1) / 2f) - _offsetAngle;
        Add(angle, OnWay(angle, _spawnDistance));
    }
}

/// <summary>A fan to one side.</summary>
public sealed class SplitOneSideSpawnStyle : AEachSpawnStyle
{
    [Setting("Degrees to the middle of the fan, counter-clockwise.")] int _deltaAngle = 140;
    [Setting("Degrees from one to the next.")] int _angleBetweenSpawnedBullet = 30;

    /// <summary>In whole degrees.</summary>
    protected override void Place(int child) => Add(_deltaAngle + child * _angleBetweenSpawnedBullet - _angleBetweenSpawnedBullet * (spawnAmount - 1) / 2);
}
