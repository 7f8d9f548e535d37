namespace Drellix.Game.Battle.Bosses;

/// <summary>Turns a part of a unit until it looks where an heir says, or until the stop condition holds.</summary>
public abstract class ATurnAction : AConditionalAction
{
    [Setting("What turns.", Required = true)] protected Transform _rotateBody;
    [Setting("Degrees in a physics step, not in a second.")] protected float _rotateSpeed = 10;
    [Inject] protected readonly PlayerTransform _playerTrans;

    /// <summary>Asked in each step. Those that aim only once answer with what they have kept.</summary>
    protected abstract Quaternion Goal { get; }

    /// <summary>Degrees at which it counts as done; below 0 it never is.</summary>
    protected abstract float Accuracy { get; }

    protected virtual float Speed => _rotateSpeed;

    protected override void Step()
    {
        if (IsStopped)
        {
            End();
            return;
        }
        var goal = Goal;
        _rotateBody.Rotation = Rotations.Toward(_rotateBody.Rotation, goal, Speed);
        if (Rotations.Angle(_rotateBody.Rotation, goal) < Accuracy) OnReached();
    }

    protected virtual void OnReached() => End();

    /// <returns>As it looks now, for a place on top of it.</returns>
    protected Quaternion Facing(Vector3 place, bool withHeight = false)
    {
        const float Near = 0.1f;
        var way = place - _rotateBody.Position;
        if (!withHeight) way.Z = 0;
        return way.Length() < Near ? _rotateBody.Rotation : Rotations.Look(way, -Vector3.UnitZ);
    }
}
