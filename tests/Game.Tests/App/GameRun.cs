using System.Diagnostics;

namespace Drellix.Game.Tests.App;

/// <summary>The game without a window: its project container, a folder of its own for saved things, and content from files or from the test.</summary>
sealed class GameRun : IDisposable
{
    /// <summary>Seconds of real time that anything may take, also on a machine with ten times as much to do; loads run on workers.</summary>
    const int Patience = 300;

    public GameRun(string? xml = null)
    {
        World = new World();
        var classes = new ClassRegistry(typeof(World).Assembly, typeof(DrellixGame).Assembly, typeof(GameRun).Assembly);
        World.UseContent(xml is null ? ContentIndex.Read(ContentFolder.Find()) : ContentIndex.Of([("test.xml", $"<Content>{xml}</Content>")]), classes);
        World.ProjectInstaller = new ProjectInstaller();
    }

    public World World { get; }

    public SignalBus Signals => World.Project.Signals;

    public string Errors => string.Join("\n", World.Log.Lines.Where(line => line.Level == LogLevel.Error).Select(line => line.Text));

    public T Get<T>() where T : class => World.Project.Resolve<T>();

    /// <summary>Opens a scene as the program does.</summary>
    public void Open(string scene)
    {
        var load = World.Scenes.Load(scene);
        RunUntil(() => load.IsDone);
    }

    /// <summary>Opens a scene that reads the tables, and waits for all of them.</summary>
    public void LoadTables()
    {
        Open("PlayerPanel");
        bool isLoaded = false;
        Signals.Subscribe<LoadBlueprintDataSucceededSignal>(() => isLoaded = true);
        RunUntil(() => isLoaded);
    }

    /// <summary>Gives the seconds of game time that passed.</summary>
    public float RunUntil(Func<bool> condition)
    {
        float start = World.Time.RealNow;
        for (var watch = Stopwatch.StartNew(); !condition(); World.Loop.Frames(1))
        {
            if (watch.Elapsed.TotalSeconds > Patience) Assert.Fail($"It did not happen.\n{Errors}");
            Thread.Sleep(1);
        }
        return World.Time.RealNow - start;
    }

    /// <summary>Until everything knows of the new day: when the clock is set meanwhile, it counts its next second from there.</summary>
    public void SkipDays(int days)
    {
        Get<TimeUpdater>().Skip(TimeSpan.FromDays(days));
        World.Loop.Frames(130);
    }

    public T WaitFor<T>(Task<T> task)
    {
        RunUntil(() => task.IsCompleted);
        return task.GetAwaiter().GetResult();
    }

    public void Dispose() => World.Dispose();
}
