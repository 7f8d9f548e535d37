namespace Drellix.Game.Battle.Bosses;

/// <summary>One wave, on all places of an area or on some of them.</summary>
public abstract class ASingleAreaBombRaid : ABombRaid
{
    [Setting] protected ABombRaidMarker _dropMissileArea;
    [Setting("On places by chance, one perhaps twice.")] bool _randomInRaidMarker;
    [Setting("How many bombs fall on places by chance.")] int _amountRandomSpawn;
    [Setting("Seconds from one bomb to the next.")] float _delayPerSpawn = 0.5f;

    /// <summary>Ends when the last bomb is on its way.</summary>
    protected Routine Lay() => StartRoutine(DropAll(ChoosePlaces(), _delayPerSpawn));

    Vector3[] ChoosePlaces()
    {
        var places = _dropMissileArea.GetPosition();
        return _randomInRaidMarker && places.Length > 0 ? [.. Enumerable.Range(0, _amountRandomSpawn).Select(_ => World.Random.Pick(places))] : places;
    }
}
