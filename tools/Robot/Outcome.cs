namespace Drellix.Robot;

/// <summary>How one battle went.</summary>
/// <param name="Harm">Bars of one vehicle that the squad lost, by what took them.</param>
/// <param name="End">What happened last, where the battle was not won.</param>
sealed record Outcome(bool IsWon, double Minutes, int Kills, Dictionary<string, double> Harm, string End)
{
    public double HealthLost => Harm.Values.Sum();
}
