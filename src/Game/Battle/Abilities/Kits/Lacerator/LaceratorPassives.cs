namespace Drellix.Game.Battle.Abilities;

/// <summary>How much the saws hurt; from the beginning.</summary>
public sealed class LaceratorPassive0DroneDPS() : APassiveAbility(VehicleConstants.LACERATOR, 0)
{
    [Setting] ChainSawDrone _drone;

    protected override void OnCreated() => _drone.DpsMultiply = GetStat(SkillConstants.LACERATOR_DRONE_DPS) / 100;
}

/// <summary>The saws stay out longer.</summary>
public sealed class LaceratorPassive1BonusTime() : AAlivePassive(VehicleConstants.LACERATOR, 1)
{
    [Setting] LaceratorAbility _laceratorAbility;

    protected override void Buff() => _laceratorAbility.AddTimeAbility(GetStat(SkillConstants.LACERATOR_BONUS_TIME_EXIST));
}

/// <summary>Ramming hurts more, the tougher the vehicle is. It stands on the part that rams.</summary>
public sealed class LaceratorPassive2DamageByHP() : APassiveAbility(VehicleConstants.LACERATOR, 2)
{
    protected override void OnTriggerEnter(Contact contact)
    {
        if (!IsUnlockPassive || contact.Other.TryGetComponent<ICombat>() is not { } combat) return;
        var owner = _squadStats.CurrentTotalStats;
        combat.TakeDamage(new DamageInfo(owner.maxHealth.Value * GetStat(SkillConstants.LACERATOR_DAMGAGE_BY_HP) / 100, 0, owner.damageClass));
    }
}

/// <summary>More saws in the ring.</summary>
public sealed class LaceratorPassive3BonusDrone() : AAlivePassive(VehicleConstants.LACERATOR, 3)
{
    [Setting] LaceratorAbility _laceratorAbility;

    protected override void Buff() => _laceratorAbility.TotalDrones += (int)GetStat(SkillConstants.LACERATOR_BONUS_DRONE);
}

/// <summary>Each cut of a saw gives virtual health.</summary>
public sealed class LaceratorPassive4GetVirtualHP() : APassiveAbility(VehicleConstants.LACERATOR, 4)
{
    [Inject] readonly PlayerCombat _combat;

    protected override void OnTriggerEnter(Contact contact)
    {
        if (!IsUnlockPassive || contact.Other.TryGetComponent<ICombat>() is null) return;
        _combat.HealingVirtualHealth(GetStat(SkillConstants.LACERATOR_GET_VIRTUAL_HP));
    }
}

/// <summary>Takes back, a while after the skill, what is left of that virtual health.</summary>
public sealed class LaceratorPassive4RemoveVirtualHP() : ASkillActivePassive(VehicleConstants.LACERATOR, 4)
{
    [Setting("Seconds from the end of the skill.")] float _timeWaitToRemove = 5;
    [Inject] readonly PlayerCombat _playerCombat;

    float _startVirtualHealAmount;
    int _waiting;

    protected override void Active() => _startVirtualHealAmount = _playerCombat.GetVirtualHealthAtSlot(Slot);

    /// <summary>The squad's object waits, since the vehicle may leave the field meanwhile.</summary>
    protected override void DeActive()
    {
        _waiting++;
        _playerCombat.Later(Wait.Seconds(_timeWaitToRemove), Remove);
    }

    /// <summary>Only the last of several ends counts.</summary>
    void Remove()
    {
        _waiting--;
        if (_waiting == 0) _playerCombat.MinusVirtualHealthFlat(_playerCombat.GetVirtualHealthAtSlot(Slot) - _startVirtualHealAmount, Slot);
    }
}
