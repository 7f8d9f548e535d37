namespace Drellix.Game.Battle.Combat.Stats;

/// <summary>The perk kinds of drones, attachments and rolled options; arrays of perks have one entry for each.</summary>
public enum PerkStatType
{
    DMGInit = 0,
    HPPercent = 1,
    DefPercent = 2,
    DMGIncreaseOnKillPercent = 3,
    DefFlat = 4,
    HPRecoveryOnKillPercent = 5,
    VirtualHPIncreaseOnKillPercent = 6,
    AbilityCDReductionPercent = 7,
    AbilityCDReductionOnKillFlat = 8,
    PowerUpDropRatePercent = 9,
    CritHitMultiPercent = 10,
    StatusResistancePercent = 11,
    DefPenetrationPercent = 12,
    DefPenetrationPowerPercent = 13,
    DMGPercent = 14,
    CritRatePercent = 15,
}
