namespace Drellix.Game.Battle.Combat.Stats;

/// <summary>The stat kinds that bonuses raise; arrays of bonuses have one entry for each.</summary>
public enum BuffType
{
    Health = 0,
    CritRate = 1,
    Attack = 2,
    TypedAttack = 3,
    Def = 4,
    PowerUp = 5,
    CritMult = 6,
    DefPenetration = 7,
    DefPenetrationPower = 8,
    VirtualHPIncreaseOnKill = 9,
    HPRecoveryOnKill = 10,
    CDReduction = 11,
    CDRegenSpeed = 12,
    AtkIncreaseOnKill = 13,
    ClassAttack = 14,
    SkillCharge = 15,
    AttackSpeed = 16,
    MaxHP = 17,
}
