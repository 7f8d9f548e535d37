using Drellix.Engine.Content;
using Drellix.Engine.Input;
using Drellix.Game.App.Composition;
using Drellix.Game.Battle.Abilities;
using Drellix.Game.Battle.Level;
using Drellix.Game.Battle.Projectiles;
using Drellix.Game.Battle.Squad;

namespace Drellix.Benchmarks;

/// <summary>The whole proving ground while the squad drives and shoots its way up and down the road: all that a battle has, at once.</summary>
static class ProvingGroundBenchmark
{
    const int WarmUp = 6000, Runs = 1000;

    /// <summary>Where the squad turns, in world units.</summary>
    const float RoadStart = 30, RoadEnd = 140;

    static Key _way = Key.W;

    public static void Run()
    {
        using var world = OpenGround();
        Drive(world, WarmUp);
        // In turn: effects return to their pools in frames, and steps alone would need new ones.
        var figures = Stopwatches.Compare(0, Runs, () => world.Loop.Steps(1), () => Drive(world, 1));
        var (step, frame) = (figures[0], figures[1]);
        var level = LevelManager.Instance;
        Console.WriteLine($"The proving ground: {level.TotalAliveEnemy} units, {level.TotalOnScreenEnemy} in sight, "
            + $"{VlyBulletManager.Instance.Count} shots, {level.TotalDeadEnemy} killed so far");
        Console.WriteLine($"  whole step      {step.Milliseconds,7:0.000} ms  {step.Garbage}   (reach: below 2 ms and 0 bytes)");
        Console.WriteLine($"  whole frame     {frame.Milliseconds,7:0.000} ms  {frame.Garbage}   without drawing (reach: 0 bytes)");
    }

    public static void Drive(Engine.Scenes.World world, int frames)
    {
        for (int i = 0; i < frames; i++)
        {
            Steer(world);
            world.Loop.Frames(1);
        }
    }

    /// <summary>
    /// Up and down the whole road, with stops, since the guns fire only then. Others come for the fallen where nobody looks, so the way
    /// ahead is always full.
    /// </summary>
    static void Steer(Engine.Scenes.World world)
    {
        if (world.Time.Frame % 200 == 0)
        {
            float along = world.Scenes.FindFirst<DrellixPlayer>()!.Transform.Position.Y;
            if (along > RoadEnd) _way = Key.S;
            if (along < RoadStart) _way = Key.W;
            world.Input.PressKey(_way);
        }
        if (world.Time.Frame % 200 == 60) world.Input.ReleaseKey(_way);
    }

    /// <summary>The proving ground with a squad that nothing harms.</summary>
    public static Engine.Scenes.World OpenGround()
    {
        var world = Open("ProvingGround");
        world.Scenes.FindFirst<DrellixPlayer>()!.Object.GetBelow<FullDefensePower>(withInactive: true)!.Hold();
        return world;
    }

    public static Engine.Scenes.World Open(string scene)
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
