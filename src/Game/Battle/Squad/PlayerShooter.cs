namespace Drellix.Game.Battle.Squad;

/// <summary>Lets the gun of the vehicle on the field aim, and fire while the squad stands.</summary>
[Coming, Partner]
public sealed class PlayerShooter : Component
{
    /// <summary>World units that a vehicle reaches beyond the range of its table.</summary>
    const float HalfCarSize = 0.6f;

    /// <summary>Until then the squad has its vehicles.</summary>
    const int FramesToSpawn = 5;

    [Setting] PlayerMovement _movement;
    [Setting] Spawner _spawner;
    [Inject] readonly SignalBus _signal;
    [Inject] readonly SquadStats _squad;
    [Inject] readonly PlayerVehicleBlueprint _vehicleBlueprint;

    /// <summary>By squad slot.</summary>
    readonly GunProcessor?[] _gunProcessors = new GunProcessor?[3];

    int _usedProcessor;
    bool _enabled;

    public PlayerShooterInfo? ShooterInfo { get; private set; }

    public Transform? GetMainTarget => ShooterInfo is { HasTarget: true } info ? info.GetFirstTarget() : null;

    GunProcessor? Used => _gunProcessors[_usedProcessor];

    float Range => _vehicleBlueprint[_squad.GetCurrentVehicleId()].ShootingRange + HalfCarSize;

    public void StopShot()
    {
        _enabled = false;
        ShooterInfo?.targets.Clear();
    }

    public void RestartShot() => _enabled = true;

    /// <summary>Goes over to the vehicle of a slot, which must be the squad's current one.</summary>
    public void UpdateShot(int slot)
    {
        _usedProcessor = slot;
        if (ShooterInfo is not { } info) return;
        info.targets.Clear();
        info.ChangeRange(Range);
        info.currentFireRate = _squad.CurrentTotalStats.attackSpeed.Value;
        Used?.CalculateDeltaTime(info.currentFireRate);
        Used?.CalculateAnimationSpeed(info.currentFireRate);
    }

    protected override void OnStarted()
    {
        _signal.Subscribe<LevelStateChangedSignal>(OnLevelState);
        _signal.Subscribe<SwapPlayerSignal>(OnSwap);
        _signal.Subscribe<PlayerReviveSignal>(OnRevive);
        _signal.Subscribe<PlayerNoMoreSignal>(StopShot);
        _signal.Subscribe<PlayerRespawnSignal>(RestartShot);
        StartRoutine(FindGuns());
    }

    protected override void OnStep()
    {
        if (!_enabled || Used is not { } gun) return;
        gun.UpdateTimeElapsed(GameTime.StepLength);
        if (!_movement.IsMoving) gun.GPUpdate();
    }

    IEnumerator<Wait> FindGuns()
    {
        yield return Wait.Frames(FramesToSpawn);
        _usedProcessor = _squad.CurrentSlot;
        ShooterInfo = new PlayerShooterInfo(Range, _squad.CurrentTotalStats.attackSpeed.Value);
        foreach (var slot in _spawner.Cache)
        {
            if (slot.V?.GetBelow<GunProcessor>(withInactive: true) is not { } gun) continue;
            _gunProcessors[slot.I] = gun;
            gun.Init(ShooterInfo);
        }
    }

    void OnLevelState(LevelStateChangedSignal signal)
    {
        if (signal.State is LevelState.Started or LevelState.StartedBossFight) RestartShot();
        else StopShot();
    }

    void OnSwap(SwapPlayerSignal signal) => UpdateShot(signal.To);

    void OnRevive(PlayerReviveSignal signal) => UpdateShot(signal.Slot);
}
