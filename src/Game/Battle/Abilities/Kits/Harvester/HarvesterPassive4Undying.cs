/*
 * Works by two flags: _isUsed spends the passive until a revive in this slot, and _isImmortal
 * marks the time of protection. An observing buff is put on while the passive is unspent.
 * DyingTriggerSignal then sets both flags, adds a clamp to the defend abilities and schedules
 * EndImmortality; until that runs, repairs are answered with extra ones.
 */
using Drellix.Game.Battle.Combat.BuffSystem;

namespace Drellix.Game.Battle.Abilities;

/// <summary>Once in a life a deadly hit does nothing, nor do those that follow for a while. Repairs then count for more.</summary>
public sealed class HarvesterPassive4Undying() : AVehicleActivePassive(VehicleConstants.HARVESTER, 4)
{
    const int OBSERVE_HEALTH_BUFF = 87;

    [Setting("While nothing hurts it.")] SceneObject? _undyingFX;
    [Inject] readonly PlayerCombat _playerCombat;
    [Inject] readonly DrellixPlayer _player;

    HarvesterClampDMG _immortalAbility;
    bool _isUsed, _isImmortal;

    protected override void SubscribeSignals()
    {
        // With a limit of 0 a hit of 500 is clamped to 0. One instance serves the whole battle, so
        // that what is added can be removed.
        _immortalAbility = new HarvesterClampDMG(Slot, BuffEventType.None, 0);
        _signalBus.Subscribe<DyingTriggerSignal>(OnDying);
        _signalBus.Subscribe<HealingPlayerSignal>(OnHealing);
        _signalBus.Subscribe<PlayerReviveSignal>(OnPlayerRevive);
    }

    /// <summary>Each time: the loss of another vehicle has ended all buffs.</summary>
    protected override void OnEnabled()
    {
        base.OnEnabled();
        if (IsActive && !_isUsed) _player.AddBuff(OBSERVE_HEALTH_BUFF, null, _player);
    }

    protected override void ActiveVehicle()
    {
    }

    protected override void DeActiveVehicle()
    {
        _player.EndBuff(OBSERVE_HEALTH_BUFF);
        // Leaving the vehicle cuts the protection short. _isUsed stays set, so coming back does
        // not renew it.
        EndImmortality();
    }

    /// <summary>Other vehicles die as usual.</summary>
    void OnDying()
    {
        if (!IsActive || _isUsed || !IsPassiveAvailable) return;
        // From here on OnEnabled no longer puts the observing buff on.
        _isUsed = _isImmortal = true;
        _playerCombat.PlayerAbility.AddDefendAbility(_immortalAbility);
        _undyingFX?.Show();
        _playerCombat.Later(Wait.Seconds(GetStat(SkillConstants.HARVESTER_PS4_UNDYING)), EndImmortality);
        _player.EndBuff(OBSERVE_HEALTH_BUFF);
    }

    /// <summary>
    /// Also called when the protection never began, so each step here has to bear having nothing to
    /// undo.
    /// </summary>
    void EndImmortality()
    {
        _isImmortal = false;
        _playerCombat.PlayerAbility.RemoveDefendAbility(_immortalAbility);
        _undyingFX?.Hide();
    }

    void OnHealing(HealingPlayerSignal signal)
    {
        if (!_isImmortal || !IsPassiveAvailable) return;
        // A repair of 40 with a stat of 50 adds 20.
        _playerCombat.Healing(signal.healAmount * GetStat(SkillConstants.HARVESTER_PS4_EXTREME_RECOVERY) / 100, 0, isExtra: true, includeFX: false);
    }

    void OnPlayerRevive(PlayerReviveSignal signal)
    {
        // The revive of another vehicle does not renew it.
        if (signal.Slot == Slot) _isUsed = false;
    }
}
