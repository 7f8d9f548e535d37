namespace Drellix.Game.Battle.Level;

/// <summary>Rolls straight on, and breaks at the end of its way or at the first thing that it meets.</summary>
public sealed class SnowBall : ARollingObject, IDanger
{
    [Setting("What turns.")] Transform _rotateBody;
    [Setting("How it breaks.")] NonTargetObject _nonTargetObject;
    [Setting("Heard as long as it rolls.", Names = "Sound")] string _sound = "snowball_roll";

    Vector3 _direction;
    float _left;

    public DangerArea? Danger => DangerArea.Of(Get<Collider>());

    public override void SetUp(Vector3 direction, float length, float speed)
    {
        _direction = direction;
        _left = length / speed;
        _speed = speed;
    }

    public override void Move()
    {
        _rotateBody.LocalRotation = Quaternion.Identity;
        AudioManager.Play3DSfxAtTransform(_sound, Transform);
    }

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
