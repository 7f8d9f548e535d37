namespace Drellix.Game.DevTools.ProvingGround;

/// <summary>Drives where stick and keys point. Like every vehicle of the squad its body drives backwards, along -z.</summary>
[Order(-10)]
public sealed class TrialVehicle : Singleton<TrialVehicle>, ITrialTarget
{
    /// <summary>Share of its health from which a blow shakes the picture.</summary>
    const float HeavyBlow = 0.08f;

    /// <summary>Seconds that a hit flashes.</summary>
    const float FlashTime = 0.07f;

    /// <summary>World units a second from which it is heard and seen to strike a wall.</summary>
    const float HardBump = 4;

    static readonly Colour _flash = new(2.7f, 2.7f, 2.7f);
    static readonly int _move = Animator.IdOf("Move");

    [Setting("World units a second.")] float _speed = 8.5f;
    [Setting("World units a second, squared.")] float _pull = 40;
    [Setting("Degrees a second.")] float _turnSpeed = 620;
    [Setting] int _fullHealth = 1000;
    [Setting("Comes back each second.")] int _repair = 40;
    [Setting(Required = true)] Joystick _joystick = null!;
    [Setting("Turns to where it drives.", Required = true)] SceneObject _rotateBody = null!;
    [Setting("The bodies to choose from; the first one drives at the start.", Required = true)] SceneObject[] _models = null!;
    [Setting] Particles? _dust;
    [Setting("Where it strikes a wall.")] SceneObject? _bump;

    readonly Material _material = new();
    Body _body = null!;
    Animator? _animator;
    Vector2 _velocity;
    float _health, _flashLeft;

    public Vector2 Position => Transform.Position.Flat();

    public Vector2 Velocity => _velocity;

    /// <summary>0 to 1.</summary>
    public float Health => _health / _fullHealth;

    /// <summary>Never, for there is nothing to win or lose here.</summary>
    public bool IsDown => false;

    public void Hurt(int damage, Vector3 place, bool isCritical)
    {
        _health = MathF.Max(1, _health - damage);
        _material.Colour = _flash;
        _flashLeft = FlashTime;
        if (damage >= _fullHealth * HeavyBlow) World.Shakes.Short3D();
    }

    public void Heal() => _health = _fullHealth;

    /// <summary>Changes to another body, or back to the first one.</summary>
    public void Ride(int number)
    {
        if (_models[number].IsSwitchedOn) number = 0;
        for (int i = 0; i < _models.Length; i++) _models[i].SetActive(i == number);
        _animator = _models[number].Get<Animator>();
        World.Audio.Play("ui_equip_attachment");
    }

    protected override void OnCreated()
    {
        base.OnCreated();
        _body = Get<Body>()!;
        _animator = _models[0].Get<Animator>();
        _health = _fullHealth;
        foreach (var mesh in Object.GetAllBelow<Mesh>(withInactive: true)) mesh.Material = _material;
    }

    protected override void OnCollisionEnter(Contact contact)
    {
        if (Vector2.Dot(_velocity, contact.Normal) > -HardBump) return;
        World.Audio.PlayAt("crate_impact", Transform.Position);
        if (_bump is not null) PoolServices.SpawnEffect(_bump, contact.Point.At(-0.4f), Rotations.OnMapUp);
    }

    protected override void OnStep()
    {
        const float Step = GameTime.StepLength;
        _health = MathF.Min(_fullHealth, _health + _repair * Step);
        if (_flashLeft > 0 && (_flashLeft -= Step) <= 0) _material.Colour = Colour.White;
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
