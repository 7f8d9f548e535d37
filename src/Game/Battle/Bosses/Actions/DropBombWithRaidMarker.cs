/*
 * Asks a marker for its places once, then drops a bomb on each, all at once or one after another.
 * Execute chooses who runs the routine and whether the action ends before or after the last drop.
 */
namespace Drellix.Game.Battle.Bosses;

/// <summary>Drops a bomb on each place of a raid.</summary>
public sealed class DropBombWithRaidMarker : ABaseAction, IChecked
{
    [Setting("Template of the bombs.")] SceneObject _missilePrefab;
    [Setting("Knows the places.")] ABombRaidMarker _dropMissileArea;
    [Setting("Seconds between two bombs; 0 for all at once.")] float _delayBetween;
    [Setting("The script goes on while bombs still fall.")] bool _endFirst;

    public IEnumerable<string> Check()
    {
        if (_missilePrefab.Get<DrellixBullet>() is null) yield return $"\"{_missilePrefab.Name}\" is no DrellixBullet.";
    }

    public override void Execute()
    {
        base.Execute();
        var places = _dropMissileArea.GetPosition();
        if (_delayBetween <= 0)
        {
            foreach (var place in places) Drop(place);
            End();
        }
        else if (_endFirst)
        {
            // The end stops what the action itself has begun.
            _dropMissileArea.StartRoutine(DropAll(places));
            End();
        }
        else StartRoutine(DropAllAndEnd(places));
    }

    IEnumerator<Wait> DropAllAndEnd(Vector3[] places)
    {
        // Holds the end back until the last bomb is dropped, not until it lands.
        yield return Wait.For(StartRoutine(DropAll(places)));
        End();
    }

    IEnumerator<Wait> DropAll(Vector3[] places)
    {
        foreach (var place in places)
        {
            // The wait comes before the first bomb too: a delay of 0.5 drops three at 0.5, 1 and
            // 1.5 seconds.
            yield return Wait.StepSeconds(_delayBetween);
            Drop(place);
        }
    }

    void Drop(Vector3 place) => PoolServices.SpawnAtBulletPool(_missilePrefab, place).Object.Get<DrellixBullet>()?.SetActive(true);
}
