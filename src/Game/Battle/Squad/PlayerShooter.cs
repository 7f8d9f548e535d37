namespace Drellix.Game.Battle.Squad;

/// <summary>Lets the gun of the vehicle on the field aim, and fire while the squad stands.</summary>
[Partner]
public sealed class PlayerShooter : Component
{
    /// <summary>World units that a vehicle reaches beyond the range of its table.</summary>
    const float HalfCarSize = 0.6f;

    /// <summary>Until then the squad has its vehicles.</summary>
    const int FramesToSpawn = 5;

    [Setting] PlayerMovement _movement;
    [Setting] Spawner _spawner;
    [Setting] VisionRing? _rangeVisualize;
    [Inject] readonly SignalBus _signal;
    [Inject] readonly SquadStats _squad;
    [Inject] readonly PlayerVehicleBlueprint _vehicleBlueprint;

    /// <summary>By squad slot.</summary>
    readonly GunProcessor?[] _gunProcessors = new GunProcessor?[3];

    int _usedProcessor, _disarms;
    bool _enabled;

    /// <summary>Of the vehicle, as the rate of fire contains it.</summary>
    float _knownAttackSpeed;

    /// <summary>The share by which the gun fires faster than that.</summary>
    float _haste;

    /// <summary>Where the squad is: a factor of the range, else the range itself.</summary>
    (bool IsFactor, float Value) _sight = (true, 1);

    public PlayerShooterInfo? ShooterInfo { get; private set; }

    public Transform? GetMainTarget => ShooterInfo is { HasTarget: true } info ? info.GetFirstTarget() : null;

    public bool IsSpawnedProcessor => Used is not null;

    GunProcessor? Used => _gunProcessors[_usedProcessor];

    float AttackSpeed => _squad.CurrentTotalStats.attackSpeed.Value;

    /// <summary>Without what battles add.</summary>
    float UsualAttackSpeed => _squad.CurrentTotalStats.attackSpeed.BaseValue;

    float UsualRange => _vehicleBlueprint[_squad.GetCurrentVehicleId()].ShootingRange + HalfCarSize;

    public void StopShot()
    {
        _enabled = false;
        ShooterInfo?.targets.Clear();
    }

    /// <summary>What held the gun back may end only after the battle.</summary>
    public void RestartShot() => _enabled = LevelManager.Instance.State is LevelState.Started or LevelState.StartedBossFight;

    /// <summary>The gun rests until all who disarmed it have let go.</summary>
    public void Disarm()
    {
        _disarms++;
        ShooterInfo?.targets.Clear();
    }

    public void Rearm() => _disarms--;

    /// <summary>Puts a victim of an ability in the place of the main target.</summary>
    public void SetTarget(Transform enemy)
    {
        if (Used is not { AWmShootStrategies: { } strategies } || ShooterInfo is not { } info) return;
        strategies.FindTarget();
        if (info.targets.Count == 0) info.targets.Add(enemy);
        else info.targets[0] = enemy;
    }

    /// <param name="contacts">What the shot does besides when it hits.</param>
    public void ShotImmediate(List<AWMBulletInstantContactModifier>? contacts = null)
    {
        if (Used is not { IsOn: true } gun) return;
        SnapRotate();
        gun.InstantContacts = contacts;
        gun.GunAnimator.TriggeredShoot();
        gun.InstantContacts = null;
    }

    public void SnapRotate() => Used?.IWmRotateStrategy.Rotate();

    /// <summary>A copy of the strategies of a vehicle in the squad, else of the one on the field.</summary>
    public WMShootStrategyWrapper? GetCloneShootStrategy(int vehicleID)
    {
        var gun = Array.Find(_gunProcessors, gun => gun?.VehicleID == vehicleID) ?? Used;
        return gun?.AWmShootStrategies?.Clone();
    }

    /// <param name="additionalAttackSpeed">A share of the vehicle's own. The same below 0 takes it back.</param>
    public void IncreaseAttackSpeed(float additionalAttackSpeed)
    {
        _haste += additionalAttackSpeed;
        if (ShooterInfo is { } info) SetFireRate(info);
    }

    /// <summary>Goes over to the vehicle of a slot, which must be the squad's current one.</summary>
    public void UpdateShot(int slot)
    {
        _usedProcessor = slot;
        if (ShooterInfo is not { } info) return;
        info.targets.Clear();
        info.defaultRange = UsualRange;
        LookAround(info);
        _haste = 0;
        SetFireRate(info);
    }

    protected override void OnStarted()
    {
        _signal.Subscribe<LevelStateChangedSignal>(OnLevelState);
        _signal.Subscribe<SwapPlayerSignal>(OnSwap);
        _signal.Subscribe<PlayerReviveSignal>(OnRevive);
        _signal.Subscribe<PlayerNoMoreSignal>(OnNoMore);
        _signal.Subscribe<PlayerRespawnSignal>(RestartShot);
        _signal.Subscribe<PlayerDetectRangeChangedSignal>(OnRangeChanged);
        StartRoutine(FindGuns());
    }

    protected override void OnStep()
    {
        // After a swap the vehicle comes a frame later.
        if (!_enabled || _disarms > 0 || Used is not { IsOn: true } gun) return;
        FollowAttackSpeed();
        gun.UpdateTimeElapsed(GameTime.StepLength);
        if (!_movement.IsMoving) gun.GPUpdate();
    }

    IEnumerator<Wait> FindGuns()
    {
        yield return Wait.PlayedFrames(FramesToSpawn);
        _usedProcessor = _squad.CurrentSlot;
        _knownAttackSpeed = AttackSpeed;
        ShooterInfo = new PlayerShooterInfo(UsualRange, _knownAttackSpeed) { defaultFireRate = UsualAttackSpeed };
        LookAround(ShooterInfo);
        foreach (var slot in _spawner.Cache)
        {
            if (slot.V?.GetBelow<GunProcessor>(withInactive: true) is not { } gun) continue;
            _gunProcessors[slot.I] = gun;
            gun.Init(ShooterInfo);
        }
    }

    /// <summary>Bonuses of the vehicle come and go in the middle of a fight.</summary>
    void FollowAttackSpeed()
    {
        if (AttackSpeed != _knownAttackSpeed && ShooterInfo is { } info) SetFireRate(info);
    }

    void SetFireRate(PlayerShooterInfo info)
    {
        _knownAttackSpeed = AttackSpeed;
        info.defaultFireRate = UsualAttackSpeed;
        info.currentFireRate = _knownAttackSpeed * (1 + _haste);
        Used?.CalculateDeltaTime(info.currentFireRate);
        Used?.CalculateAnimationSpeed(info.currentFireRate);
    }

    void OnLevelState(LevelStateChangedSignal signal)
    {
        _enabled = signal.State is LevelState.Started or LevelState.StartedBossFight;
        if (signal.State is LevelState.Victory or LevelState.Defeat) ShooterInfo?.targets.Clear();
    }

    void OnSwap(SwapPlayerSignal signal) => UpdateShot(signal.To);

    void OnRevive(PlayerReviveSignal signal) => UpdateShot(signal.Slot);

    void OnNoMore() => _enabled = false;

    /// <summary>For all vehicles, until the next signal.</summary>
    void OnRangeChanged(PlayerDetectRangeChangedSignal signal)
    {
        _sight = (signal.isPercent, signal.value);
        if (ShooterInfo is { } info) LookAround(info);
    }

    void LookAround(PlayerShooterInfo info)
    {
        info.currentRange = _sight.IsFactor ? _sight.Value * info.defaultRange : _sight.Value;
        _rangeVisualize?.InitRange(info.currentRange);
    }
}
