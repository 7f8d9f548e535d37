using System.Globalization;
using Drellix.Desktop.Drawing;
using Drellix.Game.Battle.Abilities;
using Drellix.Game.Battle.Level;
using Drellix.Game.Battle.Squad;
using Raylib_cs;
using Transform = Drellix.Engine.Scenes.Transform;

namespace Drellix.Benchmarks;

/// <summary>
/// What some levels cost from their landing to their gate: pictures of the scene alone, and physics steps among awake enemies. Two builds
/// compare well when they take turns with LP_NUM_THREADS=0 and the least time of each counts. Steps need DOTNET_TieredCompilation=0 as well:
/// on a busy machine the better code may come too late, and a step seems to take twice as long.
/// </summary>
static class LevelBenchmark
{
    const int Places = 8, Runs = 10, Steps = 200;

    static readonly string[] _usual = ["22", "66", "116"];

    /// <param name="arguments">Numbers of levels among others.</param>
    public static void Run(string[] arguments)
    {
        if (!SharedWindow.IsPossible)
        {
            Console.WriteLine("Levels: need a display; xvfb-run gives one.");
            return;
        }
        string[] levels = Array.FindAll(arguments, static argument => int.TryParse(argument, CultureInfo.InvariantCulture, out _));
        foreach (string level in levels.Length > 0 ? levels : _usual) Measure(level);
    }

    static void Measure(string level)
    {
        var window = SharedWindow.Open();
        using var world = ProvingGroundBenchmark.Open($"Level_{level}");
        using var scene = new SceneView(world);
        while (LevelManager.Instance.State != LevelState.Started) world.Loop.Frames(1);

        var follow = world.Scenes.FindFirst<CameraFollow>()!;
        var squad = world.Scenes.FindFirst<DrellixPlayer>()!;
        squad.Object.GetBelow<FullDefensePower>(withInactive: true)!.Hold();
        var (start, landing) = (follow.Transform.Position, squad.Transform.Position);
        float stride = (world.Scenes.FindFirst<LevelGate>()!.Transform.Position.Y - landing.Y) / Places;

        follow.Enabled = false;
        double[] pictures = AtPlaces(follow.Transform, start, Runs, Draw);
        follow.Enabled = true;
        double[] steps = AtPlaces(squad.Transform, landing, Steps, () => world.Loop.Steps(1));
        Console.WriteLine(string.Create(CultureInfo.InvariantCulture,
            $"Level {level,3}: step {steps.Average():0.000} ms ({Listed(steps, "0.000")}), picture {pictures.Average():0.0} ms ({Listed(pictures, "0.0")})"));

        double[] AtPlaces(Transform who, Vector3 from, int runs, Action call)
        {
            var times = new double[Places];
            for (int i = 0; i < Places; i++)
            {
                who.Position = from + Vector3.UnitY * (stride * i);
                world.Loop.Frames(2);
                times[i] = Usual(runs, call);
            }
            return times;
        }

        void Draw()
        {
            Raylib.BeginDrawing();
            scene.Draw(window.Viewport);
            Raylib.EndDrawing();
        }
    }

    static string Listed(double[] times, string format) => string.Join(", ", times.Select(time => time.ToString(format, CultureInfo.InvariantCulture)));

    /// <summary>Of the fastest fifth the slowest, since others who use the machine only ever add to a time.</summary>
    static double Usual(int runs, Action call)
    {
        var times = new double[runs];
        for (int i = 0; i < runs; i++) times[i] = Stopwatches.OnThread(call);
        Array.Sort(times);
        return times[runs / 5];
    }
}
