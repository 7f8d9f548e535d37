using Drellix.Engine.Content;
using Drellix.Game.App.Composition;
using Drellix.Game.Net.Flows.Windows;
using Drellix.Game.Net.Session;
using Drellix.Game.PlayerData.Storing;
using Loop = Drellix.Engine.Timing.Loop;

namespace Drellix.Rascal.Play;

/// <summary>What a player may miss who starts the game again.</summary>
enum Loss { Nothing, LastMoments, Anything }

/// <summary>A machine with the game on it: one run after the other, in a folder that stays. There is no window.</summary>
class Device(CareerClock clock, RealmLine? line) : IDisposable
{
    static readonly Lazy<ContentIndex> _content = new(static () => ContentIndex.Read(ContentFolder.Find()));

    readonly DrellixGame _game = new();
    Device? _owner;
    string _folder = Directory.CreateTempSubdirectory("rascal").FullName;
    bool _isMinimised;

    /// <summary>Until then it has lived.</summary>
    DateTimeOffset _now;

    public World World { get; private set; } = null!;

    public bool IsOn => World is { IsQuitting: false };

    public string Folder => _folder;

    /// <summary>Its way to the server, if there is one.</summary>
    public RealmLine? Line => line;

    /// <summary>It is not minimised, nor does the whole machine sleep.</summary>
    public bool IsAwake { get; private set; } = true;

    /// <summary>Seconds from one picture to the next.</summary>
    public float FrameTime { get; set; } = 1 / 60f;

    /// <summary>By the end of the run before, and by what has befallen its files since.</summary>
    public Loss Loss { get; set; }

    /// <summary>Saves fail, and the game says so.</summary>
    public bool IsDiskFull
    {
        get => SavedFiles.AreRefused(_folder);
        set
        {
            // There was still room for a save that is under way.
            if (value) LastSave();
            SavedFiles.Refuse(_folder, value);
        }
    }

    public Fingers Fingers { get; private set; } = null!;

    public string Scene => World.Scenes.Active.Name;

    /// <summary>One of the pages with a bar is in sight, or about to be; so it is while the game is off.</summary>
    public bool IsLoading => !IsOn || Scene is SceneNames.Loading or SceneNames.InnerLoading || SceneDirector.CurrentSceneName != Scene;

    /// <summary>There is nothing for the player to do.</summary>
    public bool IsBusy => IsLoading && !IsHeldUp;

    /// <summary>The game stands still until the player has decided what becomes of his saved state, or with which copy of it he goes on.</summary>
    public bool IsAsking => IsOn && Screens.CurrentScreen is SavedStatePresenter or PopUpSelectDataPresenter;

    /// <summary>The player goes on with another device, and can only end the game on this one.</summary>
    public bool IsSentAway => IsOpen<CWQuitOnDisconnectPresenter>();

    /// <summary>Whatever it is, it waits for an answer. Something else may have opened above it.</summary>
    public bool IsHeldUp =>
        IsSentAway || IsOpen<SavedStatePresenter>() || IsOpen<PopUpSelectDataPresenter>() || IsOpen<CWReloadGameWithDataPresenter>();

    public bool IsInBattle => !IsLoading && SceneDirector.IsGamingScene(Scene);

    public bool IsAtHome => !IsLoading && Scene == SceneNames.Home;

    public IScreenManager Screens => Get<IScreenManager>();

    public UserRecordManager Player => Get<UserRecordManager>();

    public T Get<T>() where T : class => World.Project.Resolve<T>();

    /// <summary>Also below others.</summary>
    bool IsOpen<T>() where T : IScreenPresenter
    {
        for (var screen = IsOn ? Screens.CurrentScreen : null; screen is not null; screen = Screens.GetPreviousScreenOf(screen))
            if (screen is T { ScreenStatus: not ScreenStatus.Closed }) return true;
        return false;
    }

    /// <summary>Starts the program, up to the first picture.</summary>
    /// <param name="begun">Runs when all services are known and none has begun.</param>
    public void Start(int seed, Action begun)
    {
        Make(seed);
        World.ProjectInstaller = new LastInstaller(World.ProjectInstaller!, begun);
        var load = World.Scenes.Load(_game.FirstScene);
        while (!load.IsDone) World.Loop.Advance(0);
        // What cannot be read yet may come back.
        if (Get<ILocalDataServices>().Fault == SavedStateFault.None) Loss = Loss.Nothing;
    }

    /// <summary>Starts the program once more on the same files, while this run goes on. It ends with its disposal, before this one plays on.</summary>
    public Device OpenTwice(int seed)
    {
        var second = new Device(clock, null) { _owner = this };
        Directory.Delete(second._folder);
        second._folder = _folder;
        second.Start(seed, static () => { });
        return second;
    }

    /// <summary>Another machine, to which the player has brought his saved state.</summary>
    public Device MakeCopy()
    {
        if (IsOn) LastSave();
        // What the disk did not take is only on the server, and in the run that goes on here.
        var copy = new Device(clock, line?.MakeOther()) { Loss = IsDiskFull ? Loss.Anything : Loss.Nothing };
        SavedFiles.Copy(_folder, copy._folder);
        return copy;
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
        for (int i = 0; i < count && IsOn; i++) Frame(FrameTime);
    }

    /// <summary>One picture that took so long.</summary>
    public void Frame(float seconds)
    {
        clock.Pass(TimeSpan.FromSeconds(seconds));
        _now = clock.GetUtcNow();
        Advance(seconds);
        // The game looks in each frame whether the last save has failed.
        if (IsOn && IsDiskFull) Get<LocalDataServices>().Flush();
    }

    /// <summary>Watches what comes of it, on a machine that draws few pictures: so it costs little.</summary>
    public void Look(float seconds)
    {
        const float picture = 0.05f;
        for (; seconds > 0 && IsOn; seconds -= picture) Frame(picture);
    }

    /// <summary>Another window covers the game for a moment.</summary>
    public void LookAway()
    {
        World.Focus(false);
        Frames(2);
        if (IsOn) World.Focus(true);
    }

    /// <summary>Minimised, the game stands still, while the world goes on.</summary>
    public void Sleep(TimeSpan time)
    {
        World.Pause(true);
        clock.Pass(time);
        World.Pause(false);
    }

    /// <summary>The player leaves it, and nobody ends the program: the window is minimised, or the whole machine sleeps.</summary>
    public void FallAsleep(bool isMinimised)
    {
        IsAwake = false;
        _isMinimised = isMinimised;
        if (isMinimised) World.Pause(true);
    }

    /// <summary>He is here again.</summary>
    public void Wake()
    {
        if (!IsAwake && _isMinimised)
        {
            _now = clock.GetUtcNow();
            World.Pause(false);
        }
        else if (!IsAwake) line?.Drop();
        IsAwake = true;
        CatchUp();
    }

    /// <summary>Lives through the time since its last picture, in which the player was elsewhere: with few pictures, so it costs little.</summary>
    public void CatchUp()
    {
        const int most = 20;
        for (int i = 0; i < most && IsOn; i++)
        {
            float behind = (float)(clock.GetUtcNow() - _now).TotalSeconds, unseen = MathF.Max(0, behind - most * Loop.LongestFrame);
            if (behind < Loop.LongestFrame) return;
            _now = _now.AddSeconds(Loop.LongestFrame + unseen);
            Advance(Loop.LongestFrame, unseen);
        }
    }

    /// <summary>The player ends the program, which saves and says goodbye.</summary>
    public void Quit()
    {
        World.Quit();
        FinishUnseen();
    }

    /// <summary>One way or the other, mostly the worse one.</summary>
    public string End(Random chance)
    {
        bool quits = !IsOn || chance.Next(4) == 0;
        if (quits) Quit();
        else Kill(chance);
        return quits ? "quits" : "is killed";
    }

    /// <summary>The program is gone at once. What it has given to the disk is there, or, if it was just about that, only a part of it.</summary>
    public void Kill(Random chance)
    {
        var before = LastSave();
        Frames(1);
        if (!IsOn) return;
        bool isSaving = LastSave() != before;
        Kill();
        if (isSaving && chance.Next(2) == 0) SavedFiles.CutLastSave(_folder, chance);
    }

    /// <summary>The program is gone at once, and all that it has given to the disk is there.</summary>
    public void Kill()
    {
        LastSave();
        line?.Cut();
        string next = Directory.CreateTempSubdirectory("rascal").FullName;
        SavedFiles.Copy(_folder, next);
        SavedFiles.Refuse(next, IsDiskFull);
        // The disk may have room again, and not have got yet what it did not take before.
        if (Get<LocalDataServices>().HasFailed) Loss = Loss.Anything;
        else if (Loss == Loss.Nothing) Loss = Loss.LastMoments;
        World.Dispose();
        Directory.Delete(_folder, recursive: true);
        _folder = next;
    }

    void Advance(float seconds, float unseen = 0)
    {
        World.Loop.Advance(seconds, unseen);
        line?.Pass(World.Time.Delta);
        if (World.IsLeaving) FinishUnseen();
    }

    /// <summary>Nobody can do anything more in a game that is about to end.</summary>
    void FinishUnseen()
    {
        while (IsOn) World.Loop.Advance(FrameTime);
    }

    DateTime LastSave()
    {
        Get<LocalDataServices>().Flush();
        World.Preferences.Save();
        return File.GetLastWriteTimeUtc(Path.Combine(_folder, LocalDataServices.FileName));
    }

    void Make(int seed)
    {
        if (IsDiskFull) Loss = Loss.Anything;
        (_now, IsAwake) = (clock.GetUtcNow(), true);
        World = new World { Random = new RandomSource(seed), Folder = new PlayerFolder(_folder) };
        World.Loop.Repeats = true;
        World.Project.BindInstance<TimeProvider>(clock);
        if (line is not null)
        {
            World.Project.BindInstance(new ServerSettings { Address = RealmLine.Address });
            World.Project.BindInstance<IServerLine>(line);
        }
        Furnish();
        Fingers = new Fingers(World);
    }

    /// <summary>Gives the world its game.</summary>
    protected virtual void Furnish()
    {
        World.UseContent(_content.Value, new ClassRegistry(typeof(World).Assembly, typeof(DrellixGame).Assembly));
        _game.Prepare(World);
    }

    public void Dispose()
    {
        if (IsOn)
        {
            TakeInHand();
            World.Dispose();
        }
        if (_owner is null) Directory.Delete(_folder, recursive: true);
        else _owner.TakeInHand();
    }

    sealed class LastInstaller(IInstaller all, Action then) : IInstaller
    {
        public void Install(Container container)
        {
            container.Install(all);
            then();
        }
    }
}
