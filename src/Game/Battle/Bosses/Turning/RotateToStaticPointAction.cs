namespace Drellix.Game.Battle.Bosses;

/// <summary>Turns as a sample does, or to where the squad is as it begins.</summary>
public sealed class RotateToStaticPointAction : ATurnAction
{
    [Setting("Turns to the squad instead of as the sample does.")] bool _aimPlayer;
    [Setting] Transform? _sample;
    [Setting("Degrees at which it counts as done.")] float _acceptableAngle = 1;

    Quaternion _goal;

    protected override Quaternion Goal => _goal;

    protected override float Accuracy => _acceptableAngle;

    public override void Execute()
    {
        _goal = _aimPlayer || _sample is null ? Facing(_playerTrans.GetPosition) : _sample.Rotation;
        base.Execute();
    }
}
