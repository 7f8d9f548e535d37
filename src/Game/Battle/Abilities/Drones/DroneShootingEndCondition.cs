namespace Drellix.Game.Battle.Abilities;

/// <summary>The gun has fired its last bullet, and some time has passed since an action ended.</summary>
public sealed class DroneShootingEndCondition : ACondition
{
    [Setting("Seconds.")] float _delay;
    [Setting] ADroneShootStrategy _droneShootStrategy;

    float _timer;

    public override void Init(SignalBus signalBus)
    {
        base.Init(signalBus);
        signalBus.Subscribe<ActionEndSignal>(() => _timer = 0);
    }

    public override bool IsFilled()
    {
        if (_timer >= _delay) return !_droneShootStrategy.IsShooting;
        _timer += GameTime.StepLength;
        return false;
    }
}
