namespace Drellix.Game.Battle.Units;

/// <summary>Some time after the last action of the unit has ended, asks whether something is still going on.</summary>
public abstract class ADelayedEndCondition : ACondition
{
    [Setting("Seconds of asking before it looks.")] float _delay = 0.5f;

    float _timer;

    public override void Init(SignalBus signalBus)
    {
        base.Init(signalBus);
        signalBus.Subscribe<ActionEndSignal>(ClearData);
    }

    public override bool IsFilled()
    {
        if (_timer >= _delay) return IsOver;
        _timer += GameTime.StepLength;
        return false;
    }

    public override void ClearData() => _timer = 0;

    protected abstract bool IsOver { get; }
}
