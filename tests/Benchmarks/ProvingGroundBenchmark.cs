using Drellix.Engine.Content;
using Drellix.Engine.Input;
using Drellix.Game.App.Composition;
using Drellix.Game.DevTools.ProvingGround;

namespace Drellix.Benchmarks;

/// <summary>The whole proving ground while its vehicle drives up the road: all hooks, agents, shots and contacts.</summary>
static class ProvingGroundBenchmark
{
    const int WarmUp = 6000, Runs = 1000;

    public static void Run()
    {
        using var world = Open();
        Drive(world, WarmUp);
        int units = TrialCrowd.Instance.Units.Count, shots = TrialGun.Shots(world).Transform.Children.Count(static shot => shot.Object.IsActive);
        var frame = Stopwatches.Compare(0, Runs, () => Drive(world, 1))[0];
        var step = Stopwatches.Compare(0, Runs, () => world.Loop.Steps(1))[0];
        Console.WriteLine($"The proving ground: {units} units, {shots} shots");
        Console.WriteLine($"  whole step      {step.Milliseconds,7:0.000} ms  {step.Bytes,9:0} bytes   (reach: below 4 ms and 0 bytes)");
        Console.WriteLine($"  whole frame     {frame.Milliseconds,7:0.000} ms  {frame.Bytes,9:0} bytes   without drawing (reach: 0 bytes)");
    }

    public static void Drive(Engine.Scenes.World world, int frames)
    {
        for (int i = 0; i < frames; i++)
        {
            Steer(world);
            world.Loop.Frames(1);
        }
    }

    /// <summary>Up and down the first part of the road.</summary>
    static void Steer(Engine.Scenes.World world)
    {
        if (world.Time.Frame % 600 != 0) return;
        bool isUp = world.Time.Frame % 1200 == 0;
        world.Input.ReleaseKey(isUp ? Key.S : Key.W);
        world.Input.PressKey(isUp ? Key.W : Key.S);
    }

    public static Engine.Scenes.World Open(string scene = "ProvingGround")
    {
        var world = new Engine.Scenes.World { Random = new RandomSource(1) };
        world.Log.Written += static line => Console.Error.WriteLine(line.Text);
        world.UseContent(ContentIndex.Read(ContentFolder.Find()), new ClassRegistry(typeof(Engine.Scenes.World).Assembly, typeof(DrellixGame).Assembly));
        new DrellixGame().Prepare(world);
        var load = world.Scenes.Load(scene);
        while (!load.IsDone)
        {
            world.Loop.Frames(1);
            Thread.Sleep(1);
        }
        return world;
    }
}
