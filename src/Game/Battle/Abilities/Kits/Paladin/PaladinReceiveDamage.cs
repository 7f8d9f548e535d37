using Drellix.Game.Battle.Combat.BuffSystem;
using Drellix.Game.Battle.Combat.BuffSystem.Effects;

namespace Drellix.Game.Battle.Abilities;

/// <summary>While the Paladin waits in reserve and is well, it takes a share of the hits on a vehicle that is not. It never dies of them.</summary>
public sealed class PaladinReceiveDamage : ABuffEffect
{
    /// <summary>Share of its own health that the Paladin needs.</summary>
    const float NeededHealth = 0.5f;

    readonly SquadStats _squad;
    readonly PlayerCombat _playerCombat;
    readonly SignalBus _signalBus;
    readonly BuffHUDSender _buffHUDSender;
    readonly PlayerHealthChangeSignal _healthChangedSignal = new();

    /// <summary>By the slot that gets help; made when it is first needed.</summary>
    readonly PaladinPassive3Defend?[] _defences = new PaladinPassive3Defend?[3];
    readonly int _slot;
    readonly TotalStats? _paladinStats;

    /// <summary>Percent of its health at which another vehicle needs help, and of the damage that the Paladin then takes.</summary>
    readonly float _checkHealth, _receiveDamage;

    public PaladinReceiveDamage(BuffEffectRecord record, BuffCast cast, PlayerCombat playerCombat, PlayerSkillBlueprint skills,
        IndexDriver driver, SquadStats squad, SignalBus signalBus)
        : base(record, cast)
    {
        (_playerCombat, _squad, _signalBus) = (playerCombat, squad, signalBus);
        _buffHUDSender = new BuffHUDSender(signalBus, BuffHUDType.PaladinPassive3);
        _slot = driver.TryGetSlotByVehicleMapID(VehicleConstants.PALADIN);
        _paladinStats = squad.GetTotalStatsAtSlot(_slot);
        _checkHealth = skills.GetStat(VehicleConstants.PALADIN, 3, SkillConstants.PALADIN_PS3_CHECK_HEAL, driver);
        _receiveDamage = skills.GetStat(VehicleConstants.PALADIN, 3, SkillConstants.PALADIN_PS3_RECEIVE_DMG, driver);
    }

    protected override void OnTrigger()
    {
        if (!CanHelp())
        {
            HideIcon();
            return;
        }
        int slot = _squad.CurrentSlot;
        var defence = _defences[slot] ??= new PaladinPassive3Defend(slot, BuffEventType.OnBeAttacked, _receiveDamage);
        _playerCombat.PlayerAbility.AddDefendAbility(defence);
        TakeShare(_paladinStats!);
        _buffHUDSender.FireActiveBuffSignal();
        _buffHUDSender.FireCountDownSignal(1, 1);
    }

    protected override void OnEnd() => HideIcon();

    void HideIcon() => _buffHUDSender.FireCountDownSignal(-1, 1);

    bool CanHelp() => _paladinStats is not null && _slot != _squad.CurrentSlot
        && GameServices.GetHealthPercent(_paladinStats) >= NeededHealth
        && GameServices.GetHealthPercent(_squad.CurrentTotalStats) <= _checkHealth / 100;

    void TakeShare(TotalStats paladin)
    {
        _playerCombat.CalculateDamageBaseOnPlayerDefend(_slot, _playerCombat.DamageTakenInfo.DamageIncome * _receiveDamage / 100, out float damage);
        damage = MathF.Max(0, damage * GameServices.CalculateDefRate(paladin.damageReduction.Value, paladin.defense.Value));
        _playerCombat.ApplyDefendOnPlayer(_slot, damage, out damage, out _, KilledBy.Other);
        if (damage <= 0) return;
        float max = paladin.maxHealth.Value;
        paladin.health = damage >= paladin.health ? 1 : Math.Clamp(paladin.health - damage, 0, max);
        _healthChangedSignal.Change(_slot, paladin.health, max);
        _signalBus.Fire(_healthChangedSignal);
    }
}
