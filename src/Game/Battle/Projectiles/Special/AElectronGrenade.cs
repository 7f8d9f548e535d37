namespace Drellix.Game.Battle.Projectiles;

/// <summary>Throws lightning at all enemies near it, again and again. A beam may link it to the vehicle.</summary>
public abstract class AElectronGrenade : VlyBullet
{
    [Setting("Seconds from one volley to the next.")] float _intervalTimeShot = 0.5f;
    [Setting("Seconds of its life.")] float _timeExist = 4;
    [Setting("Share of the squad's damage a second, for each lightning.")] float _damageMultiplier = 0.3f;
    [Setting("The beam, one world unit long.")] Transform _lightningTarget;
    [Inject] protected readonly PlayerTransform _playerTransform;

    readonly List<Transform> _targets = [];
    float _nextVolley;

    /// <summary>Whether the beam is there.</summary>
    protected abstract bool IsLinked { get; }

    /// <summary>Of each lightning, as a share of what the squad does in a second.</summary>
    protected virtual float DamageMultiplier => _damageMultiplier;

    protected bool HasTargets => _targets.Count > 0;

    public override void SetActive(bool isActive)
    {
        base.SetActive(isActive);
        _targets.Clear();
        _nextVolley = _intervalTimeShot;
        _useAutoRelease = true;
        AutoReleaseTime = _timeExist;
    }

    public override void UpdateMove(float deltaTime)
    {
        base.UpdateMove(deltaTime);
        if (!_shooting) return;
        _lightningTarget.Object.SetActive(IsLinked);
        if (IsLinked) Beams.Span(_lightningTarget, _lightningTarget, Transform.Position, _playerTransform.Squad.Position);
        if (_selfTimeCount < _nextVolley) return;
        _nextVolley += _intervalTimeShot;
        for (int i = _targets.Count - 1; i >= 0; i--)
            if (i < _targets.Count) ShootAt(_targets[i]);
    }

    protected override void OnTriggerEnter(Contact contact)
    {
        if (contact.Other.IsSquad() || contact.Other.TryGetComponent<ICombat>() is not { } combat || combat.IsDestroyed()) return;
        if (!_targets.Contains(contact.Other.Transform)) _targets.Add(contact.Other.Transform);
    }

    protected override void OnTriggerExit(Contact contact) => _targets.Remove(contact.Other.Transform);

    void ShootAt(Transform target)
    {
        if (!target.IsAlive() || target.Object.Get<Collider>()?.TryGetComponent<ICombat>()?.IsDestroyed() != false) _targets.Remove(target);
        else LinkedLightningBullet.Cast(Transform.Position, target, 1, DamageMultiplier);
    }
}

/// <summary>Leaps off walls, faster each time, and lingers where it has targets. It ends when the vehicle is far away.</summary>
public sealed class ElectronGrenade : AElectronGrenade
{
    /// <summary>Share of its first speed that each leap adds, and that it has while it lingers.</summary>
    const float FasterByLeap = 0.1f, Lingering = 0.5f;

    /// <summary>World units from which it sees a wall.</summary>
    const float Sight = 1;

    [Setting("World units a second.")] float _originSpeed = 6;
    [Setting("World units from the vehicle at which it ends.")] float _maxDistace = 16;
    [Setting("Layers off which it leaps, as a mask.")] int _castLayer = 1 << Layers.Obstacle | 1 << Layers.Construct | 1 << Layers.HighBlock;
    [Setting("Stuns who gets into the beam.")] StunLine? _stunLine;

    int _bounceCount;

    protected override bool IsLinked => true;

    public override void SetActive(bool isActive)
    {
        base.SetActive(isActive);
        _bounceCount = 0;
    }

    public override void UpdateMove(float deltaTime)
    {
        _speed = _originSpeed * (1 + FasterByLeap * _bounceCount) * (HasTargets ? Lingering : 1);
        base.UpdateMove(deltaTime);
        if (!_shooting) return;
        var squad = _playerTransform.Squad.Position;
        if (Vector2.Distance(squad.Flat(), Transform.Position.Flat()) > _maxDistace)
        {
            PoolServices.DeSpawnBullet(this);
            return;
        }
        _stunLine?.Lay(Transform.Position, squad);
        Bounce();
    }

    void Bounce()
    {
        var heading = Transform.Up.Flat();
        if (!World.Physics.Ray(Transform.Position.Flat(), heading, Sight, _castLayer, out var wall) || Vector2.Dot(heading, wall.Normal) >= 0) return;
        MAngle = Angles.FromUp(Vector2.Reflect(heading, wall.Normal));
        Transform.Rotation = Heading.OfShot(MAngle);
        _bounceCount++;
    }
}
