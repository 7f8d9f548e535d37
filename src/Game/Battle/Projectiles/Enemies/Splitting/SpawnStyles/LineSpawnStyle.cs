namespace Drellix.Game.Battle.Projectiles;

/// <summary>On a line across the way of the parent.</summary>
public class LineSpawnStyle : AEachSpawnStyle
{
    [Setting("World units from the parent to the line.")] float _distanceToMiddle;
    [Setting("World units from one to the next.")] float _distanceBetweenDot = 1;
    [Setting] bool _leftToRight = true;
    [Setting("Degrees by which they fly beside the way of the parent. Above 0, the line is turned as well.")] int _angleRotate;

    protected override void Place(int child)
    {
        float aside = _distanceBetweenDot * (child - (spawnAmount - 1) / 2f);
        var place = new Vector2(_leftToRight ? aside : -aside, _distanceToMiddle);
        Add(_angleRotate, place.Turned(Math.Max(0, _angleRotate)).At(0));
    }
}

/// <summary>On a line across the way of the parent, out and back.</summary>
public sealed class LineFoldSpawnStyle : LineSpawnStyle
{
    public override List<SpawnedBulletInfo>? GetInfoToSpawn(float parentAngle)
    {
        if (base.GetInfoToSpawn(parentAngle) is null) return null;
        for (int i = spawnAmount - 1; i >= 0; i--) Place(i);
        return Result;
    }
}
