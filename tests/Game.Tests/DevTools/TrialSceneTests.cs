using System.Collections.Concurrent;
using System.Xml.Linq;
using Drellix.Game.Tests.PlayerData;

namespace Drellix.Game.Tests.DevTools;

/// <summary>The scenes for developers, in which all that was built can be seen at work.</summary>
public sealed class TrialSceneTests
{
    /// <summary>Seconds of game time for each, and of real time until it must have loaded.</summary>
    const int Watched = 6, Patience = 300;

    static readonly ContentIndex _content = ContentIndex.Read(ContentFolder.Find());
    static readonly ClassRegistry _classes = new(typeof(World).Assembly, typeof(DrellixGame).Assembly);

    /// <summary>Several at once, each in a world of its own; other tests run beside them.</summary>
    [Fact]
    public void Every_trial_scene_runs_without_an_error()
    {
        var faults = new ConcurrentBag<string>();
        var half = new ParallelOptions { MaxDegreeOfParallelism = Math.Max(1, Environment.ProcessorCount / 2) };
        Parallel.ForEach(Scenes(), half, scene =>
        {
            try
            {
                foreach (string error in Watch(scene)) faults.Add($"{scene}: {error}");
            }
            catch (Exception error)
            {
                faults.Add($"{scene}: {error}");
            }
        });
        Assert.True(faults.IsEmpty, string.Join("\n", faults.Order()));
    }

    static string[] Scenes()
    {
        var files = Directory.EnumerateFiles(Path.Combine(ContentFolder.Find(), "dev"), "*.xml", SearchOption.AllDirectories);
        return [.. files.SelectMany(static file => XDocument.Load(file).Root!.DescendantsAndSelf("Scene"))
            .Select(static scene => (string)scene.Attribute("name")!)];
    }

    /// <returns>The errors of its log.</returns>
    static string[] Watch(string scene)
    {
        using var game = new PlayerRun();
        LevelTutorials.Skip(game.Player);
        game.World.UseContent(_content, _classes);
        var load = game.World.Scenes.Load(scene);
        Assert.True(SpinWait.SpinUntil(() => StepUntilLoaded(game.World, load), TimeSpan.FromSeconds(Patience)), "It did not load.");
        game.World.Loop.Frames(Watched * 60);
        string[] errors = [.. game.World.Log.Lines.Where(static line => line.Level == LogLevel.Error).Select(static line => line.Text)];
        game.World.Log.Clear();
        return errors;
    }

    static bool StepUntilLoaded(World world, SceneLoad load)
    {
        world.Loop.Frames(1);
        return load.IsDone;
    }
}
