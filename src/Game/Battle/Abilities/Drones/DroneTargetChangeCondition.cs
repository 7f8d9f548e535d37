namespace Drellix.Game.Battle.Abilities;

/// <summary>Holds once for each new target of the drone.</summary>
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
