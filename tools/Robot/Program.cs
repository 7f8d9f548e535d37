/*
 * Turns the command line into battles and their results into an exit code. Main has Sortie take
 * out the options, then the first remaining word picks the mode: a mission, standing tests, boss
 * fights, a road check or campaign levels. Levels, missions and bosses all go through Play, which
 * runs battles on several threads and hands back one array of outcomes per battle, in the order
 * asked for. Each caller pairs these arrays with its own list by position, so that order must
 * hold. The plan supplies the squads and, for levels and missions, the numbers to compare with.
 */
using System.Collections.Concurrent;
using System.Diagnostics;

namespace Drellix.Robot;

/// <summary>
/// Plays campaign levels without a window, with the squad that each is made for, and compares with the plan. It ends with code 1
/// when a level was never won.
/// </summary>
static class Program
{
    /// <summary>
    /// The option names are spelled here and again in Sortie.With, so a change to one needs the
    /// other.
    /// </summary>
    const string Help = """
        Robot LEVELS [RUNS]            such as 0-9 or 4 or 0,9,19; each level is played three times unless told otherwise
        Robot MISSION STAGES [RUNS]    such as Timed 0-9; the others are Defense and Interception
        Robot Bosses [RUNS] [NAME]     all fights by themselves, or those whose scene has the name in it: what hits always or never, and how many
                                       shots there are at a time
        Robot Roads LEVELS             only looks whether one can drive from the landing to the end
        Robot Stand NAME,NAME          fights whose scene has one of the names in it: what half a minute of standing still costs in each phase,
                                       at four places: hits / bars lost / longest time without a hit
        --vehicle N                    this one leads the squad, by its id in the table
        --mod N                        this weapon mod is on the guns, by its id in the table
        --driver none                  nobody drives: a mission that is won like this wins itself
        --mode Normal                  levels only: Easy, Normal or Hard, each with the squad that has the power asked for
        --seeds N                      the runs draw their chances from N on, not from 1 on: other battles on the same ground
        --mend TIMES                   levels only: corrects those that are off in tools/Economy/Corrections.csv and in the tables, and plays
                                       them again, so many times at most, each time with other seeds; then plays all with seeds that none of
                                       this has seen
        """;
    /// <summary>
    /// Help gives this number in words.
    /// </summary>
    const int Runs = 3;

    static int Main(string[] arguments)
    {
        // Battles run on other threads, so the default for new threads is set along with the
        // culture of this one. Numbers are then read and printed with a point wherever the tool
        // runs.
        CultureInfo.DefaultThreadCurrentCulture = CultureInfo.CurrentCulture = CultureInfo.InvariantCulture;
        // Take also shortens the array: options may stand anywhere, and the patterns below see
        // only the words that are left.
        if (Sortie.Take(ref arguments) is not { } sortie) return Fail(Help);
        if (arguments is [var name, .. var rest] && MissionReport.Find(name) is { } mission)
            return sortie.Mode == LevelDifficulty.Easy ? PlayMission(mission, rest, sortie) : Fail(Help);
        if (arguments is ["Stand", var names])
        {
            Stand.Print(names);
            return 0;
        }
        if (arguments is [BossReport.Name, .. var fights]) return PlayBosses(fights, sortie);
        // A list that can't be read falls through to the next line, where "Roads" is no level
        // either, so Help is shown.
        if (arguments is [Roads.Name, var roads] && ReadLevels(roads) is { } all) return FollowRoads(all, sortie);
        if (arguments is not [var text, ..] || ReadLevels(text) is not { Count: > 0 } levels) return Fail(Help);
        int runs = Runs;
        // A count that is no number or is below 1 is refused here, while bosses and missions fall
        // back to a usable one.
        if (arguments.Length > 1 && (!int.TryParse(arguments[1], out runs) || runs < 1)) return Fail(Help);

        using var plan = new LevelPlan();
        // Mend plays only the levels still off in each round, and returns a sortie whose seeds
        // begin after those it used. With --seeds 1000, 3 runs and two rounds it plays 1000-1002
        // and 1003-1005, and the line below plays all levels with 1006-1008.
        if (sortie.Mendings > 0)
            sortie = new Mender(plan, (off, fresh) => PlayLevels(off, runs, plan, fresh)).Mend(levels, runs, sortie);
        return PlayLevels(levels, runs, plan, sortie).TrueForAll(static report => report.IsWon) ? 0 : 1;
    }

    static List<LevelReport> PlayLevels(List<int> levels, int runs, LevelPlan plan, Sortie sortie)
    {
        Console.WriteLine($"{LevelReport.Head}; seeds from {sortie.Seed} on");
        var watch = Stopwatch.StartNew();
        var reports = new List<LevelReport>();
        // Nothing is fought yet: the query runs as the loop below draws from it.
        var played = Play(levels.Select(level => (Level: level, Squad: plan.Squad(level, sortie.Mode))), runs, sortie,
            (battle, seed) => Battle.Play($"Level_{battle.Level}", battle.Squad, seed, sortie, battle.Level));
        foreach (var outcomes in played)
        {
            // The count before adding is the index of the level whose outcomes have just come.
            reports.Add(new LevelReport(levels[reports.Count], plan, outcomes));
            Console.WriteLine(reports[^1]);
        }
        Console.WriteLine(LevelReport.Sum(reports, watch.Elapsed));
        return reports;
    }

    /// <summary>Worlds belong to their threads, so battles are fought side by side. Gives all runs of each, in order.</summary>
    static IEnumerable<Outcome[]> Play<T>(IEnumerable<T> battles, int runs, Sortie sortie, Func<T, int, Outcome> play)
    {
        // Each battle gets the same seeds. Levels 4 and 5 with seed 1 and 2 runs give (4, 1), (4,
        // 2), (5, 1), (5, 2).
        var all = battles.SelectMany(battle => Enumerable.Range(sortie.Seed, runs).Select(seed => (Battle: battle, Seed: seed)));
        // Battles are long and uneven, so a thread takes one at a time rather than a batch, and
        // results are passed on without waiting for the rest. Chunk cuts by position alone:
        // without AsOrdered it would mix runs of different battles, and it throws if runs is below
        // 1.
        return Partitioner.Create(all, EnumerablePartitionerOptions.NoBuffering).AsParallel().AsOrdered()
            .WithDegreeOfParallelism(Environment.ProcessorCount).WithMergeOptions(ParallelMergeOptions.NotBuffered)
            .Select(each => play(each.Battle, each.Seed)).Chunk(runs);
    }

    static int PlayBosses(string[] arguments, Sortie sortie)
    {
        // 0 becomes 1, and a word that is no number gives the default. The name is read only from
        // the second place, so it needs a count before it.
        int runs = arguments.Length > 0 && int.TryParse(arguments[0], out int given) ? Math.Max(1, given) : Runs;
        using var plan = new LevelPlan();
        Console.WriteLine(BossReport.Head);
        bool isFair = true;
        var fights = BossReport.FindFights(arguments.Length > 1 ? arguments[1] : "");
        var played = Play(fights.Select(fight => (fight.Scene, fight.Level, Squad: plan.Squad(fight.Level))), runs, sortie,
            (fight, seed) => Battle.Play(fight.Scene, fight.Squad, seed, sortie, fight.Level, countsAttacks: true));
        foreach (var report in played.Select((outcomes, i) => new BossReport(fights[i].Scene, outcomes)))
        {
            Console.WriteLine(report);
            // One unfair fight settles the exit code, but the loop goes on so that the others are
            // still played and printed.
            isFair &= report.IsFair;
        }
        return isFair ? 0 : 1;
    }

    static int FollowRoads(List<int> levels, Sortie sortie)
    {
        using var plan = new LevelPlan();
        // FindEnd gives null for an open road, so only closed ones leave a line. The array is
        // filled before anything is printed, in the order of the levels.
        string[] closed = [.. levels.AsParallel().AsOrdered().WithDegreeOfParallelism(Environment.ProcessorCount)
            .Select(level => (Level: level, End: Roads.FindEnd(level, plan.Squad(level), sortie)))
            .Where(static road => road.End is not null).Select(static road => $"The road of level {road.Level} ends at {road.End:0}.")];
        Array.ForEach(closed, Console.WriteLine);
        return closed.Length == 0 ? 0 : 1;
    }

    static int PlayMission(string mission, string[] arguments, Sortie sortie)
    {
        if (arguments is not [var text, ..] || ReadLevels(text) is not { Count: > 0 } stages) return Fail(Help);
        int runs = arguments.Length > 1 && int.TryParse(arguments[1], out int given) ? Math.Max(1, given) : Runs;
        using var plan = new LevelPlan();
        Console.WriteLine(MissionReport.Head);
        bool isWon = true;
        // The list ends at the first stage that is not below the limit, and whatever follows is
        // dropped too. This has to come before Play, since report i takes stages[i].
        stages = [.. stages.TakeWhile(static stage => stage < MissionPlan.Stages)];
        // The name comes from MissionReport.Find in its fixed spelling, so "timed 0" still loads
        // LevelTimed_0.
        var played = Play(stages.Select(stage => (Stage: stage, Squad: plan.Squad(MissionPlan.LevelOf(stage)))), runs, sortie,
            (battle, seed) => Battle.Play($"Level{mission}_{battle.Stage}", battle.Squad, seed, sortie));
        foreach (var report in played.Select((outcomes, i) => new MissionReport(mission, stages[i], plan.Missions, outcomes)))
        {
            Console.WriteLine(report);
            isWon &= report.IsWon;
        }
        return isWon ? 0 : 1;
    }

    /// <summary>
    /// Gives back the exit code, so that callers can return it directly.
    /// </summary>
    static int Fail(string text)
    {
        Console.Error.WriteLine(text);
        return 1;
    }

    /// <summary>
    /// Null if any part is unreadable, runs backwards or passes the last level. "0-2,5" gives 0, 1,
    /// 2, 5; a level named twice is played twice.
    /// </summary>
    static List<int>? ReadLevels(string text)
    {
        var levels = new List<int>();
        foreach (string part in text.Split(','))
        {
            string[] ends = part.Split('-');
            // A single number has no dash, so both ends are the same element: "4" becomes 4 to 4.
            if (!int.TryParse(ends[0], out int first) || !int.TryParse(ends[^1], out int last) || last < first || last > Parameters.LastLevel) return null;
            levels.AddRange(Enumerable.Range(first, last - first + 1));
        }
        return levels;
    }
}
