using System.Collections.Concurrent;
using System.Diagnostics;
using System.Globalization;

namespace Drellix.Rascal;

/// <summary>Plays the whole game as badly as anybody could, on all cores, and tells which promises of the game that breaks. Ends with code 1 if it does.</summary>
static class Program
{
    const string Help = """
        Rascal --minutes N            plays other careers for so long
        Rascal --seeds A-B            plays these
        Rascal --seed N               plays one, and tells all that happens
        --length N                    steps of a career; 200 unless told otherwise
        --steps 3,7,19                with --seed: only these steps, as the report of a broken promise lists them
        """;

    /// <summary>Seconds between two lines of progress.</summary>
    const int Pause = 30;

    /// <summary>Careers that may be spent on finding out which steps of one are needed.</summary>
    const int MostTries = 40;

    static int Main(string[] arguments)
    {
        CultureInfo.DefaultThreadCurrentCulture = CultureInfo.CurrentCulture = CultureInfo.InvariantCulture;
        if (Options.Read(arguments) is not { } options)
        {
            Console.Error.WriteLine(Help);
            return 1;
        }
        if (options.Seed is { } seed) return Tell(seed, options);
        return Play(options) ? 0 : 1;
    }

    static int Tell(int seed, Options options)
    {
        var story = Story.Tell(seed, options.Steps);
        foreach (var (step, done) in story.Steps.Zip(story.Done)) Console.WriteLine($"{step,5} {done}");
        Console.WriteLine(story.Broken is { } broken ? $"{broken.Promise}: {broken.Text}" : "All promises were kept.");
        return story.Broken is null ? 0 : 1;
    }

    /// <summary>Games belong to their threads, so careers go on side by side.</summary>
    static bool Play(Options options)
    {
        var watch = Stopwatch.StartNew();
        var known = new ConcurrentDictionary<string, int>();
        int careers = 0, steps = 0;
        using var progress = new Timer(_ => Console.WriteLine(Sum()), null, Pause * 1000, Pause * 1000);
        Parallel.ForEach(Partitioner.Create(options.Seeds.TakeWhile(_ => watch.Elapsed < options.Time), EnumerablePartitionerOptions.NoBuffering), seed =>
        {
            var story = Story.Tell(seed, options.Steps);
            Interlocked.Increment(ref careers);
            Interlocked.Add(ref steps, story.Steps.Count);
            if (story.Broken is { } broken && known.AddOrUpdate(broken.Kind, 1, static (_, times) => times + 1) == 1)
                Console.WriteLine(story.Shorten(MostTries));
        });
        foreach (var (kind, times) in known.OrderByDescending(static each => each.Value)) Console.WriteLine($"{times} times {kind}");
        Console.WriteLine(Sum());
        return known.IsEmpty;

        string Sum() => $"{watch.Elapsed.TotalMinutes:0.0} minutes, {careers} careers, {steps} steps, {known.Count} kinds of broken promises";
    }
}
