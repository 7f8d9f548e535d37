namespace Drellix.Game.Battle.Bosses;

/// <summary>Turns to where the squad, or a sample, is as it begins.</summary>
public class RotateFacingTargetAction : ATurnAction
{
    [Setting("Looks up or down, too.")] bool _usingHeight = true;
    [Setting("Looks at the squad instead of the sample.")] bool _aimPlayer = true;
    [Setting] Transform? _sample;

    Quaternion _goal;

    protected override Quaternion Goal => _goal;

    protected override float Accuracy => 1;

    public override void Execute()
    {
        _goal = Facing(_aimPlayer || _sample is null ? _playerTrans.GetPosition : _sample.Position, _usingHeight);
        base.Execute();
    }

    protected override void OnReached()
    {
        _rotateBody.Rotation = _goal;
        End();
    }
}

/// <summary>Turns as exactly as it is told to where the squad, or a sample, is as it begins.</summary>
public sealed class RotateFacingTargetExtendAction : RotateFacingTargetAction
{
    [Setting("Degrees at which it counts as done.")] float _accuracy = 1;

    protected override float Accuracy => _accuracy;
}
