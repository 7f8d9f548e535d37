/*
 * Drops missiles straight down on a grid that begins at the root, one line at a time. DropMissile
 * starts DropWaves, which starts a DropLines routine for each wave; that passes each grid place to
 * Drop, where the limit moves it, discards it or leaves it as it is.
 */
namespace Drellix.Game.Battle.Bosses;

/// <summary>Lets missiles fall line by line: pass between two of them, or where a line has just come down.</summary>
public sealed class SequenceDropMissileEvent : Component, IChecked
{
    [Setting("Template of the missiles, which fly a curve.", Required = true)] SceneObject _missilePrefab;
    [Setting("The left end of the first line.", Required = true)] Transform _root;
    [Setting] int _spawnWave = 3;
    [Setting("Seconds from one wave to the next; they may overlap.")] float _delayBetweenWave = 2;
    [Setting("Lines of a wave, one below the other.")] int _totalLineOfWave = 6;
    [Setting("World units.")] float _distanceBetweenLine = 5;
    [Setting] int _totalMissileOfLine = 5;
    [Setting("World units.")] float _horizontalDistanceBetweenMissile = 4;
    [Setting("World units by which each second line is shifted to the right.")] float _shift;
    [Setting("Seconds from one line to the next.")] float _delayBetween = 0.7f;
    [Setting("World units that they fall.")] float _height = 40;
    [Setting("What would fall a little outside comes down at its edge, all else out there not at all.")] RectanglePath? _limit;

    public IEnumerable<string> Check()
    {
        if (_missilePrefab.Get<IBezierBullet>() is null) yield return $"\"{_missilePrefab.Name}\" is no missile that flies a curve.";
    }

    public void DropMissile()
    {
        StopRoutines();
        StartRoutine(DropWaves());
    }

    /// <summary>What falls already comes down.</summary>
    public void StopDropping() => StopRoutines();

    IEnumerator<Wait> DropWaves()
    {
        for (int wave = 0; wave < _spawnWave; wave++)
        {
            // Not waited for, which is what lets waves overlap: 6 lines at 0.7 seconds take 4.2,
            // yet the next wave begins after 2.
            StartRoutine(DropLines());
            yield return Wait.StepSeconds(_delayBetweenWave);
        }
    }

    IEnumerator<Wait> DropLines()
    {
        // Read once for each wave, so a root that moves shifts later waves but not one that has
        // begun.
        var root = _root.Position;
        for (int line = 0; line < _totalLineOfWave; line++)
        {
            for (int i = 0; i < _totalMissileOfLine; i++)
                Drop(root + new Vector3(i * _horizontalDistanceBetweenMissile + line % 2 * _shift, -line * _distanceBetweenLine, 0));
            yield return Wait.StepSeconds(_delayBetween);
        }
    }

    void Drop(Vector3 place)
    {
        if (_limit is not null)
        {
            var inside = _limit.Clamp(place.Flat());
            // Half the distance between missiles is the tolerance: at 4, a place 1.5 outside is
            // moved to the edge, and one 2.5 outside is left out.
            if (Vector2.Distance(inside, place.Flat()) > _horizontalDistanceBetweenMissile / 2) return;
            place = inside.At(place.Z);
        }
        // The place has kept the root's Z, so the fall ends at that height and begins _height
        // above it, up being negative Z.
        var top = place - Vector3.UnitZ * _height;
        PoolServices.SpawnBezierBullet(_missilePrefab, top)?.Shoot(0, [top, place]);
    }
}
