/*
 * Counts destroyed enemies and constructs after StartCounter and fires one TriggerPowerUpSignal
 * when the threshold is reached. With a threshold of 0 it asks without a kill and sends its own
 * position; after kills it sends the default position, which leaves the place to the receiver.
 */
namespace Drellix.Game.Battle.Level;

/// <summary>Asks for a box with a bonus after a number of kills.</summary>
public sealed class PowerUpTrigger : Component
{
    [Setting("Kills; 0 asks at once.")] int _killedThreshold = 1;
    [Setting("World units around the box.")] float _pickupRange = 1;
    [Inject] readonly SignalBus _bus;

    int _counter;
    bool _started;

    public void StartCounter()
    {
        _counter = 0;
        _started = _killedThreshold > 0;
        if (!_started) StartRoutine(Trigger(Transform.Position));
    }

    protected override void OnCreated()
    {
        _bus.Subscribe<EnemyDieSignal>(Count);
        _bus.Subscribe<ConstructionExplodeSignal>(Count);
    }

    void Count()
    {
        if (!_started || ++_counter < _killedThreshold) return;
        // Cleared at once, so that more kills ask for nothing until StartCounter runs again.
        _started = false;
        StartRoutine(Trigger(default));
    }

    IEnumerator<Wait> Trigger(Vector3 position)
    {
        yield return Wait.NextPlayedFrame;
        _bus.Fire(new TriggerPowerUpSignal { TriggerPosition = position, PickupRange = _pickupRange });
    }
}
