/*
 * Places fires in a grid, one row after each wait, through the spawner if one is set and else
 * straight from the pool. Spawn starts the routine Lay, and calling it again breaks off a field
 * that is still being laid.
 */
namespace Drellix.Game.Battle.Level;

/// <summary>Lays a field of fires ahead of a place, row after row.</summary>
public sealed class SpawnRemainFire : Component
{
    /// <summary>World units above the ground.</summary>
    const float Height = 1;

    [Setting("Template of a fire.", PlaysOnce = true)] SceneObject _firePrefab;
    [Setting("World units from one row to the next.")] float _distanceBetweenMultiply = 1;
    [Setting] int _rows = 5, _cols = 3;
    [Setting("Seconds before each row.")] float _delayBetween = 0.1f;
    [Setting("The first row lies there, the others ahead of it.", Required = true)] Transform _startTransform;
    [Setting("Anywhere unless set.")] AEffectSpawner? _fireEffectSpawner;

    public void Spawn()
    {
        StopRoutines();
        StartRoutine(Lay());
    }

    IEnumerator<Wait> Lay()
    {
        // Read once, so the field stays straight even if the start moves or turns meanwhile.
        Vector3 start = _startTransform.Position, ahead = _startTransform.Forward, aside = _startTransform.Right;
        for (int row = 0; row < _rows; row++)
        {
            yield return Wait.StepSeconds(_delayBetween);
            // Columns lie one unit apart around the middle: 3 give -1 to 1, and 4 give -1 to 2,
            // with the extra one on the right.
            for (int column = (1 - _cols) / 2; column <= _cols / 2; column++)
            {
                var place = (start + ahead * (row * _distanceBetweenMultiply) + aside * column).WithZ(-Height);
                if (_fireEffectSpawner is not null) _fireEffectSpawner.SpawnEffectAt(_firePrefab, place);
                else PoolServices.SpawnEffect(_firePrefab, place, GameServices.RotIdentity);
            }
        }
    }
}
