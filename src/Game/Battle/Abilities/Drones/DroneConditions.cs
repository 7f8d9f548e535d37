namespace Drellix.Game.Battle.Abilities;

public sealed class DroneHasTargetCondition : ACondition
{
    [Setting] ADrone _baseDrone;

    public override bool IsFilled() => _baseDrone.HasTarget;
}

/// <summary>The target is within reach of the drone's gun.</summary>
public sealed class DroneCloseTargetCondition : ACondition
{
    [Setting] ADrone _baseDrone;

    public override bool IsFilled() => _baseDrone.IsCloseTarget();
}

/// <summary>Once for each new target.</summary>
public sealed class DroneTargetChangeCondition : ACondition
{
    [Setting] ADrone _drone;

    Transform? _cachedTarget;

    public override bool IsFilled()
    {
        if (_drone.Target == _cachedTarget) return false;
        _cachedTarget = _drone.Target;
        return true;
    }
}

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
