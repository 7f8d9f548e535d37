using System.Diagnostics;
using Drellix.Game.App.Scenes;
using Drellix.Game.Battle.Level;
using Drellix.Game.Battle.Squad;
using Drellix.Game.PlayerData;

namespace Drellix.Benchmarks;

/// <summary>
/// From Fight to the helicopter that brings the squad. The world runs as fast as it can, so the fixed waits of the loading page pass in
/// no time and only work is left.
/// </summary>
static class FightBenchmark
{
    const int Battles = 7, Patience = 30;

    public static void Run()
    {
        using var world = ProvingGroundBenchmark.Open(SceneNames.Loading);
        // A new player is led to his first lesson.
        RunUntil(world, () => world.Scenes.Active.Name != SceneNames.Loading);
        GoHome(world);
        double first = Fight(world);
        double[] later = new double[Battles];
        for (int i = 0; i < Battles; i++) later[i] = Fight(world);
        Array.Sort(later);
        Console.WriteLine("From Fight to the helicopter, without the fixed waits");
        Console.WriteLine($"  first battle    {first,7:0} ms   after the first lesson (reach: below 1000 ms)");
        Console.WriteLine($"  later battles   {later[Battles / 2],7:0} ms   (reach: below 1000 ms)");
    }

    /// <summary>Milliseconds; then it goes home.</summary>
    static double Fight(Engine.Scenes.World world)
    {
        var director = world.Project.Resolve<SceneDirector>();
        world.Project.Resolve<GameClientTracker>().SetCurrentLevel(0, LevelDifficulty.Easy);
        long start = Stopwatch.GetTimestamp();
        director.LoadInnerLoadingScene("Level_0");
        RunUntil(world, () => world.Scenes.FindFirst<SquadHelicopter>() is { Object.IsActive: true });
        double time = Stopwatch.GetElapsedTime(start).TotalMilliseconds;
        GoHome(world);
        return time;
    }

    static void GoHome(Engine.Scenes.World world)
    {
        world.Project.Resolve<SceneDirector>().LoadHomeMenuScene();
        RunUntil(world, () => world.Scenes.Active.Name == SceneNames.Home);
        world.Loop.Frames(60);
    }

    static void RunUntil(Engine.Scenes.World world, Func<bool> condition)
    {
        long start = Stopwatch.GetTimestamp();
        while (!condition())
        {
            if (Stopwatch.GetElapsedTime(start).TotalSeconds > Patience) throw new InvalidOperationException("The next scene did not come.");
            world.Loop.Frames(1);
            Thread.Yield();
        }
    }
}
