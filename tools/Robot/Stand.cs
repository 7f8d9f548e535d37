/*
 * Plays each fight found for the given names as twelve trials, three boss phases at four places,
 * and prints one row per phase. PhasesOf lists the trials, Measure plays each in its own
 * StillSquad on parallel workers, and Print gathers the ordered results into rows.
 */
namespace Drellix.Robot;

/// <summary>Prints what half a minute of standing still costs, at places of the arena, in each phase of a boss.</summary>
static class Stand
{
    static readonly (string Name, Vector2 At)[] _places =
        [("bottom", new(0, -11)), ("middle", new(0, -3)), ("low left", new(-7, -10)), ("top right", new(7, 11))];

    /// <param name="names">As for <see cref="BossReport.FindFights"/>.</param>
    public static void Print(string names)
    {
        using var plan = new LevelPlan();
        // ToList makes the plan.Squad calls on this thread before the parallel work starts.
        var results = BossReport.FindFights(names)
            .SelectMany(fight => PhasesOf(fight.Scene, fight.Level, plan.Squad(fight.Level))).ToList()
            .AsParallel().AsOrdered().WithDegreeOfParallelism(Environment.ProcessorCount).WithMergeOptions(ParallelMergeOptions.NotBuffered)
            .Select(static each => (each.Scene, each.Place, Result: each.Measure()));
        // Relies on AsOrdered and on place being the inner loop of PhasesOf: results 0 to 3 are
        // phase 0, 4 to 7 phase 1.
        foreach (var phase in results.Chunk(_places.Length))
        {
            var costs = phase.Select(static each => $"{each.Place} {each.Result.Hits}/{each.Result.Harm:0.00}/{each.Result.Quiet:0}s");
            // The boss health shown is that of the first place only, "bottom".
            Console.WriteLine($"{phase[0].Scene.Replace("Field", ""),-16} {phase[0].Result.BossHealth,4:0}%: {string.Join("  ", costs)}");
        }
    }

    static IEnumerable<Trial> PhasesOf(string scene, int level, SquadVehicle[] squad) =>
        from phase in Enumerable.Range(0, 3)
        from place in _places
        select new Trial(scene, level, squad, phase, place.Name, place.At);

    sealed record Trial(string Scene, int Level, SquadVehicle[] Squad, int Phase, string Place, Vector2 At)
    {
        public StillSquad.Cost Measure()
        {
            using var fight = new StillSquad(Scene, Level, Squad);
            fight.Begin();
            fight.HurtBoss(Phase);
            return fight.Wait(At);
        }
    }
}
