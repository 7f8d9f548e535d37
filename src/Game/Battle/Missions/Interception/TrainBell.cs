namespace Drellix.Game.Battle.Missions.Interception;

/// <summary>Tells the lamps beside the rails where the engine is, as long as it runs.</summary>
public sealed class TrainBell : Component
{
    [Setting("Seconds from one call to the next; the lamps blink as fast.")] float _beat = 0.35f;
    [Inject] readonly SignalBus _signalBus;

    readonly TrainPlaceSignal _signal = new();

    float _wait;

    protected override void OnStep()
    {
        _wait -= GameTime.StepLength;
        if (_wait > 0) return;
        _wait = _beat;
        _signal.place = Transform.Position;
        _signalBus.Fire(_signal);
    }
}
