namespace Drellix.Game.Battle.Bosses;

/// <summary>One wave, on all places or on some of them.</summary>
public sealed class SingleAreaBombRaidAction : ABombRaid
{
    [Setting] ABombRaidMarker _dropMissileArea;
    [Setting("On places by chance, one perhaps twice.")] bool _randomInRaidMarker;
    [Setting("So many then.")] int _amountRandomSpawn;
    [Setting("Seconds from one bomb to the next.")] float _delayPerSpawn = 0.5f;
    [Setting("Seconds from the last bomb to the first blast.")] float _delayAfterRaid = 4;
    [Setting("The script goes on before the blasts.")] bool _endFirst;

    protected override IEnumerator<Wait> Work()
    {
        var places = _dropMissileArea.GetPosition();
        if (_randomInRaidMarker && places.Length > 0) places = [.. Enumerable.Range(0, _amountRandomSpawn).Select(_ => World.Random.Pick(places))];
        yield return Wait.For(StartRoutine(DropAll(places, _delayPerSpawn)));
        if (_endFirst)
        {
            SetOffLater(_dropMissileArea, _delayAfterRaid);
            yield break;
        }
        yield return Wait.StepSeconds(_delayAfterRaid);
        yield return Wait.For(StartRoutine(SetOff()));
    }
}
