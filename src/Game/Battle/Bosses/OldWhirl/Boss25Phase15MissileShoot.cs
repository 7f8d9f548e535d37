/*
 * Drops missiles one at a time on random points of an area. After the decoys of the base class,
 * Strike waits once and then calls Drop at a fixed interval, and Drop picks the goal and gives the
 * bullet a vertical path to it.
 */
namespace Drellix.Game.Battle.Bosses;

/// <summary>After its decoys, missiles rain on an area for some time.</summary>
public sealed class Boss25Phase15MissileShoot : ADecoyAction
{
    [Setting("Template of the missiles, which fall straight.", Required = true)] SceneObject _missilePrefab;
    [Setting("Seconds from the last decoy to the first missile.")] float _shotTimeAfter = 0.5f;
    [Setting("Seconds of the rain.")] float _dropMissileTime = 3.5f;
    [Setting("Seconds between two missiles.")] float _missileSpawnTime = 0.13f;
    [Setting("World units above the ground where they begin.")] float _height = 40;
    [Setting("Where they come down.")] MoveArea _dropMissileArea;

    readonly Vector3[] _way = new Vector3[2];

    protected override IEnumerator<Wait> Strike()
    {
        yield return Wait.StepSeconds(_shotTimeAfter);
        // Counts planned time, not measured time: 3.5 seconds at 0.13 apart give 27 missiles, the
        // first at once.
        for (float time = 0; time < _dropMissileTime; time += _missileSpawnTime)
        {
            Drop();
            yield return Wait.StepSeconds(_missileSpawnTime);
        }
    }

    void Drop()
    {
        var (min, max) = (_dropMissileArea.Min, _dropMissileArea.Max);
        var goal = new Vector3(World.Random.Range(min.X, max.X), World.Random.Range(min.Y, max.Y), 0);
        // Up is negative z here, so subtracting puts the start above the goal.
        _way[0] = goal - Vector3.UnitZ * _height;
        _way[1] = goal;
        PoolServices.SpawnBezierBullet(_missilePrefab, goal)?.Shoot(0, _way);
    }
}
