/*
 * Spawns a series of bombs at random places in a ring around the squad. Execute ends a series that
 * still runs before it starts the next, so two do not overlap.
 */
namespace Drellix.Game.Battle.Bosses;

/// <summary>Drops bombs around the squad, one after the other, each around where it is by then.</summary>
public sealed class DropNukeAroundPlayer : Component
{
    [Setting("Template of the bombs.")] DrellixBullet _missilePrefab;
    [Setting("How many bombs fall.")] int _amountRandomSpawn = 6;
    [Setting("Seconds before each.")] float _delayPerSpawn = 0.5f;
    [Setting("World units above the ground.")] float _spawnFromHeight = 30;
    [Setting("World units from the squad.")] float _minRadius, _maxRadius = 5;
    [Inject] readonly PlayerTransform _playerTransform;

    public void Execute()
    {
        End();
        StartRoutine(Drop());
    }

    /// <summary>What falls already comes down.</summary>
    public void End() => StopRoutines();

    IEnumerator<Wait> Drop()
    {
        for (int i = 0; i < _amountRandomSpawn; i++)
        {
            // The wait comes first, so the squad's place is read just before each drop: six bombs
            // at 0.5 seconds fall from 0.5 to 3 seconds.
            yield return Wait.StepSeconds(_delayPerSpawn);
            // Only the direction of the random point counts; the distance is drawn apart.
            var way = World.Random.InDisc().Normal() * World.Random.Range(_minRadius, _maxRadius);
            PoolServices.SpawnBullet(_missilePrefab, _playerTransform.GetPosition + way.At(-_spawnFromHeight));
        }
    }
}
