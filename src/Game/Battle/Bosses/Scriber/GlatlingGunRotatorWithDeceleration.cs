/*
 * Spins barrels by turning its own transform. StartRotate replaces the running Spin routine, which
 * raises the speed to _maxSpeed and then lowers it to zero, while Turn adds the degrees of each
 * frame to _euler. That angle is kept between spins, so the barrels go on from where they stand.
 */
namespace Drellix.Game.Battle.Bosses;

/// <summary>Barrels that spin up with each call, and then run down.</summary>
public sealed class GlatlingGunRotatorWithDeceleration : Component
{
    [Setting("Degrees a second about its own axes.")] Vector3 _startSpeed = new(0, 0, 600), _maxSpeed = new(0, 0, 2000);
    [Setting("Seconds.")] float _timeToGetMaxSpeed = 0.2f, _timeToStop = 1;

    Vector3 _euler;

    public void StartRotate()
    {
        // Two routines would both add to _euler. The new one begins at _startSpeed, even if the
        // barrels were turning faster.
        StopRoutines();
        StartRoutine(Spin());
    }

    protected override void OnCreated() => _euler = Transform.LocalEuler;

    IEnumerator<Wait> Spin()
    {
        var speed = _startSpeed;
        // Changes of speed per second: with the defaults 1400 / 0.2 = 7000 up, and 2000 / 1 = 2000
        // down.
        float gain = Vector3.Distance(_maxSpeed, _startSpeed) / _timeToGetMaxSpeed, loss = _maxSpeed.Length() / _timeToStop;
        for (float time = 0; time < _timeToGetMaxSpeed; time += World.Time.Delta)
        {
            speed = Vectors.Toward(speed, _maxSpeed, gain * World.Time.Delta);
            Turn(speed);
            yield return Wait.NextPlayedFrame;
        }
        while (speed != default)
        {
            speed = Vectors.Toward(speed, default, loss * World.Time.Delta);
            Turn(speed);
            yield return Wait.NextPlayedFrame;
        }
    }

    void Turn(Vector3 speed)
    {
        _euler += speed * World.Time.Delta;
        Transform.LocalEuler = _euler;
    }
}
