/*
 * Raises the shooter's attack speed for a timed run and takes it back at the end, with signals
 * that raise it again after a swap and, in an upgraded run, buff the player for each kill.
 */
using static Drellix.Game.Battle.Combat.BuffSystem.BuffDefinition;

namespace Drellix.Game.Battle.Abilities;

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
        // Must come before RunFor, which sets _isActive. A stronger grant upgrades only a run that
        // it starts itself; during a plain run it just restarts the clock.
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
        // Percent to fraction, so 30 becomes 0.3.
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
        if (_upgraded) _player.AddBuff(FRENZY_INCREASE_ON_KILL, null, _player);
    }
}
