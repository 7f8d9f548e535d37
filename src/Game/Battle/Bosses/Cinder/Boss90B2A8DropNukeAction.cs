namespace Drellix.Game.Battle.Bosses;

/// <summary>Drops bombs on the places of a marker. Some of them leave a burning field, at most so many a raid; the last one does if it may.</summary>
public sealed class Boss90B2A8DropNukeAction : ABombRaid
{
    /// <summary>Share of the bombs that are still to burst.</summary>
    const float FieldChance = 0.2f;

    [Setting] ABombRaidMarker _dropMissileArea;
    [Setting("On places by chance, one perhaps twice.")] bool _randomInRaidMarker;
    [Setting("How many bombs fall on places by chance.")] int _amountRandomSpawn;
    [Setting("Seconds from one bomb to the next.")] float _delayPerSpawn = 0.5f;
    [Setting("The burning field.", PlaysOnce = true)] SceneObject _fireFieldPrefab;
    [Setting("Fields of a raid.")] int _maxFireField = 3;

    int _left, _fields;

    /// <summary>A bomb of this raid bursts.</summary>
    public void CheckSpawnFireField(Vector3 bulletPosition)
    {
        if (_fields >= _maxFireField || _left < 1) return;
        if (_left * FieldChance > World.Random.Range(0, _left))
        {
            PoolServices.SpawnEffect(_fireFieldPrefab, bulletPosition.WithZ(0), GameServices.RotIdentity);
            _fields++;
        }
        _left--;
    }

    protected override IEnumerator<Wait> Work()
    {
        var places = _dropMissileArea.GetPosition();
        int bombs = _randomInRaidMarker ? _amountRandomSpawn : places.Length;
        _left = bombs;
        _fields = 0;
        for (int i = 0; i < bombs && places.Length > 0; i++)
        {
            yield return Wait.StepSeconds(_delayPerSpawn);
            Drop(_randomInRaidMarker ? World.Random.Pick(places) : places[i]).Get<Boss90B2A8ExplodeBombWithTargetPad>()?.SetCaller(this);
        }
    }
}
