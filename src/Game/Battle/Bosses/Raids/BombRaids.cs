/*
 * Three raids that ask markers for places and drop bombs there through ABombRaid, which remembers
 * those that wait for a signal. They differ in how the places are chosen and in what follows the
 * last bomb: the first two set the waiting bombs off, the second can leave that to its marker, and
 * the third just ends.
 */
namespace Drellix.Game.Battle.Bosses;

/// <summary>Two waves: one everywhere, and one that leaves a safe place. Then all go off.</summary>
public sealed class AreaBombRaidAction : ABombRaid
{
    [Setting] DropMissileArea _dropMissileArea;
    [Setting] DropMissileAreaWithException _dropMissileAreaWithException;
    [Setting("Seconds in which the first wave falls.")] float _totalTimeRaid = 0.6f;
    [Setting("Seconds after the first wave.")] float _delayAfterFirstRaid = 1.4f;
    [Setting("Seconds after the second wave.")] float _delayAfterSecondRaid = 0.8f;

    protected override IEnumerator<Wait> Work()
    {
        float delay = _totalTimeRaid / _dropMissileArea.GetTotalMissile();
        yield return Wait.For(StartRoutine(DropAll(_dropMissileArea.GetPosition(), delay)));
        yield return Wait.StepSeconds(_delayAfterFirstRaid);
        // The circle is picked only now, when the second wave begins, so nothing about it is
        // settled during the first.
        yield return Wait.For(StartRoutine(DropAll(_dropMissileAreaWithException.GetPosition(), delay)));
        yield return Wait.StepSeconds(_delayAfterSecondRaid);
        // Both waves are down by now. SetOff ends as soon as its list is empty, so it must not
        // start before them.
        yield return Wait.For(StartRoutine(SetOff()));
    }
}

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
        // The new array is filled completely before it replaces the old one, so all draws come
        // from the marker's places. An empty area skips the draw and no bomb falls.
        if (_randomInRaidMarker && places.Length > 0) places = [.. Enumerable.Range(0, _amountRandomSpawn).Select(_ => World.Random.Pick(places))];
        yield return Wait.For(StartRoutine(DropAll(places, _delayPerSpawn)));
        if (_endFirst)
        {
            // The marker runs the blasts from here on and takes the list of bombs with it.
            // OnStopped of this raid then finds none of them and cannot burst them early.
            SetOffLater(_dropMissileArea, _delayAfterRaid);
            yield break;
        }
        yield return Wait.StepSeconds(_delayAfterRaid);
        yield return Wait.For(StartRoutine(SetOff()));
    }
}

/// <summary>A carpet of bombs on places by chance, as many as fit into its time.</summary>
public sealed class RandomInAreaBombRaidAction : ABombRaid
{
    [Setting] ABombRaidMarker _dropMissileArea;
    [Setting("Seconds.")] float _totalTimeRaid = 0.6f;
    [Setting("Seconds from one bomb to the next.")] float _delayBetweenSpawn = 0.07f;

    protected override IEnumerator<Wait> Work()
    {
        var places = _dropMissileArea.GetPosition();
        // A started interval still gets its bomb: 0.6 / 0.07 is about 8.6, so i runs from 0 to 8
        // and nine bombs fall.
        for (int i = 0; i < _totalTimeRaid / _delayBetweenSpawn; i++)
        {
            // Without places the raid drops nothing but still takes its full time.
            if (places.Length > 0) Drop(World.Random.Pick(places));
            yield return Wait.StepSeconds(_delayBetweenSpawn);
        }
    }
}
