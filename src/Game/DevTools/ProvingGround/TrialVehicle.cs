namespace Drellix.Game.DevTools.ProvingGround;

/// <summary>Drives where stick and keys point. Like every vehicle of the squad its body drives backwards, along -z.</summary>
[Order(-10)]
public sealed class TrialVehicle : Singleton<TrialVehicle>, ITrialTarget
{
    static readonly int _move = Animator.IdOf("Move");

    [Setting("World units a second.")] float _speed = 8.5f;
    [Setting("World units a second, squared.")] float _pull = 40;
    [Setting("Degrees a second.")] float _turnSpeed = 620;
    [Setting] int _fullHealth = 1000;
    [Setting("Comes back each second, for there is nobody to win here.")] int _repair = 40;
    [Setting(Required = true)] Joystick _joystick = null!;
    [Setting("Turns to where it drives.", Required = true)] SceneObject _rotateBody = null!;
    [Setting] Particles? _dust;

    Body _body = null!;
    Animator? _animator;
    Vector2 _velocity;
    float _health;

    public Vector2 Position => Transform.Position.Flat();

    public Vector2 Velocity => _velocity;

    /// <summary>0 to 1.</summary>
    public float Health => _health / _fullHealth;

    public void Hurt(int damage, Vector3 place)
    {
        _health = MathF.Max(0, _health - damage);
        if (damage > _fullHealth * 0.08f) World.Shakes.Short3D();
    }

    public void Heal() => _health = _fullHealth;

    protected override void OnCreated()
    {
        base.OnCreated();
        _body = Get<Body>()!;
        _animator = Object.GetBelow<Animator>();
        _health = _fullHealth;
    }

    protected override void OnStep()
    {
        const float Step = GameTime.StepLength;
        _health = MathF.Min(_fullHealth, _health + _repair * Step);
        _velocity = Vectors.Toward(_velocity, _joystick.Direction * _speed, _pull * Step);
        bool isDriving = _velocity.LengthSquared() > 0.5f;
        if (isDriving)
        {
            _body.MoveTo(Position + _velocity * Step);
            var body = _rotateBody.Transform;
            body.Rotation = Rotations.Toward(body.Rotation, Rotations.Look(-_velocity.At(0), -Vector3.UnitZ), _turnSpeed * Step);
        }
        _animator?.SetNumber(_move, isDriving ? 1 : 0);
        if (_dust is null) return;
        if (isDriving) _dust.Play();
        else _dust.Stop();
    }
}
