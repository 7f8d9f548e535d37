using Drellix.Game.Battle.Projectiles;

namespace Drellix.Game.Battle.Bosses;

/// <summary>A long carpet: its first bombs go off while the last ones are still being laid.</summary>
public sealed class SingleAreaBombRaidActionAsync : ABombRaid
{
    [Setting] ABombRaidMarker _dropMissileArea;
    [Setting("On places by chance, one perhaps twice.")] bool _randomInRaidMarker;
    [Setting("So many then.")] int _amountRandomSpawn;
    [Setting("Seconds from one bomb to the next.")] float _delayPerSpawn = 0.5f;
    [Setting("Seconds from the first bomb to the first blast.")] float _delayAfterRaid = 4;
    [Setting("They go off as they were laid; else in any order.")] bool _sequenceExplode;

    bool _isLaying;

    protected override bool IsLaying => _isLaying;

    protected override bool IsInOrder => _sequenceExplode;

    protected override IEnumerator<Wait> Work()
    {
        var places = _dropMissileArea.GetPosition();
        if (_randomInRaidMarker && places.Length > 0) places = [.. Enumerable.Range(0, _amountRandomSpawn).Select(_ => World.Random.Pick(places))];
        StartRoutine(Lay(places));
        yield return Wait.StepSeconds(_delayAfterRaid);
        yield return Wait.For(StartRoutine(SetOff()));
    }

    IEnumerator<Wait> Lay(Vector3[] places)
    {
        _isLaying = true;
        yield return Wait.For(StartRoutine(DropAll(places, _delayPerSpawn)));
        _isLaying = false;
    }
}
