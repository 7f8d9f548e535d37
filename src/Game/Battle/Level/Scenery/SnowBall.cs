namespace Drellix.Game.Battle.Level;

/// <summary>Rolls straight on, and breaks at the end of its way or at the first thing that it meets.</summary>
public sealed class SnowBall : ARollingObject
{
    [Setting("What turns.")] Transform _rotateBody;
    [Setting("How it breaks.")] NonTargetObject _nonTargetObject;

    Vector3 _direction;
    float _left;

    public override void SetUp(Vector3 direction, float length, float speed)
    {
        _direction = direction;
        _left = length / speed;
        _speed = speed;
    }

    public override void Move() => _rotateBody.LocalRotation = Quaternion.Identity;

    protected override void OnStep()
    {
        _left -= GameTime.StepLength;
        if (_left < 0)
        {
            _nonTargetObject.SelfDestroy();
            return;
        }
        Transform.Position += _direction.WithZ(0) * (_speed * GameTime.StepLength);
        // Three times as fast as its way would turn it: one sees it roll.
        _rotateBody.LocalRotation *= Rotations.FromEuler(_speed * 3, 0, 0);
    }
}
