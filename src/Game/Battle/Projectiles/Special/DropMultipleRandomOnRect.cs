/*
 * Draws a fresh array of places at each call, X and Y independently between the two anchors, so
 * nothing keeps two places apart.
 */
namespace Drellix.Game.Battle.Projectiles;

/// <summary>Anywhere between two corners.</summary>
public sealed class DropMultipleRandomOnRect : ABombRaidMarker
{
    [Setting] int _spawnAmount = 2;
    [Setting] Transform _topLeftAnchor;
    [Setting] Transform _botRightAnchor;
    [Setting("World units above the ground.")] float _heightSpawn;

    public override int GetTotalMissile() => _spawnAmount;

    public override Vector3[] GetPosition()
    {
        Vector3 from = _topLeftAnchor.Position, to = _botRightAnchor.Position;
        var places = new Vector3[_spawnAmount];
        // Height counts along negative Z: a _heightSpawn of 3 puts each place at Z = -3, whatever
        // the anchors' own Z.
        for (int i = 0; i < places.Length; i++)
            places[i] = new Vector3(World.Random.Range(from.X, to.X), World.Random.Range(from.Y, to.Y), -_heightSpawn);
        return places;
    }
}
