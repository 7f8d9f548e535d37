namespace Drellix.Robot;

/// <summary>The runs of one level beside the plan.</summary>
sealed class LevelReport(int level, LevelPlan plan, Outcome[] outcomes)
{
    /// <summary>Minutes and health lost may differ from the plan by this share.</summary>
    const double Tolerance = 0.2;

    /// <summary>Seconds. No level opens under fire, and none bores.</summary>
    const double Quiet = 3, Empty = 8;

    public const string Head = "level  won   minutes (plan)  health lost (plan)   kills (plan)  worst harm; hundredths of a bar from each place on";

    public int Level => level;

    readonly int _wins = outcomes.Count(outcome => outcome.IsWon);

    /// <summary>Lost battles end early, so they say nothing about the length of a level.</summary>
    readonly Outcome[] _counted = outcomes.Any(outcome => outcome.IsWon) ? [.. outcomes.Where(outcome => outcome.IsWon)] : outcomes;

    /// <summary>As far as it can be: some bosses are still to be built.</summary>
    public bool IsWon => _wins > 0 || !HasBoss;

    bool HasBoss => outcomes.All(outcome => outcome.HasBoss);

    public double Minutes => _counted.Average(outcome => outcome.Minutes);

    public double HealthLost => _counted.Average(outcome => outcome.HealthLost);

    public double BossSeconds => _counted.Average(outcome => outcome.BossSeconds);

    /// <summary>Standard error of the mean: with other seeds it comes out within twice of this nearly always.</summary>
    double HealthDoubt
    {
        get
        {
            double mean = HealthLost;
            return Math.Sqrt(_counted.Sum(outcome => Math.Pow(outcome.HealthLost - mean, 2)) / Math.Max(1, _counted.Length - 1) / _counted.Length);
        }
    }

    /// <summary>Share of the battles.</summary>
    public double Lost => 1 - (double)_wins / Runs;

    /// <summary>How far the level is from the plan, as a share of it. A lost battle counts too.</summary>
    public double Miss => Math.Max(Math.Abs(Minutes / plan.Minutes(level) - 1), Math.Abs(HealthLost / plan.HealthLost(level) - 1)) + Lost;

    public bool IsAsPlanned => _wins * 3 >= Runs * 2 && IsNear(Minutes, plan.Minutes(level)) && IsNear(HealthLost, plan.HealthLost(level));

    public static string Sum(List<LevelReport> reports, TimeSpan time)
    {
        int runs = reports.Sum(report => report.Runs), wins = reports.Sum(report => report._wins);
        return $"{wins} of {runs} battles won, {reports.Count(report => report.IsAsPlanned)} of {reports.Count} levels as planned, in {time.TotalSeconds:0} s";
    }

    int Runs => outcomes.Length;

    public override string ToString() =>
        $"{level,5}  {_wins}/{Runs}  {Minutes,7:0.0} ({plan.Minutes(level):0.0})  {HealthLost,6:0.00} ±{HealthDoubt:0.00} ({plan.HealthLost(level):0.00})"
            + $"  {_counted.Average(outcome => outcome.Kills),5:0} ({plan.Kills(level)})  {Worst()}{Road()}{Skill()}{Boss()}{Feel()}{Ends()}";

    static bool IsNear(double value, double planned) => Math.Abs(value - planned) <= planned * Tolerance;

    /// <summary>The three largest with their shares of all harm.</summary>
    string Worst()
    {
        double all = outcomes.Sum(outcome => outcome.HealthLost);
        var largest = Sum(outcomes.SelectMany(outcome => outcome.Harm)).OrderByDescending(each => each.Bars);
        return string.Join(", ", largest.Take(3).Select(each => $"{each.Key} {each.Bars / all:0%}"));
    }

    /// <summary>Hundredths of a bar on each stretch of the road that costs one or more.</summary>
    string Road()
    {
        var stretches = Sum(outcomes.SelectMany(outcome => outcome.Places)).OrderBy(each => each.Key).Select(each => (each.Key, Cost: 100 * each.Bars / Runs));
        return "; from " + string.Join(", ", stretches.Where(each => each.Cost >= 1).Select(each => $"{each.Key}: {each.Cost:0}"));
    }

    static IEnumerable<(TKey Key, double Bars)> Sum<TKey>(IEnumerable<KeyValuePair<TKey, double>> harm) =>
        harm.GroupBy(pair => pair.Key).Select(group => (group.Key, group.Sum(pair => pair.Value)));

    string Skill() => _counted.Average(outcome => outcome.Spent) is > 0.01 and var spent ? $"; its skill burnt {spent:0.00} besides" : "";

    string Boss() => HasBoss && Campaign.IsBoss(level) ? $"; boss {_counted.Average(outcome => outcome.BossSeconds):0} s ({plan.BossSeconds(level):0})" : "";

    /// <summary>Only what a player would complain about.</summary>
    string Feel()
    {
        double quiet = outcomes.Min(outcome => outcome.QuietSeconds);
        var dullest = outcomes.MaxBy(outcome => outcome.EmptySeconds)!;
        return (quiet < Quiet ? $"; hit after {quiet:0.0} s" : "")
            + (dullest.EmptySeconds > Empty ? $"; {dullest.EmptySeconds:0} s of empty road from {dullest.EmptyPlace.From:0} to {dullest.EmptyPlace.To:0}" : "");
    }

    string Ends() => string.Concat(outcomes.Where(outcome => !outcome.IsWon).Select(outcome => outcome.End).Distinct().Select(end => $"; {end}"));
}
