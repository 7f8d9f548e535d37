/*
 * Moves a drone step by step. Step ends the action once it is stopped and otherwise calls Fly
 * while it is triggered; Fly picks the next place and hands it to MoveTo, which turns the body and
 * sets the position. The chasing variant heads straight for the target.
 */
namespace Drellix.Game.Battle.Abilities;

/// <summary>Flies the drone, and turns its body where it flies.</summary>
public abstract class ADroneMoveAction : AConditionalAction
{
    /// <summary>Degrees in a physics step.</summary>
    const float TurnSpeed = 10;

    [Setting("Turns where it flies.")] Transform _rotateBody;
    [Setting("The drone's place above the ground; below 0 is up.")] protected float _height = -3;
    [Setting] protected ADrone baseDrone;
    [Inject] protected readonly StaticConfigsBlueprint _staticConfigs;

    protected sealed override void Step()
    {
        if (IsStopped) End();
        else if (IsTriggered) Fly();
    }

    protected abstract void Fly();

    protected void MoveTo(Vector3 place)
    {
        var drone = baseDrone.Transform;
        var way = place - drone.Position;
        // A way that only goes up or down has no direction on the ground, so the body then keeps
        // its rotation.
        if (way.WithZ(0).HasDirection()) _rotateBody.Rotation = Rotations.Toward(_rotateBody.Rotation, Heading.OfUnit(way), TurnSpeed);
        drone.Position = place;
    }
}

/// <summary>Chases the target.</summary>
public sealed class DroneMoveToTargetAction : ADroneMoveAction
{
    const float HurryFactor = 1.5f;

    protected override void Fly()
    {
        if (baseDrone.Target is not { } target) return;
        var drone = baseDrone.Transform.Position;
        var way = (target.Position - drone).WithZ(0).Normal();
        // The way was flattened before it got unit length, so a difference in height takes nothing
        // from the speed.
        MoveTo((drone + way * (_staticConfigs.DroneChasingSpeed * HurryFactor * GameTime.StepLength)).WithZ(_height));
    }
}
