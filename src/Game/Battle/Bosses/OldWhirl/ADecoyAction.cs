/*
 * Plays a timed show of decoys and then hands over to the heir's Strike. Work alternates the
 * sides, left first, and Decoy swaps which rack is visible, spawns the decoy and runs the calls.
 * Reload shows both racks again, after the show and also when the action is stopped.
 */
namespace Drellix.Game.Battle.Bosses;

/// <summary>Begins with a show: decoys leave the racks on both sides in turn. What comes after them is up to the heir.</summary>
public abstract class ADecoyAction : ARoutineAction
{
    [Setting("The rockets on each side, where the decoys leave. One side is empty after each shot.", Required = true)]
    Transform _missileRocketRigLeft, _missileRocketRigRight;

    [Setting("Templates of the decoys.", Required = true)] SceneObject _fakeMissileLeft, _fakeMissileRight;
    [Setting("Seconds of the show.")] float _fireTime = 1.5f;
    [Setting("Seconds between two decoys.")] float _delayBetweenFakeMissle = 0.15f;
    [Setting("With each decoy.")] Calls _onFireFakeMissileEvent = new();
    [Setting("With each one of the left side.")] Calls _onFireLeftFakeMissileEvent = new();
    [Setting("With each one of the right side.")] Calls _onFireRightFakeMissileEvent = new();

    protected abstract IEnumerator<Wait> Strike();

    protected sealed override IEnumerator<Wait> Work()
    {
        // With 1.5 and 0.15 seconds, i runs from 0 to 9: ten decoys, five from each side.
        for (int i = 0; i * _delayBetweenFakeMissle < _fireTime; i++)
        {
            Decoy(isLeft: i % 2 == 0);
            yield return Wait.StepSeconds(_delayBetweenFakeMissle);
        }
        Reload();
        // Passes on the waits of Strike one by one, so that they belong to this same routine.
        for (var strike = Strike(); strike.MoveNext();) yield return strike.Current;
    }

    /// <summary>
    /// An heir that overrides this has to call it too, or a stop in mid-show leaves one rack
    /// hidden.
    /// </summary>
    protected override void OnStopped() => Reload();

    void Decoy(bool isLeft)
    {
        _missileRocketRigLeft.Object.SetActive(!isLeft);
        _missileRocketRigRight.Object.SetActive(isLeft);
        PoolServices.SpawnAtBulletPool(isLeft ? _fakeMissileLeft : _fakeMissileRight, (isLeft ? _missileRocketRigLeft : _missileRocketRigRight).Position);
        _onFireFakeMissileEvent.Run();
        var calls = isLeft ? _onFireLeftFakeMissileEvent : _onFireRightFakeMissileEvent;
        calls.Run();
    }

    void Reload()
    {
        _missileRocketRigLeft.Object.Show();
        _missileRocketRigRight.Object.Show();
    }
}
