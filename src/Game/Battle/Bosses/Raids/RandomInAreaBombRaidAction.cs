namespace Drellix.Game.Battle.Bosses;

/// <summary>A carpet of bombs on places by chance, as many as fit into its time.</summary>
public sealed class RandomInAreaBombRaidAction : ABombRaid
{
    [Setting] ABombRaidMarker _dropMissileArea;
    [Setting("Seconds.")] float _totalTimeRaid = 0.6f;
    [Setting("Seconds from one bomb to the next.")] float _delayBetweenSpawn = 0.07f;

    protected override IEnumerator<Wait> Work()
    {
        var places = _dropMissileArea.GetPosition();
        for (int i = 0; i < _totalTimeRaid / _delayBetweenSpawn; i++)
        {
            if (places.Length > 0) Drop(World.Random.Pick(places));
            yield return Wait.StepSeconds(_delayBetweenSpawn);
        }
    }
}
