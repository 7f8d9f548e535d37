/*
 * Holds three powers that differ in how they use the base class. The drone and gun powers run on
 * its clock: Begin applies the change once, Finish takes it back, and a repeated grant only
 * extends the time. The repair kit skips the clock and acts within the grant itself, so it has
 * nothing to take back.
 */
using static Drellix.Game.Battle.Combat.BuffSystem.BuffDefinition;

namespace Drellix.Game.Battle.Abilities;

/// <summary>Each drone gets a clone.</summary>
public sealed class DroneUpgradePower : AStatPower
{
    readonly PlayerCloneDroneSignal _playerCloneDroneSignal = new();

    public override void ApplyEffect() => RunFor(_powerTime);

    public override void ApplyUpgradeEffect() => RunFor(_powerTime);

    protected override void Begin() => Clone(true);

    protected override void Finish() => Clone(false);

    /// <summary>
    /// One signal object serves both ends of the run, so listeners must read the flag while it is
    /// being fired.
    /// </summary>
    void Clone(bool isOn)
    {
        _playerCloneDroneSignal.clone = isOn;
        _signalBus.Fire(_playerCloneDroneSignal);
    }
}

/// <summary>The gun fires faster. With the stronger one each kill adds to the damage.</summary>
public sealed class GunUpgradePower : AStatPower
{
    [Inject] readonly DrellixPlayer _player;

    readonly PlayerExecuteSignal _executeSignal = new();
    float _increaseFireRate;
    bool _upgraded;

    PlayerShooter Shooter => _player.Get<PlayerShooter>()!;

    public override void ApplyEffect() => RunFor(_powerTime);

    public override void ApplyUpgradeEffect()
    {
        // Reads _isActive before RunFor sets it: true only if this grant starts the run, while an
        // already upgraded run stays so. A plain grant doesn't clear it; Finish does.
        _upgraded |= !_isActive;
        RunFor(_powerTime);
    }

    protected override void OnEnabled()
    {
        ListenWhileOn<EnemyDieSignal>(OnKill);
        ListenWhileOn<SwapPlayerSignal>(SpeedUp);
    }

    protected override void Begin()
    {
        // A table value of 25 gives 0.25. It is read once per run, so Finish subtracts the same
        // amount that Begin added.
        _increaseFireRate = _staticConfigs.FrenzyIncreaseFireRate / 100f;
        SpeedUp();
    }

    protected override void Finish()
    {
        _upgraded = false;
        Shooter.IncreaseAttackSpeed(-_increaseFireRate);
        _signalBus.Fire(_executeSignal);
    }

    /// <summary>Another vehicle comes with its own rate of fire.</summary>
    void SpeedUp() => Shooter.IncreaseAttackSpeed(_increaseFireRate);

    void OnKill()
    {
        // Kills during a plain run reach this too, but give nothing.
        if (_upgraded) _player.AddBuff(FRENZY_INCREASE_ON_KILL, null, _player);
    }
}

/// <summary>Repairs at once. With the stronger one the rest becomes a shield.</summary>
public sealed class RepairKitPower : AStatPower
{
    [Setting(PlaysOnce = true)] SceneObject? _healEffect;
    [Inject] readonly PlayerCombat _combat;

    public override void ApplyEffect()
    {
        ShowEffect();
        _combat.Healing(0, _staticConfigs.NormalRepairKitHeal, isExtra: false, includeFX: false);
    }

    public override void ApplyUpgradeEffect()
    {
        ShowEffect();
        // Hands the whole amount over; what exceeds the repair is dealt with by the combat
        // component, not here.
        _combat.HealingUpgrade(_staticConfigs.UpgradedRepairKitHeal);
    }

    void ShowEffect()
    {
        if (_healEffect is not null) PoolServices.SpawnEffect(_healEffect, _combat.Transform.Position, GameServices.RotIdentity, _combat.Transform);
    }
}
