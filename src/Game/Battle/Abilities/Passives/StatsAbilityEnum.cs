namespace Drellix.Game.Battle.Abilities;

/// <summary>Kinds of the numbers that describe an ability.</summary>
public enum StatsAbilityEnum
{
    DPS = 0,
    Duration = 1,
    Quantity = 2,
    Delay = 3,
    Chance = 4,
    Bonus = 5,
    Healing = 6,
    Reduce = 7,
    Cancel = 8,
    Threshold = 9,
    Receive = 10,
    Speed = 11,
}
