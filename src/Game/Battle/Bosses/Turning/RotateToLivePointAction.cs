namespace Drellix.Game.Battle.Bosses;

/// <summary>Follows the squad, or the rotation of a sample, until it has nearly caught up.</summary>
public class RotateToLivePointAction : ATurnAction
{
    [Setting("Degrees at which it counts as done.")] float _acceptableAngle = 10;
    [Setting("Turns to the squad instead of as the sample does.")] bool _aimPlayer = true;
    [Setting] Transform? _sample;

    protected override Quaternion Goal => _aimPlayer || _sample is null ? Facing(_playerTrans.GetPosition) : _sample.Rotation;

    protected override float Accuracy => _acceptableAngle;
}
