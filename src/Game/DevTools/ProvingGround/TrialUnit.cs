namespace Drellix.Game.DevTools.ProvingGround;

/// <summary>A soldier, a car, a tank or a gun that stands: it comes as near to the vehicle as it is told to and faces it.</summary>
public sealed class TrialUnit : Component, ITrialTarget
{
    /// <summary>Seconds that a hit flashes, and how long a fallen soldier lies.</summary>
    const float FlashTime = 0.07f, LieTime = 1.2f;

    const float TurnSpeed = 300;

    static readonly Colour _flash = new(2.7f, 2.7f, 2.7f);
    static readonly int _move = Animator.IdOf("Move"), _isDead = Animator.IdOf("IsDead"), _dieOption = Animator.IdOf("DieOption");

    [Setting] int _fullHealth = 80;
    [Setting("Falls over; machines burst.")] bool _falls;
    [Setting] SceneObject? _burst;
    [Setting(Names = "Sound")] string _sound = "";

    readonly Material _material = new();
    PathAgent? _agent;
    Animator? _animator;
    Collider _collider = null!;
    float _flashLeft, _lieLeft;
    int _health;

    /// <summary>World units from the vehicle at which it stops.</summary>
    public float Reach { get; set; } = 9;

    public Vector2 Position => Transform.Position.Flat();

    public bool IsDown => _health <= 0;

    /// <summary>0 to 1.</summary>
    public float Health => (float)_health / _fullHealth;

    public void Hurt(int damage, Vector3 place, bool isCritical)
    {
        _health -= damage;
        _flashLeft = FlashTime;
        _material.Colour = _flash;
        TrialHud.Instance.ShowHit(this, damage, place, isCritical);
        if (_health > 0) return;
        if (_burst is not null) PoolServices.SpawnEffect(_burst, Transform.Position, Rotations.OnMapUp);
        if (_sound.Length > 0) World.Audio.PlayAt(_sound, Transform.Position);
        TrialCrowd.Instance.OnFallen(this);
        if (!_falls)
        {
            TrialCrowd.Instance.Remove(this);
            return;
        }
        _lieLeft = LieTime;
        _collider.Enabled = false;
        _agent?.IsStopped = true;
        _animator?.SetNumber(_dieOption, World.Random.Range(0, 3));
        _animator?.SetSwitch(_isDead, true);
    }

    protected override void OnCreated()
    {
        (_agent, _animator, _collider) = (Get<PathAgent>(), Object.GetBelow<Animator>(withInactive: true), Get<Collider>()!);
        foreach (var mesh in Object.GetAllBelow<Mesh>(withInactive: true)) mesh.Material = _material;
    }

    protected override void OnEnabled()
    {
        (_health, _lieLeft, _flashLeft, _material.Colour) = (_fullHealth, 0, 0, Colour.White);
        _collider.Enabled = true;
        TrialCrowd.Instance.Units.Add(this);
    }

    protected override void OnDisabled() => TrialCrowd.Instance.Units.Remove(this);

    protected override void OnStep()
    {
        const float Step = GameTime.StepLength;
        if (_flashLeft > 0 && (_flashLeft -= Step) <= 0) _material.Colour = Colour.White;
        if (IsDown)
        {
            if ((_lieLeft -= Step) <= 0) TrialCrowd.Instance.Remove(this);
            return;
        }
        if (_agent is null) return;
        var way = TrialVehicle.Instance.Position - Position;
        float distance = way.Length();
        // It sets off again only when the vehicle has gone a little further, or it would stutter.
        _agent.IsStopped = distance < Reach || (_agent.IsStopped && distance < Reach + 2);
        _agent.Destination = TrialVehicle.Instance.Transform.Position;
        bool isMoving = _agent.Velocity != default;
        _animator?.SetNumber(_move, isMoving ? 1 : 0);
        if (!isMoving) Transform.Rotation = Rotations.Toward(Transform.Rotation, Rotations.Look(way.At(0), -Vector3.UnitZ), TurnSpeed * Step);
    }
}
