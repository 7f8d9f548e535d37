using Drellix.Engine.Content;
using Drellix.Game.App.Composition;
using Drellix.Game.Net.Session;
using Drellix.Game.PlayerData.Storing;

namespace Drellix.Rascal.Play;

/// <summary>A machine with the game on it: one run after the other, in a folder that stays. There is no window.</summary>
sealed class Device(CareerClock clock, RealmLine? line) : IDisposable
{
    static readonly Lazy<ContentIndex> _content = new(static () => ContentIndex.Read(ContentFolder.Find()));
    static readonly TimeSpan _frame = TimeSpan.FromSeconds(1 / 60.0);

    readonly DrellixGame _game = new();
    string _folder = Directory.CreateTempSubdirectory("rascal").FullName;

    public World World { get; private set; } = null!;

    public bool IsOn => World is { IsQuitting: false };

    public string Folder => _folder;

    public Fingers Fingers { get; private set; } = null!;

    public string Scene => World.Scenes.Active.Name;

    /// <summary>One of the pages with a bar is in sight, or about to be.</summary>
    public bool IsLoading => Scene is SceneNames.Loading or SceneNames.InnerLoading || SceneDirector.CurrentSceneName != Scene;

    public bool IsInBattle => !IsLoading && SceneDirector.IsGamingScene(Scene);

    public bool IsAtHome => !IsLoading && Scene == SceneNames.Home;

    public IScreenManager Screens => Get<IScreenManager>();

    public UserRecordManager Player => Get<UserRecordManager>();

    public T Get<T>() where T : class => World.Project.Resolve<T>();

    /// <summary>Starts the program, up to the first picture.</summary>
    /// <param name="begun">Runs before that.</param>
    public void Start(int seed, Action begun)
    {
        Make(seed);
        var load = World.Scenes.Load(_game.FirstScene);
        begun();
        while (!load.IsDone) World.Loop.Advance(0);
    }

    /// <summary>Changes what is saved, without a run that the player would see.</summary>
    public void Prepare(int seed, Action change)
    {
        Make(seed);
        World.Project.Install(new ProjectInstaller());
        World.Project.MakeAtStart();
        World.Project.Start();
        change();
        Get<ILocalDataServices>().StoreAllToLocal();
        World.Dispose();
    }

    /// <summary>Several games of one thread take turns.</summary>
    public void TakeInHand() => World.MoveHere();

    public void Frames(int count)
    {
        for (int i = 0; i < count && IsOn; i++)
        {
            clock.Pass(_frame);
            World.Loop.Frames(1);
        }
    }

    /// <summary>The player ends the program, which saves and says goodbye.</summary>
    public void Quit() => World.Quit();

    /// <summary>The program is gone at once. What it has given to the disk is there, or, if it was just about that, only a part of it.</summary>
    public void Kill(Random chance)
    {
        var before = LastSave();
        Frames(1);
        if (!IsOn) return;
        bool isSaving = LastSave() != before;
        line?.Cut();
        string next = Directory.CreateTempSubdirectory("rascal").FullName;
        SavedFiles.Copy(_folder, next);
        if (isSaving && chance.Next(2) == 0) SavedFiles.CutLastSave(next, chance);
        World.Dispose();
        Directory.Delete(_folder, recursive: true);
        _folder = next;
    }

    DateTime LastSave()
    {
        Get<LocalDataServices>().Flush();
        return File.GetLastWriteTimeUtc(Path.Combine(_folder, LocalDataServices.FileName));
    }

    void Make(int seed)
    {
        World = new World { Random = new RandomSource(seed), Folder = new PlayerFolder(_folder) };
        World.Loop.Repeats = true;
        World.Project.BindInstance<TimeProvider>(clock);
        if (line is not null)
        {
            World.Project.BindInstance(new ServerSettings { Address = RealmLine.Address });
            World.Project.BindInstance<IServerLine>(line);
        }
        World.UseContent(_content.Value, new ClassRegistry(typeof(World).Assembly, typeof(DrellixGame).Assembly));
        _game.Prepare(World);
        Fingers = new Fingers(World);
    }

    public void Dispose()
    {
        if (IsOn) World.Dispose();
        Directory.Delete(_folder, recursive: true);
    }
}
