using System.Diagnostics;
using System.Globalization;
using Drellix.Desktop.Tools;
using Drellix.Desktop.Windowing;
using Drellix.Engine.Content;
using Raylib_cs;

namespace Drellix.Benchmarks;

/// <summary>
/// From the start of the process to its first picture, to the loading page and to home, for a new and for a known player.
/// Beside them a bare window with one picture, started in turn with the game, so that a busy machine can be told from a slow
/// program.
/// </summary>
static class StartBenchmark
{
    /// <summary>Names this mode when the benchmark starts itself for the bare window.</summary>
    public const string BareWindow = "bare-window";

    const int Runs = 7, LongestRun = 60_000;

    const string LoadingPage = "FakeLoading", Home = "SceneHome";

    readonly record struct Point(double Milliseconds, double LongestFrame);

    public static void Run()
    {
        if (!SharedWindow.IsPossible)
        {
            Console.WriteLine("Start: needs a display; xvfb-run gives one.");
            return;
        }
        SharedWindow.Open();
        string program = FindProgram(), self = Path.ChangeExtension(typeof(StartBenchmark).Assembly.Location, OperatingSystem.IsWindows() ? ".exe" : null);
        var data = Directory.CreateTempSubdirectory("drellix-start");
        var (bare, fresh, used) = (new List<Dictionary<string, Point>>(), new List<Dictionary<string, Point>>(), new List<Dictionary<string, Point>>());
        try
        {
            for (int run = 0; run < Runs; run++)
            {
                bare.Add(Start(self, Milestones.FirstPicture, BareWindow));
                string folder = Path.Combine(data.FullName, run.ToString(CultureInfo.InvariantCulture));
                fresh.Add(Start(program, Home, "--times", "--data", folder));
                used.Add(Start(program, Home, "--times", "--data", folder));
            }
        }
        finally
        {
            data.Delete(true);
        }

        double yardstick = Median(bare, Milestones.FirstPicture, static point => point.Milliseconds);
        Console.WriteLine($"Start of the program, medians of {Runs}");
        Console.WriteLine($"  bare window     {yardstick,7:0} ms");
        Write("new player", fresh);
        Write("known player", used);

        void Write(string player, List<Dictionary<string, Point>> starts)
        {
            double first = Median(starts, Milestones.FirstPicture, static point => point.Milliseconds);
            double page = Median(starts, LoadingPage, static point => point.Milliseconds);
            double home = Median(starts, Home, static point => point.Milliseconds), hitch = Median(starts, Home, static point => point.LongestFrame);
            Console.WriteLine($"  {player,-14}  {first,7:0} ms first picture ({first / yardstick:0.0} bare windows), {page:0} loading page "
                + $"({page / yardstick:0.0}), {home:0} home; longest frame of the page {hitch:0} ms");
        }
    }

    /// <summary>The yardstick: the same runtime and the same window, with nothing in it.</summary>
    public static void OpenBareWindow()
    {
        using var window = new Window("Benchmark", null);
        Raylib.BeginDrawing();
        Raylib.ClearBackground(Color.Black);
        Raylib.EndDrawing();
        Console.WriteLine($"{Milestones.FirstPicture} 0");
    }

    /// <summary>Starts a program and ends it when it has written the last line; gives the time at which each line came.</summary>
    static Dictionary<string, Point> Start(string program, string last, params string[] arguments)
    {
        var points = new Dictionary<string, Point>();
        long start = Stopwatch.GetTimestamp();
        var info = new ProcessStartInfo(program, arguments) { RedirectStandardOutput = true };
        info.Environment["DRELLIX_SKIP_TUTORIAL"] = "1";
        using var process = Process.Start(info)!;
        using var end = new Timer(_ => process.Kill(), null, LongestRun, Timeout.Infinite);
        while (!points.ContainsKey(last) && process.StandardOutput.ReadLine() is { } line)
        {
            if (line.Split(' ') is [var name, var longest])
                points.TryAdd(name, new Point(Stopwatch.GetElapsedTime(start).TotalMilliseconds, double.Parse(longest, CultureInfo.InvariantCulture)));
        }
        process.Kill();
        process.WaitForExit();
        return points.ContainsKey(last) ? points : throw new InvalidOperationException($"{program} ended before \"{last}\".");
    }

    static double Median(List<Dictionary<string, Point>> starts, string name, Func<Point, double> figure) =>
        starts.Select(points => points.TryGetValue(name, out var point) ? figure(point) : 0).Order().ElementAt(starts.Count / 2);

    /// <summary>The game as ./play builds it.</summary>
    static string FindProgram()
    {
        var built = new DirectoryInfo(Path.Combine(ContentFolder.Find(), "..", "src", "Desktop", "bin", "Release"));
        string name = OperatingSystem.IsWindows() ? "Drellix.Desktop.exe" : "Drellix.Desktop";
        return built.EnumerateFiles(name, SearchOption.AllDirectories).MaxBy(static file => file.LastWriteTimeUtc)?.FullName
            ?? throw new FileNotFoundException("Build the game first: ./play does.");
    }
}
