/*
 * A member does not step itself: its formation calls StartMove, then UpdateMove in each physics
 * step, then EndMove. StartMove hands over the formation and the slot, and subclasses decide how
 * to follow. RotateByBezier glides after the slot and turns smoothly, and BirdInFlock varies its
 * pace.
 */
namespace Drellix.Game.Battle.Level;

/// <summary>A member of a formation that follows its place.</summary>
public abstract class ObjectInMovement : Component
{
    protected MultipleObjectsBezierMove Formation { get; private set; }

    protected Transform Slot { get; private set; }

    public void StartMove(MultipleObjectsBezierMove formation, Transform slot)
    {
        Formation = formation;
        Slot = slot;
        // Comes last, as the overrides read Slot and Formation.
        OnStartMove();
    }

    public abstract void UpdateMove();

    public virtual void EndMove()
    {
    }

    protected abstract void OnStartMove();
}

public class RotateByBezier : ObjectInMovement
{
    [Setting("Turns to where it goes.")] Transform rotateBody;
    [Setting("World units a second.")] protected float _moveSpeed = 7;
    [Setting("The share of a turn that it makes in a second.")] protected float _rotationSpeed = 10;

    public override void UpdateMove()
    {
        var way = Slot.Position - Transform.Position;
        // On its place there is no way left to look along, so it takes the heading of the
        // formation.
        var heading = way.HasDirection() ? Rotations.Look(way, -Vector3.UnitZ) : Formation.MoveRotation;
        Transform.Position = Vectors.Toward(Transform.Position, Slot.Position, _moveSpeed * GameTime.StepLength);
        // The share is capped at 1 so that a fast turn does not overshoot; 10 a second in a step
        // of 0.02 seconds turns it by 0.2 of what is left.
        rotateBody.Rotation = Quaternion.Slerp(rotateBody.Rotation, heading, MathF.Min(1, _rotationSpeed * GameTime.StepLength));
    }

    protected override void OnStartMove() => Transform.Position = Slot.Position;
}

/// <summary>Each bird of a flock has a pace of its own.</summary>
public sealed class BirdInFlock : RotateByBezier
{
    [Setting("Least and greatest factor on the flock's speed.")] Vector2 _speedRandom = new(0.9f, 1.1f);
    [Setting] DecorAnimator _animator;

    protected override void OnStartMove()
    {
        // Puts the bird on its place; its speeds are set afterwards.
        base.OnStartMove();
        float pace = World.LooksRandom.Range(_speedRandom.X, _speedRandom.Y);
        _moveSpeed = pace * Formation.Speed;
        // Replaces both settings: at a flock speed of 5 and a pace of 1.1, move and turn speed are
        // 5.5. A pace below 1 lets a bird trail its place.
        _rotationSpeed = _moveSpeed;
        _animator.SetMovement(DecorAnimator.MOVE_VALUE_FLY);
        _animator.SetSpeed(pace);
    }
}
