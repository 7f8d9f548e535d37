namespace Drellix.Robot;

/// <summary>The runs of one stage of a mission. It is made for a campaign level, whose squad plays it.</summary>
sealed class MissionReport(string mission, int stage, Outcome[] outcomes)
{
    /// <summary>Campaign levels from one stage to the next, and before the first.</summary>
    const int Step = 15, First = 10;

    public const string Head = "stage           won   minutes  health lost  kills  worst harm";

    static readonly string[] _missions = ["Defense", "Interception", "Timed"];

    public bool IsWon => outcomes.Any(outcome => outcome.IsWon);

    /// <returns>How its scenes begin; null for no mission.</returns>
    public static string? Find(string name) => Array.Find(_missions, mission => mission.Equals(name, StringComparison.OrdinalIgnoreCase));

    public static int LevelOf(int stage) => Step * stage + First;

    public override string ToString()
    {
        var worst = outcomes.SelectMany(outcome => outcome.Harm).GroupBy(harm => harm.Key).OrderByDescending(group => group.Sum(harm => harm.Value)).Take(3);
        string ends = string.Concat(outcomes.Where(outcome => !outcome.IsWon).Select(outcome => outcome.End).Distinct().Select(end => $"; {end}"));
        int wins = outcomes.Count(outcome => outcome.IsWon);
        return $"{mission + " " + stage,-14}  {wins}/{outcomes.Length}  {outcomes.Average(outcome => outcome.Minutes),7:0.00}"
            + $"  {outcomes.Average(outcome => outcome.HealthLost),11:0.00}  {outcomes.Average(outcome => outcome.Kills),5:0}"
            + $"  {string.Join(", ", worst.Select(group => group.Key))}{ends}";
    }
}
