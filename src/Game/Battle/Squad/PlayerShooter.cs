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
    float _range;
    bool _enabled;

    /// <summary>Of the vehicle, as the rate of fire contains it.</summary>
    float _knownAttackSpeed;

    public PlayerShooterInfo? ShooterInfo { get; private set; }

    public Transform? GetMainTarget => ShooterInfo is { HasTarget: true } info ? info.GetFirstTarget() : null;

    public bool IsSpawnedProcessor => Used is not null;

    GunProcessor? Used => _gunProcessors[_usedProcessor];

    float AttackSpeed => _squad.CurrentTotalStats.attackSpeed.Value;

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
        if (Used is not { } gun) return;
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
        if (ShooterInfo is { } info) SetFireRate(info, info.currentFireRate + AttackSpeed * additionalAttackSpeed);
    }

    /// <summary>Goes over to the vehicle of a slot, which must be the squad's current one.</summary>
    public void UpdateShot(int slot)
    {
        _usedProcessor = slot;
        UpdateRange();
        if (ShooterInfo is not { } info) return;
        info.targets.Clear();
        info.ChangeRange(_range);
        _knownAttackSpeed = AttackSpeed;
        SetFireRate(info, _knownAttackSpeed);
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
        if (!_enabled || _disarms > 0 || Used is not { } gun) return;
        FollowAttackSpeed();
        gun.UpdateTimeElapsed(GameTime.StepLength);
        if (!_movement.IsMoving) gun.GPUpdate();
    }

    IEnumerator<Wait> FindGuns()
    {
        yield return Wait.Frames(FramesToSpawn);
        _usedProcessor = _squad.CurrentSlot;
        UpdateRange();
        _knownAttackSpeed = AttackSpeed;
        ShooterInfo = new PlayerShooterInfo(_range, _knownAttackSpeed);
        foreach (var slot in _spawner.Cache)
        {
            if (slot.V?.GetBelow<GunProcessor>(withInactive: true) is not { } gun) continue;
            _gunProcessors[slot.I] = gun;
            gun.Init(ShooterInfo);
        }
    }

    void UpdateRange()
    {
        _range = _vehicleBlueprint[_squad.GetCurrentVehicleId()].ShootingRange + HalfCarSize;
        _rangeVisualize?.InitRange(_range);
    }

    /// <summary>Bonuses of the vehicle come and go in the middle of a fight.</summary>
    void FollowAttackSpeed()
    {
        float speed = AttackSpeed;
        if (speed == _knownAttackSpeed || ShooterInfo is not { } info) return;
        SetFireRate(info, info.currentFireRate + speed - _knownAttackSpeed);
        _knownAttackSpeed = speed;
    }

    void SetFireRate(PlayerShooterInfo info, float fireRate)
    {
        info.currentFireRate = fireRate;
        Used?.CalculateDeltaTime(fireRate);
        Used?.CalculateAnimationSpeed(fireRate);
    }

    void OnLevelState(LevelStateChangedSignal signal)
    {
        _enabled = signal.State is LevelState.Started or LevelState.StartedBossFight;
        if (signal.State is LevelState.Victory or LevelState.Defeat) ShooterInfo?.targets.Clear();
    }

    void OnSwap(SwapPlayerSignal signal) => UpdateShot(signal.To);

    void OnRevive(PlayerReviveSignal signal) => UpdateShot(signal.Slot);

    void OnNoMore() => _enabled = false;

    /// <summary>Until the next vehicle takes over.</summary>
    void OnRangeChanged(PlayerDetectRangeChangedSignal signal)
    {
        if (ShooterInfo is not { defaultRange: > 0 } info) return;
        info.currentRange = signal.isPercent ? signal.value * info.defaultRange : signal.value;
        _rangeVisualize?.InitRange(info.currentRange);
    }
}
