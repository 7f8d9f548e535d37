/*
 * Gives names to the numbers that SupplementItemData stores as a plain int in TypeID. The table
 * rows carry only the number, so changing the value of a member changes what existing rows mean,
 * and a new kind needs a number not yet taken.
 */
namespace Drellix.Game.Definitions.HomeBase;

/// <summary>What the supplements of the base improve.</summary>
public enum SupplementItemType
{
    ProcessingFuelIncrease = 0,
    ProcessingMetalIncrease = 1,
    ProcessingPreciousMetalIncrease = 2,
    PassiveRawResource = 3,
    FacilityRankCapIncrease = 4,
    ConstructionTimeReduce = 5,
    FacilityCapacityIncrease = 6,
    FrenzyUpgrade = 7,
    RepairUpgrade = 8,
    ShieldMatrixUpgrade = 9,
    InvincibleUpgrade = 10,
    ArtilleryUpgrade = 11,
    StaminaUpgrade = 12,
    UnleashedUpgrade = 13,
    LightningUpgrade = 14,
    SquadSizeIncrease = 15,
    FasterIllnessRecovery = 16,
    FasterInjuryRecovery = 17,
    FasterRecovery = 18,
    UnlockStageSweep = 19,
    MaxDailyDeploymentIncrease = 20,
    UnlockDriver = 21,
    MaximumEnergyIncrease = 22,
    DeploymentListExpand = 23,
    BetterDeployment = 24,
}
