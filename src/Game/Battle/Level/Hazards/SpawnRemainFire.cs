namespace Drellix.Game.Battle.Level;

/// <summary>Lays rows of fire ahead of a place, one after the other.</summary>
public sealed class SpawnRemainFire : Component
{
    [Setting("One fire.")] SceneObject _firePrefab;
    [Setting("Where the rows begin; they follow the way that it looks.")] Transform _startTransform;
    [Setting] int _rows = 5;
    [Setting("Fires of a row, a world unit apart.")] int _cols = 3;
    [Setting("World units from one row to the next.")] float _distanceBetweenMultiply = 1;
    [Setting("Seconds from one row to the next.")] float _delayBetween = 0.1f;
    [Setting("Anywhere unless set.")] AEffectSpawner? _fireEffectSpawner;

    Routine? _laying;

    public void Spawn()
    {
        _laying?.Stop();
        _laying = StartRoutine(Lay(_startTransform.Position.WithZ(0), _startTransform.Forward.WithZ(0).Normal()));
    }

    IEnumerator<Wait> Lay(Vector3 start, Vector3 ahead)
    {
        var aside = ahead.Flat().Turned(-90).At(0);
        for (int row = 0; row < _rows; row++)
        {
            yield return Wait.Seconds(_delayBetween);
            for (int column = 0; column < _cols; column++)
                Light(start + ahead * (row * _distanceBetweenMultiply) + aside * (column - (_cols - 1) / 2f));
        }
    }

    void Light(Vector3 place)
    {
        if (_fireEffectSpawner is not null) _fireEffectSpawner.SpawnEffectAt(_firePrefab, place);
        else PoolServices.SpawnEffect(_firePrefab, place, GameServices.RotIdentity);
    }
}
