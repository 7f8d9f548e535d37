namespace Drellix.Game.Battle.Projectiles;

/// <summary>All that its members place, at once.</summary>
public sealed class GroupSpawnStyle : ASpawnedStyle
{
    [Setting] ASpawnedStyle[] _spawnedStyles = [];

    public override List<SpawnedBulletInfo> GetInfoToSpawn(float parentAngle)
    {
        Result.Clear();
        foreach (var style in _spawnedStyles)
            if (style.GetInfoToSpawn(parentAngle) is { } infos) Result.AddRange(infos);
        return Result;
    }
}

/// <summary>With each split the next of its members, and after the last one none.</summary>
public class SequenceSpawnStyle : ASpawnedStyle, IChecked
{
    [Setting] ASpawnedStyle[] _spawnedStyles = [];

    int _next;

    public IEnumerable<string> Check()
    {
        if (_spawnedStyles.Length == 0) yield return "spawnedStyles is empty.";
    }

    public override List<SpawnedBulletInfo>? GetInfoToSpawn(float parentAngle)
    {
        int member = Repeats ? _next % _spawnedStyles.Length : _next;
        _next++;
        return member < _spawnedStyles.Length ? _spawnedStyles[member].GetInfoToSpawn(parentAngle) : null;
    }

    protected virtual bool Repeats => false;

    protected override void OnDisabled() => _next = 0;
}

/// <summary>With each split the next of its members, then the first one again.</summary>
public sealed class RecursiveSequenceSpawnStyle : SequenceSpawnStyle
{
    protected override bool Repeats => true;
}
