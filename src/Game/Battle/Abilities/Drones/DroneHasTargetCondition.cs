/*
 * Lets a script's action depend on whether the drone holds a target.
 */
namespace Drellix.Game.Battle.Abilities;

public sealed class DroneHasTargetCondition : ACondition
{
    [Setting] ADrone _baseDrone;

    public override bool IsFilled() => _baseDrone.HasTarget;
}
