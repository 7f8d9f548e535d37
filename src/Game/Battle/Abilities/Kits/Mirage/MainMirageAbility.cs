namespace Drellix.Game.Battle.Abilities;

/// <summary>
/// Hides the vehicle and leaves a decoy, at which enemies aim until its time is over, something hits the vehicle, or an enemy is
/// close to it.
/// </summary>
public sealed class MainMirageAbility : NewVehicleAbility
{
    enum Phase { Seen, Vanishing, Hidden, Appearing }

    const int MostNear = 1;

    [Setting("What vanishes.")] SceneObject _vehicle;
    [Setting("For the player alone: where the hidden vehicle is.")] SceneObject _ghost;
    [Setting("How near an enemy may come; shown during the skill.")] SceneObject? _roundCheck;
    [Setting("Template of the decoy.")] SceneObject _fakeVehicle;
    [Setting("Where the decoy goes.", PlaysOnce = true)] SceneObject? _decoyEnd;
    [Setting("World units in which an enemy sees through it.")] float _radius = 5;
    [Setting("Layers of those who do, as a mask.")] int _obstacleLayer = 1 << Layers.Enemy;
    [Setting(Names = "Sound")] string _sfxActivate = "";
    [Inject] readonly PlayerTransform _playerTransform;

    readonly PlayerTransChangeSignal _playerTransChangeSignal = new();
    readonly CastHit[] _near = new CastHit[MostNear];
    List<Mesh> _meshes;
    Transform? _decoy;
    Phase _phase;

    /// <summary>0 for whole, 1 for gone.</summary>
    float _dissolved;

    /// <summary>Seconds since it is gone.</summary>
    float _counter;

    public override int VehicleID => VehicleConstants.MIRAGE;

    /// <summary>It has been gone for long enough to be found by accident.</summary>
    bool IsSettled => _phase == Phase.Hidden && _counter >= _skillStaticConfigs.MirageCheckTime;

    protected override void OnCreated()
    {
        _meshes = _vehicle.GetAllBelow<Mesh>(withInactive: true);
        base.OnCreated();
        ListenWhileOn<PlayerHitSignal>(OnHit);
        ListenWhileOn<LevelStateChangedSignal>(OnLevelStateChanged);
    }

    protected override void SetUpConfigAbility() => FullTime = _skillStaticConfigs.MirageTimeDissolve + _skillStaticConfigs.MirageTimePrepare;

    protected override void OnAbilityActive()
    {
        base.OnAbilityActive();
        // The decoy of the last time is still there.
        if (_phase == Phase.Appearing) Show();
        if (_sfxActivate.Length > 0) AudioManager.Play2DSfx(_sfxActivate);
        _roundCheck?.Show();
        _phase = Phase.Vanishing;
    }

    protected override void UpdateAbility(float fixedDeltaTime)
    {
        if (_phase == Phase.Vanishing)
        {
            Dissolve(_dissolved + fixedDeltaTime / _skillStaticConfigs.MirageTimePrepare);
            if (_dissolved >= 1) Hide();
            return;
        }
        _counter += fixedDeltaTime;
        if (IsSettled && IsSeenThrough()) EndSoon();
    }

    protected override void OnDeActiveAbility()
    {
        if (_phase is not (Phase.Vanishing or Phase.Hidden)) return;
        base.OnDeActiveAbility();
        _phase = Phase.Appearing;
        _roundCheck?.Hide();
        _ghost.Hide();
    }

    protected override void OnStep()
    {
        base.OnStep();
        if (_phase != Phase.Appearing) return;
        Dissolve(_dissolved - GameTime.StepLength / _skillStaticConfigs.MirageTimeEnable);
        if (_dissolved <= 0) Show();
    }

    protected override void OnDisabled()
    {
        base.OnDisabled();
        if (_phase == Phase.Seen) return;
        Dissolve(0);
        Show();
    }

    void Hide()
    {
        _phase = Phase.Hidden;
        _counter = 0;
        _ghost.Show();
        _decoy = PoolServices.SpawnObject(_fakeVehicle, Transform.Position, Transform.Rotation);
        ChangePlayerTransform(_decoy);
    }

    /// <summary>Enemies find it again.</summary>
    void Show()
    {
        _phase = Phase.Seen;
        ChangePlayerTransform(_playerTransform.Squad);
        if (!_decoy.IsAlive()) return;
        if (_decoyEnd is not null) PoolServices.SpawnEffect(_decoyEnd, _decoy.Position, GameServices.RotIdentity);
        PoolServices.DeSpawnObject(_decoy.Object);
        _decoy = null;
    }

    void ChangePlayerTransform(Transform transform)
    {
        if (_playerTransform.Value == transform) return;
        _playerTransform.SetValue(transform);
        _signalBus.Fire(_playerTransChangeSignal);
    }

    void Dissolve(float share)
    {
        _dissolved = Math.Clamp(share, 0, 1);
        foreach (var mesh in _meshes) mesh.Material.DissolveAmount = _dissolved;
    }

    bool IsSeenThrough() => World.Physics.CircleOverlap(Transform.Position.Flat(), _radius, _obstacleLayer, _near) > 0;

    /// <summary>Shots that were in the air before are no reason: in the thick of a fight it would never vanish.</summary>
    void OnHit()
    {
        if (IsSettled) EndSoon();
    }

    void EndSoon()
    {
        if (IsActive) Timer = 0;
    }

    /// <summary>The way to a boss has no place for a decoy.</summary>
    void OnLevelStateChanged(LevelStateChangedSignal signal)
    {
        if (signal.State == LevelState.FacingBoss) EndSoon();
    }
}
