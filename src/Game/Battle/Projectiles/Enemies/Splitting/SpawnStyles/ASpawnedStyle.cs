namespace Drellix.Game.Battle.Projectiles;

/// <summary>Places the children of a bullet that splits.</summary>
[Partner]
public abstract class ASpawnedStyle : Component
{
    [Setting("Number of children, where the style does not fix it.")] protected int spawnAmount = 1;

    /// <summary>The last answer. The next one takes its place.</summary>
    public List<SpawnedBulletInfo> Result { get; } = [];

    /// <param name="parentAngle">Degrees from up, counter-clockwise.</param>
    /// <returns>Null to spawn nothing.</returns>
    public abstract List<SpawnedBulletInfo>? GetInfoToSpawn(float parentAngle);

    protected void Add(float offsetAngle, Vector3 localOffsetPos = default) => Result.Add(new SpawnedBulletInfo(offsetAngle, localOffsetPos));

    /// <returns>A place so far from the parent, on the way to which the child then flies on.</returns>
    protected static Vector3 OnWay(float offsetAngle, float distance) => (Angles.DirectionFromUp(offsetAngle) * distance).At(0);
}
