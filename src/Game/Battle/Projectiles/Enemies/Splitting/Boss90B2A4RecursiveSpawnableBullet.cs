/*
 * Sets the speed to 0 after a given time of flight, while the inherited update runs on and keeps
 * the clock and the splits going.
 */
namespace Drellix.Game.Battle.Projectiles;

/// <summary>Comes to a halt, and goes on splitting there until its time is over.</summary>
public sealed class Boss90B2A4RecursiveSpawnableBullet : RecursiveSpawnableBullet
{
    [Setting("Seconds of its flight.")] float _timeToStop = 0.5f;
    [Setting("As it halts.")] Calls _onStopMoveEvent = new();

    bool _isStopping;

    public void Stop()
    {
        _speed = 0;
        _isStopping = true;
        _onStopMoveEvent.Run();
    }

    public override void UpdateMove(float deltaTime)
    {
        // The flag lets the event run once a flight from here; OnEnabled clears it for the next.
        if (!_isStopping && _shooting && _selfTimeCount >= _timeToStop) Stop();
        base.UpdateMove(deltaTime);
    }

    protected override void OnEnabled()
    {
        base.OnEnabled();
        _isStopping = false;
    }
}
