/*
 * Gives UnitSpawner and UnitMultiSpawner the position at which they make a unit, either that of a
 * transform or a random one in an area.
 */
namespace Drellix.Game.Battle.Units;

/// <summary>Chooses where a unit appears.</summary>
public abstract class ASpawnStrategy : Component
{
    public abstract Vector3 GetSpawnPosition();
}

public sealed class DirectPointSpawn : ASpawnStrategy
{
    [Setting("The place; its own by itself.")] Transform? _transform;

    public override Vector3 GetSpawnPosition() => (_transform ?? Transform).Position;
}

/// <summary>Anywhere in an area where one can stand.</summary>
public sealed class AreaSpawn : ASpawnStrategy
{
    [Setting] MoveArea _area;
    [Setting("World units below the ground; above it with a minus.")] float depth;

    public override Vector3 GetSpawnPosition()
    {
        var place = _area.GetRandomPosition();
        // Where the paths offer no nearest point, the drawn place stands. The height is replaced
        // in both cases.
        return (World.Paths.Nearest(place)?.Position ?? place).WithZ(depth);
    }
}
