using System.Diagnostics;

namespace Drellix.Robot;

/// <summary>
/// Plays campaign levels without a window, with the squad that each is made for, and compares with the plan. It ends with code 1
/// when a level was never won.
/// </summary>
static class Program
{
    const string Help = """
        Robot LEVELS [RUNS]            such as 0-9 or 4 or 0,9,19; each level is played three times unless told otherwise
        Robot MISSION STAGES [RUNS]    such as Timed 0-9; the others are Defense and Interception
        --vehicle N                    this one leads the squad, by its id in the table
        --mode Normal                  levels only: Easy, Normal or Hard, always with the squad that the plan has for Easy
        """;
    const int Runs = 3;

    static int Main(string[] arguments)
    {
        CultureInfo.DefaultThreadCurrentCulture = CultureInfo.CurrentCulture = CultureInfo.InvariantCulture;
        if (Sortie.Take(ref arguments) is not { } sortie) return Fail(Help);
        if (arguments is [var name, .. var rest] && MissionReport.Find(name) is { } mission)
            return sortie.Mode == LevelDifficulty.Easy ? PlayMission(mission, rest, sortie) : Fail(Help);
        if (arguments is not [var text, ..] || ReadLevels(text) is not { Count: > 0 } levels) return Fail(Help);
        int runs = Runs;
        if (arguments.Length > 1 && (!int.TryParse(arguments[1], out runs) || runs < 1)) return Fail(Help);

        var plan = new LevelPlan();
        Console.WriteLine(LevelReport.Head);
        var watch = Stopwatch.StartNew();
        var reports = new List<LevelReport>();
        var side = new ParallelOptions { MaxDegreeOfParallelism = Environment.ProcessorCount };
        foreach (int level in levels)
        {
            // Worlds belong to their threads, so the runs of a level play side by side.
            var outcomes = new Outcome[runs];
            var squad = plan.Squad(level);
            Parallel.For(0, runs, side, run => outcomes[run] = Battle.Play($"Level_{level}", squad, run + 1, sortie, level));
            var report = new LevelReport(level, plan, outcomes);
            reports.Add(report);
            Console.WriteLine(report);
        }
        Console.WriteLine(LevelReport.Sum(reports, watch.Elapsed));
        return reports.TrueForAll(report => report.IsWon) ? 0 : 1;
    }

    static int PlayMission(string mission, string[] arguments, Sortie sortie)
    {
        if (arguments is not [var text, ..] || ReadLevels(text) is not { Count: > 0 } stages) return Fail(Help);
        int runs = arguments.Length > 1 && int.TryParse(arguments[1], out int given) ? Math.Max(1, given) : Runs;
        using var plan = new LevelPlan();
        Console.WriteLine(MissionReport.Head);
        bool isWon = true;
        foreach (int stage in stages.TakeWhile(static stage => stage < MissionPlan.Stages))
        {
            var outcomes = new Outcome[runs];
            var squad = plan.Squad(MissionPlan.LevelOf(stage));
            Parallel.For(0, runs, run => outcomes[run] = Battle.Play($"{mission}_{stage}", squad, run + 1, sortie));
            var report = new MissionReport(mission, stage, plan.Missions, outcomes);
            Console.WriteLine(report);
            isWon &= report.IsWon;
        }
        return isWon ? 0 : 1;
    }

    static int Fail(string text)
    {
        Console.Error.WriteLine(text);
        return 1;
    }

    static List<int>? ReadLevels(string text)
    {
        var levels = new List<int>();
        foreach (string part in text.Split(','))
        {
            string[] ends = part.Split('-');
            if (!int.TryParse(ends[0], out int first) || !int.TryParse(ends[^1], out int last) || last < first || last > Parameters.LastLevel) return null;
            levels.AddRange(Enumerable.Range(first, last - first + 1));
        }
        return levels;
    }
}
