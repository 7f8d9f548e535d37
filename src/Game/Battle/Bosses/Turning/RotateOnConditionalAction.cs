/*
 * The goal is asked for in each step, so it follows what moves. To catch up only ends the faster
 * start, as OnReached doesn't call End here; the stop condition, which the base asks first in each
 * step, is what ends it.
 */
namespace Drellix.Game.Battle.Bosses;

/// <summary>Follows the squad or a sample until its stop condition holds.</summary>
public class RotateOnConditionalAction : ATurnAction
{
    [Setting("Follows the squad instead of the sample.")] bool _aimPlayer = true;
    [Setting] Transform? _sample;
    [Setting("Looks at the sample, or turns as it does.")] SampleUsage _targetSample;
    [Setting("Is faster until it has caught up once.")] bool _fastForwardFirst;
    [Setting("How many times faster it is until it has caught up.")] float _rotateSpeedMultiply = 2;

    bool _isFastForwarding;

    /// <summary>
    /// Without a sample it follows the squad, whatever the settings say.
    /// </summary>
    protected override Quaternion Goal =>
        _aimPlayer || _sample is null ? Facing(_playerTrans.GetPosition)
        : _targetSample == SampleUsage.TargetSample ? Facing(_sample.Position)
        : _sample.Rotation;

    protected override float Accuracy => 0.1f;

    /// <summary>
    /// With 10 degrees and a factor of 2 it turns 20 a step until it has caught up, then 10, even
    /// if it falls behind again.
    /// </summary>
    protected override float Speed => _isFastForwarding ? FastSpeed : _rotateSpeed;

    protected float FastSpeed => _rotateSpeed * _rotateSpeedMultiply;

    public override void Execute()
    {
        base.Execute();
        _isFastForwarding = _fastForwardFirst;
    }

    protected override void OnReached() => _isFastForwarding = false;
}

public enum SampleUsage { TargetSample = 0, RotateMatchSample = 1 }
