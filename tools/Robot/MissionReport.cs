namespace Drellix.Robot;

/// <summary>The runs of one stage of a mission beside the plan. The squad is that of the campaign level for which the stage is made.</summary>
sealed class MissionReport(string mission, int stage, MissionPlan plan, Outcome[] outcomes)
{
    public const string Head = "stage           won   minutes (plan)   health lost (plan)  kills  goal  alone  coins (a run of that level)  worst harm";

    /// <summary>In the order of their ids.</summary>
    static readonly string[] _missions = ["Defense", "Interception", "Timed"];

    readonly int _id = Array.IndexOf(_missions, mission);

    public bool IsWon => outcomes.Any(outcome => outcome.IsWon);

    /// <summary>Lost battles end early, so they say nothing about the length of a stage.</summary>
    Outcome[] Counted => IsWon ? [.. outcomes.Where(outcome => outcome.IsWon)] : outcomes;

    /// <returns>What its scenes are called after "Level"; null for no mission.</returns>
    public static string? Find(string name) => Array.Find(_missions, mission => mission.Equals(name, StringComparison.OrdinalIgnoreCase));

    public override string ToString()
    {
        var worst = outcomes.SelectMany(outcome => outcome.Harm).GroupBy(harm => harm.Key).OrderByDescending(group => group.Sum(harm => harm.Value)).Take(3);
        string ends = string.Concat(outcomes.Where(outcome => !outcome.IsWon).Select(outcome => outcome.End).Distinct().Select(end => $"; {end}"));
        double minutes = Counted.Average(outcome => outcome.Minutes), health = Counted.Average(outcome => outcome.HealthLost);
        return $"{mission + " " + stage,-14}  {outcomes.Count(outcome => outcome.IsWon)}/{outcomes.Length}"
            + $"  {minutes,7:0.00} ({MissionPlan.Minutes(_id, stage):0.00})  {health,11:0.00} ({plan.HealthLost(_id, stage):0.00})"
            + $"  {Counted.Average(outcome => outcome.Kills),5:0}  {(outcomes.Average(outcome => outcome.Goal) is { } goal ? $"{goal:0}%" : "-"),4}"
            + $"  {Counted.Average(outcome => outcome.Alone),5:0%}"
            + $"  {Counted.Average(outcome => outcome.Coins),5:0} ({Campaign.RunCoins(MissionPlan.LevelOf(stage)):0})"
            + $"  {string.Join(", ", worst.Select(group => group.Key))}{ends}";
    }
}
