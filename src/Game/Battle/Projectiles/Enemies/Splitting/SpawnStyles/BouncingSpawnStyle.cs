namespace Drellix.Game.Battle.Projectiles;

/// <summary>A fan off the wall that the parent is about to hit. Without a wall there are none.</summary>
public sealed class BouncingSpawnStyle : ASpawnedStyle
{
    const int Walls = (1 << Layers.Obstacle) | (1 << Layers.Construct) | (1 << Layers.HighBlock) | (1 << Layers.Air);

    [Setting("Degrees of the whole fan.")] int _bouncingAngle = 60;
    [Setting("World units: the width of what looks for the wall.")] float _boxCastSize = 0.4f;
    [Setting("World units that it looks ahead.")] float _boxCastLenght = 1.5f;
    [Setting("From where it looks; the parent itself unless set.")] Transform? _raycastOrigin;
    [Setting("Layers of the walls, as a mask.")] int _bounceLayer = Walls;

    public override List<SpawnedBulletInfo> GetInfoToSpawn(float parentAngle)
    {
        Result.Clear();
        var from = (_raycastOrigin ?? Transform).Position.Flat();
        if (!World.Physics.BoxCast(from, new Vector2(_boxCastSize), 0, Transform.Up.Flat(), _boxCastLenght, _bounceLayer, out var wall)) return Result;
        float first = Vectors.SignedAngle(Angles.DirectionFromUp(parentAngle), wall.Normal) - _bouncingAngle / 2f;
        int between = _bouncingAngle / Math.Max(1, spawnAmount - 1);
        for (int i = 0; i < spawnAmount; i++) Add(first + between * i, -Vector3.UnitY);
        return Result;
    }
}
