/*
 * Starts a routine that places the copies one by one, each at its own random angle and distance
 * from the center.
 */
namespace Drellix.Game.Battle.Units;

/// <summary>Puts things around a place, none too near.</summary>
public sealed class RandomOnRingObjectSpawner : Component
{
    [Setting("What it makes.")] SceneObject _prefab;
    [Setting("How many.")] int _amountSpawn = 1;
    [Setting("Seconds from one to the next; 0 for all at once.")] float _delayBetween;
    [Setting("The place.", Required = true)] Transform _ringCenter;
    [Setting("World units from there.")] float _minDropRange = 7, _maxDropRange = 20;

    public void SpawnRandom() => StartRoutine(Spawn());

    IEnumerator<Wait> Spawn()
    {
        for (int i = 0; i < _amountSpawn; i++)
        {
            // No pause comes before the first, so 3 copies with 0.5 seconds between them take 1
            // second.
            if (i > 0 && _delayBetween > 0) yield return Wait.Seconds(_delayBetween);
            var way = Angles.DirectionFromUp(World.Random.Range(0f, 360f)) * World.Random.Range(_minDropRange, _maxDropRange);
            // The center is read anew for each copy, so later ones follow a center that moves.
            PoolServices.SpawnObject(_prefab, _ringCenter.Position + way.At(0));
        }
    }
}
