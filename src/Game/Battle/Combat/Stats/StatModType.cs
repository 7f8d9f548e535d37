namespace Drellix.Game.Battle.Combat.Stats;

/// <summary>How a modifier changes a stat, in the order of application. Percents are in hundreds.</summary>
public enum StatModType
{
    Flat = 100,
    PercentAdd = 200,
    PercentMult = 300,
}
