/*
 * Counts the calls to SpawnFire and lights a fire at both points whenever the count is full, so
 * the caller's pace and speed set the gaps in the tracks.
 */
namespace Drellix.Game.Battle.Bosses;

/// <summary>Leaves two tracks of fire behind whoever calls it in each physics step.</summary>
public sealed class GroundFireSpawner : Component
{
    [Setting("Where the left track leaves fire.")] Transform _leftPoint;
    [Setting("Where the right track leaves fire.")] Transform _rightPoint;
    [Setting("Calls from one fire to the next.")] int _deltaFixedUpdate = 2;
    [Setting("A fire.", PlaysOnce = true)] SceneObject _fireUnitEffect;

    int _timer;

    public void SpawnFire()
    {
        _timer++;
        // With 2, the first call only counts and the second lights; with 1 or less each call
        // lights.
        if (_timer < _deltaFixedUpdate) return;
        _timer = 0;
        Light(_leftPoint);
        Light(_rightPoint);
    }

    void Light(Transform point) => PoolServices.SpawnEffect(_fireUnitEffect, point.Position.WithZ(0), GameServices.RotIdentity);
}
