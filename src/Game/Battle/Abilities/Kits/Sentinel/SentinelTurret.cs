using Drellix.Engine.Tweens;

namespace Drellix.Game.Battle.Abilities;

/// <summary>
/// Fires hopping shells at the best target around it for a time, and sleeps while the squad is far away. It loses half of its time
/// when the squad swaps vehicles.
/// </summary>
[Partner]
public sealed class SentinelTurret : Component
{
    const string ExceptionTag = "Rooftop";

    /// <summary>Seconds from its landing to the first shot.</summary>
    const float FirstDelay = 0.5f;

    /// <summary>World units and seconds that the gun jumps back.</summary>
    const float Recoil = 0.2f, RecoilTime = 0.2f;

    [Setting("Turns towards the target.")] Transform _gunRotateRig;
    [Setting("Where shells leave.")] Transform _barrel;
    [Setting("Template of a shell.")] SceneObject _bullet;
    [Setting("Layers that bar the view, as a mask.")] int _obstacleLayer = 1 << Layers.SightBlock | 1 << Layers.Obstacle;
    [Setting("Effect as the turret lands.", PlaysOnce = true)] SceneObject? _appearFX;
    [Setting("Effect while the turret sleeps.")] SceneObject? _stunFX;
    [Setting("Effect as the turret goes.", PlaysOnce = true)] SceneObject? _endFX;
    [Setting("With each shell.", PlaysOnce = true)] SceneObject? _muzzleFX;
    [Setting("World units to its targets.")] float _range = 8;
    [Setting("World units from the squad at which it falls asleep.")] float _outRange = 12;
    [Setting("Seconds from one shell to the next.")] float _fireRate = 0.8f;
    [Setting("Seconds of its life.")] float _activeTime = 8;
    [Setting("Of each shell.", Names = "Sound")] string _sfxShot = "";
    [Inject] readonly DrellixPlayer _player;
    [Inject] readonly SignalBus _signalBus;
    [Inject] readonly KitValues _kitValues;

    readonly RegularAiming _aiming = new();
    TweenRun _recoil;
    float _counter, _counterActiveTime;
    bool _isReduceTime;

    SentinelTurretValues Values => _kitValues.Of<SentinelTurretValues>();

    float FullTime => _activeTime + Values.ActiveTime;

    protected override void OnCreated() => _signalBus.Subscribe<SwapPlayerSignal>(OnSwap);

    protected override void OnEnabled()
    {
        _counter = FirstDelay;
        _counterActiveTime = FullTime;
        _isReduceTime = false;
        _stunFX?.Hide();
        if (_appearFX is not null) PoolServices.SpawnEffect(_appearFX, Transform.Position, GameServices.RotIdentity);
    }

    protected override void OnStep()
    {
        _counterActiveTime -= GameTime.StepLength;
        if (_counterActiveTime <= 0)
        {
            Leave();
            return;
        }
        bool isAwake = Vector2.Distance(Transform.Position.Flat(), _player.Transform.Position.Flat()) <= _outRange;
        if (_stunFX is not null && _stunFX.IsSwitchedOn == isAwake) _stunFX.SetActive(!isAwake);
        if (!isAwake) return;
        _aiming.FindTarget(Transform.Position, _range, _obstacleLayer, ExceptionTag);
        _counter -= GameTime.StepLength;
        if (_aiming.Target is not { } target) return;
        _gunRotateRig.Rotation = Heading.OfUnit((target.Position - _gunRotateRig.Position).WithZ(0));
        if (_counter < 0) Shoot(target);
    }

    void Shoot(Transform target)
    {
        _counter = Values.DelayBetween > 0 ? Values.DelayBetween : _fireRate;
        _recoil.Complete();
        _recoil = _gunRotateRig.PunchPosition(Vector3.Transform(-Vector3.UnitZ * Recoil, _gunRotateRig.LocalRotation), RecoilTime, vibrato: 1);
        if (_muzzleFX is not null) PoolServices.SpawnEffect(_muzzleFX, _barrel.Position, _barrel.Rotation);
        if (_sfxShot.Length > 0) AudioManager.Play3DSfxAtPosition(_sfxShot, Transform.Position);
        PoolServices.SpawnObject(_bullet, _barrel.Position.WithZ(0)).Object.Get<SentinelBullet>()?.Shoot(target.Position);
    }

    void Leave()
    {
        if (_endFX is not null) PoolServices.SpawnEffect(_endFX, Transform.Position, GameServices.RotIdentity);
        PoolServices.DeSpawnObject(Object);
    }

    void OnSwap()
    {
        if (_isReduceTime || !Object.IsActive) return;
        _isReduceTime = true;
        _counterActiveTime -= FullTime / 2;
    }
}

/// <summary>What the passives make of the turret and its shells.</summary>
public sealed class SentinelTurretValues
{
    /// <summary>Damage of a shell in percent of what the vehicle does in a second, from two passives.</summary>
    public float Dps => OwnDps + AddedDps;

    public float OwnDps { get; set; }

    public float AddedDps { get; set; }

    /// <summary>Seconds between two shells; 0 for the turret's own.</summary>
    public float DelayBetween { get; set; }

    /// <summary>Seconds more.</summary>
    public float ActiveTime { get; set; }

    /// <summary>Whether shells startle those that they hit.</summary>
    public bool Buff { get; set; }
}
