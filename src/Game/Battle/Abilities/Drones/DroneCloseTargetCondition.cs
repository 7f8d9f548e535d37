namespace Drellix.Game.Battle.Abilities;

/// <summary>The target is within reach of the drone's gun.</summary>
public sealed class DroneCloseTargetCondition : ACondition
{
    [Setting] ADrone _baseDrone;

    public override bool IsFilled() => _baseDrone.IsCloseTarget();
}
