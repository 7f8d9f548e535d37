namespace Drellix.Engine.Scenes;

/// <summary>
/// One running game: its clocks, scenes and services. Statics that the game relies on live in <see cref="Current"/>, which
/// belongs to the thread, so that tests can step their own worlds side by side. The engine's areas add their parts.
/// </summary>
public sealed partial class World : IDisposable
{
    [ThreadStatic] static World? _current;

    readonly CancellationTokenSource _life = new();
    readonly SynchronizationContext? _contextBefore = SynchronizationContext.Current;
    readonly World? _worldBefore = _current;
    bool _isProjectStarted;
    int _lastObjectId;

    /// <summary>Makes a world and the current one of this thread, until it ends: then the one before goes on.</summary>
    public World()
    {
        _current = this;
        Log = new LogBook();
        Time = new GameTime();
        Loop = new Loop(Time);
        Hooks = new HookLists(Time);
        Queue = new MainQueue();
        SynchronizationContext.SetSynchronizationContext(Queue);
        Streams = new Streams(Time, Loop);
        Waits = new Waits(Time, Loop);
        Routines = new Routines(this);
        Project = new Container(this, "Project");
        Scenes = new SceneManager(this);

        Loop.During(FramePhase.MainQueue, Queue.Run);
        Loop.During(FramePhase.Frame, Hooks.Frame);
        Loop.During(FramePhase.Late, Hooks.Late);
        Loop.During(FramePhase.End, Graves.Bury);
        Loop.During(StepPhase.Hooks, Hooks.Step);
    }

    /// <summary>Takes over a world that another thread has made; that one must not touch it any more.</summary>
    public void MoveHere()
    {
        _current = this;
        Queue.MoveHere();
        SynchronizationContext.SetSynchronizationContext(Queue);
    }

    public static World Current => _current ?? throw new InvalidOperationException("No world runs on this thread.");

    public static bool HasCurrent => _current is not null;

    public LogBook Log { get; }

    public GameTime Time { get; }

    public Loop Loop { get; }

    public MainQueue Queue { get; }

    public Streams Streams { get; }

    public SceneManager Scenes { get; }

    /// <summary>Replaced by a seeded or scripted one to repeat a run.</summary>
    public RandomSource Random { get; set; } = new();

    /// <summary>
    /// The chance of what only dresses things up: flags, birds, sparks. It has draws of its own, so that a new bush beside a road does not
    /// change the battle on it.
    /// </summary>
    public RandomSource LooksRandom { get; } = new(seed: 1);

    /// <summary>The outermost container, which lives for the whole run.</summary>
    public Container Project { get; }

    /// <summary>Fills the project container when the first scene opens.</summary>
    public IInstaller? ProjectInstaller { get; set; }

    /// <summary>Fires when the world ends; for tasks that outlive scenes.</summary>
    public CancellationToken LifeToken => _life.Token;

    /// <summary>What the game has to finish first when the player quits. It stands still meanwhile, but needs frames; the host gives them.</summary>
    public Func<Task> Farewell { get; set; } = static () => Task.CompletedTask;

    /// <summary>The player has quit, and sees no more of the game.</summary>
    public bool IsLeaving { get; private set; }

    /// <summary>Everything ends.</summary>
    public bool IsQuitting { get; private set; }

    internal HookLists Hooks { get; }

    internal Graves Graves { get; } = new();

    internal Waits Waits { get; }

    internal Routines Routines { get; }

    /// <summary>Minimised or suspended, not merely without focus.</summary>
    public void Pause(bool isPaused) => CallAll(Hook.Paused, component => component.OnPaused(isPaused));

    public void Focus(bool hasFocus) => CallAll(Hook.Focus, component => component.OnFocus(hasFocus));

    /// <summary>Runs the pause steps, the farewell and the quit hooks; then everything ends. Without a farewell that is at once.</summary>
    public void Quit()
    {
        if (IsLeaving || IsQuitting) return;
        IsLeaving = true;
        Pause(true);
        var farewell = Farewell();
        if (farewell.IsCompleted) End();
        else EndAfter(farewell).Forget(this);
    }

    public void Dispose()
    {
        IsQuitting = true;
        if (_life.IsCancellationRequested) return;
        Scenes.CloseAll();
        Graves.Bury();
        Project.Dispose();
        // All is saved and let go: whoever still waits for something would go on now, if this were still the context to go on in.
        if (SynchronizationContext.Current == Queue) SynchronizationContext.SetSynchronizationContext(_contextBefore);
        _life.Cancel();
        if (_current == this) _current = _worldBefore is { IsQuitting: false } ? _worldBefore : null;
    }

    /// <summary>Content makes objects on other threads too.</summary>
    internal int NextObjectId() => Interlocked.Increment(ref _lastObjectId);

    internal void StartProject()
    {
        if (_isProjectStarted) return;
        _isProjectStarted = true;
        if (ProjectInstaller is null) return;
        Project.Install(ProjectInstaller);
        Project.MakeAtStart();
    }

    async Task EndAfter(Task farewell)
    {
        Time.Scale = 0;
        try
        {
            await farewell;
        }
        finally
        {
            End();
        }
    }

    void End()
    {
        if (IsQuitting) return;
        IsQuitting = true;
        CallAll(Hook.Quit, static component => component.OnQuit());
        Dispose();
    }

    void CallAll(Hook hook, Action<Component> call)
    {
        foreach (var component in Scenes.FindAll<Component>())
            if (component.Kind.Has(hook) && !component.IsGone) Guard.Run(component, call);
    }
}
