namespace Drellix.Robot;

/// <summary>How one battle went.</summary>
/// <param name="HasBoss">Where a gate leads to a boss, somebody waits there.</param>
/// <param name="BossSeconds">From the start of its fight; 0 without one.</param>
/// <param name="BossHarm">Bars of one vehicle that this fight cost.</param>
/// <param name="Harm">Bars of one vehicle that the squad lost in all, by what took them.</param>
/// <param name="Spent">Bars that skills burnt besides.</param>
/// <param name="Places">The same, by where on the road.</param>
/// <param name="End">What happened last, where the battle was not won.</param>
/// <param name="Goal">Percent of the works that still stands, or of the caravan that is scrap.</param>
/// <param name="Attacks">What enemies sent out, where that was asked for.</param>
sealed record Outcome(bool IsWon, bool HasBoss, double Minutes, double BossSeconds, double BossHarm, int Kills,
    Dictionary<string, double> Harm, double Spent, Dictionary<int, double> Places, string End, float? Goal, AttackBook? Attacks)
{
    public double HealthLost => Harm.Values.Sum();

    /// <summary>From the landing to the first hit.</summary>
    public double QuietSeconds { get; init; }

    /// <summary>The longest time with nothing in the picture but the road, and where that was.</summary>
    public double EmptySeconds { get; init; }

    public (float From, float To) EmptyPlace { get; init; }

    /// <summary>Share of the time with nobody to fight in the picture.</summary>
    public double Alone { get; init; }

    /// <summary>Picked up on the field.</summary>
    public int Coins { get; init; }
}
