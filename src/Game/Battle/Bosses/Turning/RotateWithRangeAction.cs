namespace Drellix.Game.Battle.Bosses;

/// <summary>A turret that turns to somebody once, but not past its stops.</summary>
public class RotateWithRangeAction : ATurnAction
{
    [Setting("How it looks at its stops.", Required = true)] Transform _limitLeft, _limitRight;
    [Setting("Looks at the squad instead of the target.")] bool _aimPlayer = true;
    [Setting] Transform? _target;

    public RotateWithRangeAction() => _rotateSpeed = 2;

    protected override Quaternion Goal => Facing(_aimPlayer || _target is null ? _playerTrans.GetPosition : _target.Position);

    protected override float Accuracy => 0.1f;

    protected bool IsBetweenStops
    {
        get
        {
            var ahead = _rotateBody.Forward.Flat();
            return Vectors.SignedAngle(ahead, _limitLeft.Forward.Flat()) >= 0 && Vectors.SignedAngle(_limitRight.Forward.Flat(), ahead) >= 0;
        }
    }

    protected override void Step()
    {
        base.Step();
        if (IsRunning && !IsBetweenStops) OnStopReached();
    }

    protected virtual void OnStopReached() => End();
}

/// <summary>A turret that follows somebody for a time. At a stop it rests until that is over.</summary>
public sealed class RotateWithRangeOvertimeAction : RotateWithRangeAction
{
    [Setting("Seconds.")] float _rotateTime = 2;

    protected override float Speed => IsBetweenStops ? base.Speed : 0;

    protected override float Accuracy => -1;

    public override void Execute()
    {
        base.Execute();
        After(_rotateTime, End);
    }

    protected override void OnStopReached()
    {
    }
}
