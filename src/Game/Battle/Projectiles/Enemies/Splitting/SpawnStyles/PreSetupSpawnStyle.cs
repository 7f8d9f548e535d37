namespace Drellix.Game.Battle.Projectiles;

/// <summary>In places that content sets.</summary>
public sealed class PreSetupSpawnStyle : ASpawnedStyle
{
    [Setting("Each flies away from the parent; else all fly on as it did.")] bool _bloomEffect;
    [Setting("Below the bullet.")] List<Transform> _spawnPos = [];

    public override List<SpawnedBulletInfo>? GetInfoToSpawn(float parentAngle)
    {
        Result.Clear();
        foreach (var place in _spawnPos) Add(_bloomEffect ? Angles.FromUp(place.LocalPosition.Flat()) : 0, place.LocalPosition);
        return Result.Count == 0 ? null : Result;
    }
}

/// <summary>In places that content sets, all the same way.</summary>
public sealed class PresetSpawnStyleWithAngle : ASpawnedStyle
{
    [Setting("Below the bullet.")] List<Transform> _spawnPos = [];
    [Setting("Degrees from the way of the parent, counter-clockwise.")] float _offsetAngle;

    public override List<SpawnedBulletInfo>? GetInfoToSpawn(float parentAngle)
    {
        Result.Clear();
        foreach (var place in _spawnPos) Add(_offsetAngle, place.LocalPosition);
        return Result.Count == 0 ? null : Result;
    }
}
