/*
 * Goal is the first sample until OnReached has been called once, and the last sample from then on.
 * The second call ends the action. Both rotations are read in each step, so samples that move are
 * followed.
 */
namespace Drellix.Game.Battle.Bosses;

/// <summary>Turns as one sample does, and from there as another: it says which way round a part goes.</summary>
public sealed class RotateTowardCheckPointAction : ATurnAction
{
    [Setting("The first sample.", Required = true)] Transform _checkPoint;
    [Setting("The last one.", Required = true)] Transform _sample;
    [Setting("Degrees at which it counts as there.")] float _accuracy = 1;
    [Setting("Does nothing where it already turns as the last one does.")] bool _passIfMatchSample;

    bool _hasPassed;

    protected override Quaternion Goal => (_hasPassed ? _sample : _checkPoint).Rotation;

    protected override float Accuracy => _accuracy;

    public override void Execute()
    {
        base.Execute();
        _hasPassed = false;
        // Ends before any turn, without the way round by the first sample.
        if (_passIfMatchSample && Rotations.Angle(_rotateBody.Rotation, _sample.Rotation) < _accuracy) End();
    }

    protected override void OnReached()
    {
        if (!_hasPassed)
        {
            // Without End here the action runs on, and the next step turns to the last sample.
            _hasPassed = true;
            return;
        }
        // Takes away what the accuracy has left over.
        _rotateBody.Rotation = _sample.Rotation;
        End();
    }
}
