using Drellix.Engine.Tests;
using Drellix.Game.Tests.Definitions;

namespace Drellix.Game.Tests.PlayerData;

/// <summary>
/// A run of the game with its own tables and a player, up to where the tables have loaded. The test sets the clock, names
/// the draws, and sees what leaves for the server.
/// </summary>
sealed class PlayerRun : IRecordMirror, IDisposable
{
    static readonly Lazy<IGenericBlueprint[]> _tables = new(ReadTables);

    readonly ScriptedClock _clock = new();

    /// <param name="folder">Of an earlier run, to go on from there.</param>
    /// <param name="before">Changes the record before the tables have loaded.</param>
    /// <param name="own">A table to use in place of the game's.</param>
    public PlayerRun(string? folder = null, DateTime? now = null, Action<UserRecord>? before = null, IGenericBlueprint? own = null)
    {
        var tables = _tables.Value;
        World = new World();
        if (folder is not null) World.Folder = new PlayerFolder(folder);
        _clock.Now = now ?? new DateTime(2026, 12, 23, 12, 0, 0, DateTimeKind.Utc);
        World.Random = Chance;
        if (own is not null) World.Project.BindInstance((object)own);
        foreach (var table in tables) World.Project.BindInstance((object)table);
        World.Project.BindInstance(new SDataSet(Tables.FindFolder()) { IsInUse = true });
        World.Project.BindInstance<IRecordMirror>(this);
        World.Project.BindInstance<TimeProvider>(_clock);
        World.Project.Install(new ProjectInstaller());
        World.Project.MakeAtStart();
        World.Project.Start();
        Player = World.Project.Resolve<UserRecordManager>();
        Record = World.Project.Resolve<UserRecord>();
        before?.Invoke(Record);
        LoadTables();
        Sent.Clear();
    }

    public World World { get; }

    public ScriptedRandom Chance { get; } = new();

    public UserRecordManager Player { get; }

    public UserRecord Record { get; }

    public UserData Data => Record.Data;

    /// <summary>The names of the messages, in order.</summary>
    public List<string> Sent { get; } = [];

    /// <summary>Those about what the player has done.</summary>
    public int Deeds { get; private set; }

    public long Now => TimeUtils.GetCurrentTimestampInSeconds();

    /// <summary>The tables are there, at the start or once more.</summary>
    public void LoadTables() => World.Project.Signals.Fire<LoadBlueprintDataSucceededSignal>();

    /// <summary>One that has not sold anything yet.</summary>
    public Till MakeTill() => new(World, Player, World.Project.Signals, new NotEnoughPopupManager(World.Project.Resolve<IScreenManager>()));

    /// <summary>Time passes while the game runs.</summary>
    public void Run(int seconds)
    {
        for (int i = 0; i < seconds; i++)
        {
            _clock.Now = _clock.Now.AddSeconds(1);
            World.Loop.Advance(1);
        }
    }

    /// <summary>Time passes in which the game stands still.</summary>
    public void Sleep(int seconds) => _clock.Now = _clock.Now.AddSeconds(seconds);

    /// <summary>Everything of one kind that is told from now on, as a text made while it is told.</summary>
    public List<string> Hear<T>(Func<T, string>? describe = null) where T : class
    {
        var heard = new List<string>();
        World.Project.Signals.Subscribe<T>(signal => heard.Add(describe?.Invoke(signal) ?? typeof(T).Name));
        return heard;
    }

    public void SendSeqMess(CSMessage request, bool important = false)
    {
        if (!Meanwhile.IsPassing) Deeds++;
        SendUncounted(request);
    }

    public void SendUncounted(CSMessage request)
    {
        Sent.Add(request.GetEvent());
        SocketClient.Send(request);
    }

    public void Dispose()
    {
        Assert.DoesNotContain(World.Log.Lines, line => line.Level == LogLevel.Error);
        World.Dispose();
    }

    static IGenericBlueprint[] ReadTables()
    {
        using var world = new World();
        world.Project.Bind<GameClientTracker>();
        world.Project.Install(new BlueprintServicesInstaller());
        var texts = new SDataSet(Tables.FindFolder());
        texts.Refresh();
        var tables = SDataSet.TableClasses.Select(type => (IGenericBlueprint)world.Project.Resolve(type)).ToArray();
        foreach (var table in tables) table.DeserializeFromCsv(texts.GetDataText(table.GetType()));
        return tables;
    }

    sealed class ScriptedClock : TimeProvider
    {
        public DateTime Now;

        public override DateTimeOffset GetUtcNow() => new(Now, TimeSpan.Zero);
    }
}
