/*
 * Picks a random middle near this component, then returns two places mirrored about it, drawn anew
 * at each call.
 */
namespace Drellix.Game.Battle.Projectiles;

/// <summary>Two places, on either side of one nearby.</summary>
public sealed class DropTwoRandomOnCircle : ABombRaidMarker
{
    [Setting("World units to the place between them, at least.")] float _minRangeSelector = 2;
    [Setting("World units to the place between them, at most.")] float _maxRangeSelector = 5;
    [Setting("World units from there to each of them, at least.")] float _minDistFromMiddle = 3;
    [Setting("World units from there to each of them, at most.")] float _maxDistFromMiddle = 5;

    public override int GetTotalMissile() => 2;

    public override Vector3[] GetPosition()
    {
        var way = World.Random.InDisc();
        var middle = Transform.Position + (way * World.Random.Range(_minRangeSelector, _maxRangeSelector)).At(0);
        // Turned a quarter from the way to the middle, so the pair lies across that way. One drawn
        // distance serves both: at 4 units from the middle they are 8 apart.
        var aside = (way.Normal().Turned(90) * World.Random.Range(_minDistFromMiddle, _maxDistFromMiddle)).At(0);
        return [middle + aside, middle - aside];
    }
}
