/*
 * Three turns that share the stepping of their base and differ in their goal and in what they do
 * once there. One asks for its goal in each step and ends when near it, one keeps the goal it had
 * at the start, and one follows on until its stop condition holds.
 */
namespace Drellix.Game.Battle.Bosses;

public enum SampleUsage { TargetSample = 0, RotateMatchSample = 1 }

/// <summary>Follows the squad, or the rotation of a sample, until it has nearly caught up.</summary>
public sealed class RotateToLivePointAction : ATurnAction
{
    [Setting("Degrees at which it counts as done.")] float _acceptableAngle = 10;
    [Setting("Else it turns as the sample does.")] bool _aimPlayer = true;
    [Setting] Transform? _sample;

    /// <summary>
    /// A missing sample means the squad, even where the setting asks for the sample.
    /// </summary>
    protected override Quaternion Goal => _aimPlayer || _sample is null ? Facing(_playerTrans.GetPosition) : _sample.Rotation;

    protected override float Accuracy => _acceptableAngle;
}

/// <summary>Turns to where the squad, or a sample, is as it begins.</summary>
public sealed class RotateFacingTargetAction : ATurnAction
{
    [Setting("Looks up or down, too.")] bool _usingHeight = true;
    [Setting("Else it looks at the sample.")] bool _aimPlayer = true;
    [Setting] Transform? _sample;

    /// <summary>
    /// Set once in Execute, so the turn ends where the squad or sample was, even if it has moved
    /// since.
    /// </summary>
    Quaternion _goal;

    protected override Quaternion Goal => _goal;

    protected override float Accuracy => 1;

    public override void Execute()
    {
        // Has to be set before the base begins, so that no step turns to the goal of an earlier
        // run.
        _goal = Facing(_aimPlayer || _sample is null ? _playerTrans.GetPosition : _sample.Position, _usingHeight);
        base.Execute();
    }

    protected override void OnReached()
    {
        // Within 1 degree it snaps to the goal, so that it ends exactly there.
        _rotateBody.Rotation = _goal;
        End();
    }
}

/// <summary>Follows the squad or a sample until its stop condition holds.</summary>
public sealed class RotateOnConditionalAction : ATurnAction
{
    [Setting("Else it follows the sample.")] bool _aimPlayer = true;
    [Setting] Transform? _sample;
    [Setting("Looks at the sample, or turns as it does.")] SampleUsage _targetSample;
    [Setting("Is faster until it has caught up once.")] bool _fastForwardFirst;
    [Setting("So many times.")] float _rotateSpeedMultiply = 2;

    bool _isFastForwarding;

    /// <summary>
    /// Only TargetSample is tested for; the other value takes the rotation of the sample as it is,
    /// wherever the sample stands.
    /// </summary>
    protected override Quaternion Goal =>
        _aimPlayer || _sample is null ? Facing(_playerTrans.GetPosition)
        : _targetSample == SampleUsage.TargetSample ? Facing(_sample.Position)
        : _sample.Rotation;

    protected override float Accuracy => 0.1f;

    protected override float Speed => _isFastForwarding ? _rotateSpeed * _rotateSpeedMultiply : _rotateSpeed;

    public override void Execute()
    {
        base.Execute();
        // Set with each start, so every run has its own fast part.
        _isFastForwarding = _fastForwardFirst;
    }

    /// <summary>
    /// Doesn't call End: to have caught up only brings the normal speed back, and the stop
    /// condition ends the action.
    /// </summary>
    protected override void OnReached() => _isFastForwarding = false;
}
