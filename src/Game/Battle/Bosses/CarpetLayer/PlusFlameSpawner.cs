/*
 * Lights small fires in the shape of a plus, wave after wave, then hands its own object back to
 * the pool. Burn starts anew whenever the object is enabled and steps through Spread once for each
 * wave. Spread lights the square, then one row further out on all four arms at a time.
 */
namespace Drellix.Game.Battle.Bosses;

/// <summary>A fire that spreads: first a square, then an arm from each of its sides. After some waves it goes back to its pool.</summary>
public sealed class PlusFlameSpawner : Component
{
    [Setting("Waves after which the fire ends.")] int _wave = 2;
    [Setting("Seconds after each wave.")] float _interval = 2.5f;
    [Setting("Template of a single fire.", PlaysOnce = true)] SceneObject _smallFire;
    [Setting("Fires from the square to the end of an arm; the square counts as one.")] int _lenght = 4;
    [Setting("Fires along a side of the square.")] int _width = 2;
    [Setting("World units from one fire to the next.")] float _unitSize = 1;
    [Setting("Size of a fire.")] float _effectScaleRatio = 1;
    [Setting("Seconds by which each row follows the one before.")] float _spreadDeltaTime = 0.2f;

    protected override void OnEnabled() => StartRoutine(Burn());

    IEnumerator<Wait> Burn()
    {
        for (int i = 0; i < _wave; i++)
        {
            // Steps through the inner routine by hand and passes its waits on, so the pause begins
            // after the last row.
            for (var spread = Spread(); spread.MoveNext();) yield return spread.Current;
            yield return Wait.StepSeconds(_interval);
        }
        PoolServices.DeSpawnObject(Object);
    }

    /// <summary>Each wave lies at another angle.</summary>
    IEnumerator<Wait> Spread()
    {
        // A plus looks the same after a quarter turn, so 90 degrees cover all angles.
        var up = Vector2.UnitY.Turned(World.Random.Range(0, 90)).At(0);
        var right = up.Flat().Turned(-90).At(0);
        var corner = Transform.Position - (up + right) * ((_width - 1) / 2f);
        for (int row = 0; row < _width; row++)
            for (int column = 0; column < _width; column++) Light(row, column);
        yield return Wait.StepSeconds(_spreadDeltaTime);
        for (int ring = 1; ring < _lenght; ring++)
        {
            // With a width of 2 the square fills 0 and 1, so ring 1 lies at -1 and 2, and ring 3
            // at -3 and 4.
            int near = -ring, far = _width - 1 + ring;
            for (int i = 0; i < _width; i++)
            {
                Light(i, near);
                Light(near, i);
                Light(i, far);
                Light(far, i);
            }
            yield return Wait.StepSeconds(_spreadDeltaTime);
        }

        // Rows run along up and columns along right, both counted from the corner; negative ones
        // lie beyond it.
        void Light(int row, int column) =>
            PoolServices.SpawnEffect(_smallFire, corner + (up * row + right * column) * _unitSize, GameServices.RotIdentity, _effectScaleRatio);
    }
}
