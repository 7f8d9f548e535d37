using System.Collections.Concurrent;
using System.Diagnostics;
using System.Globalization;
using Drellix.Rascal.Orders;

namespace Drellix.Rascal;

/// <summary>
/// Plays the whole game as badly as anybody could, on all cores, and tells which promises of the game that breaks. Ends with code 1 if it
/// does.
/// </summary>
static class Program
{
    const string Help = """
        Rascal --minutes N            plays other careers for so long
        Rascal --seeds A-B            plays these
        Rascal --seed N               plays one, and tells all that happens
        --length N                    steps of a career; 200 unless told otherwise
        --steps LIST                  with --seed: only these steps, such as 3,7,19 or 0-60
        --shorten N                   with --seed: finds out in N more careers which steps it takes to break the promise
        Rascal --orders N             looks at all orders of up to N events on two devices of one player, for --minutes M at most
        Rascal --order "A.Pay+3 B.Start"  tells one of them: with the next event 3 frames later, else when all is quiet
        """;

    /// <summary>The folder of this system that is on no disk.</summary>
    const string Memory = "/dev/shm";

    /// <summary>Seconds between two lines of progress.</summary>
    const int Pause = 30;

    static int Main(string[] arguments)
    {
        CultureInfo.DefaultThreadCurrentCulture = CultureInfo.CurrentCulture = CultureInfo.InvariantCulture;
        if (Options.Read(arguments) is not { } options)
        {
            Console.Error.WriteLine(Help);
            return 1;
        }
        // Games save all the time. In memory that takes no time.
        if (Directory.Exists(Memory)) Environment.SetEnvironmentVariable("TMPDIR", Memory);
        // Whoever has a server can link his account.
        Environment.SetEnvironmentVariable("DRELLIX_TRIAL_ACCOUNT", "rascal");
        bool isWell = options switch
        {
            { Seed: { } seed } => Tell(seed, options),
            { Order: { } order } => Search.Tell(order),
            { Length: { } length } => Search.Run(length, options.Time),
            _ => Play(options),
        };
        return isWell ? 0 : 1;
    }

    static bool Tell(int seed, Options options)
    {
        var story = Story.Tell(seed, options.Steps);
        foreach (var (step, done) in story.Steps.Zip(story.Done)) Console.WriteLine($"{step,5} {done}");
        Console.WriteLine(story.Broken is { } broken ? $"{broken.Promise}: {broken.Text}" : "All promises were kept.");
        if (story.Broken is not null && options.Tries > 0) Console.WriteLine(story.Shorten(options.Tries));
        return story.Broken is null;
    }

    /// <summary>Games belong to their threads, so careers go on side by side.</summary>
    static bool Play(Options options)
    {
        var watch = Stopwatch.StartNew();
        var known = new ConcurrentDictionary<string, int>();
        int careers = 0, steps = 0;
        using var progress = new Timer(_ => Console.WriteLine(Sum()), null, Pause * 1000, Pause * 1000);
        using var seeds = options.Seeds.TakeWhile(_ => watch.Elapsed < options.Time).GetEnumerator();
        var players = new Thread[Environment.ProcessorCount];
        for (int i = 0; i < players.Length; i++) (players[i] = new Thread(PlayOn)).Start();
        foreach (var player in players) player.Join();
        foreach (var (kind, times) in known.OrderByDescending(static each => each.Value)) Console.WriteLine($"{times} times {kind}");
        Console.WriteLine($"Seldom seen: {string.Join(", ", Sights.FindRare(steps / 1000))}");
        Console.WriteLine(Sum());
        return known.IsEmpty;

        // No worker of the pool: the games need those, and wait for them.
        void PlayOn()
        {
            while (Next() is { } seed)
            {
                var story = Story.Tell(seed, options.Steps);
                Interlocked.Increment(ref careers);
                Interlocked.Add(ref steps, story.Steps.Count);
                if (story.Broken is { } broken && known.AddOrUpdate(broken.Kind, 1, static (_, times) => times + 1) == 1) Console.WriteLine(story);
            }
        }

        int? Next()
        {
            lock (seeds) return seeds.MoveNext() ? seeds.Current : null;
        }

        string Sum() => $"{watch.Elapsed.TotalMinutes:0.0} minutes, {careers} careers, {steps} steps, {known.Count} kinds of broken promises";
    }
}
